import { StyleSheet, View } from 'react-native';
import { transformClassOptions } from '@/core/text/classes';
import type { Teaching } from '@/school/faculty/api';
import { ChipsField } from '@/ui/form/ChipsField';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { RoundAction } from '@/ui/RoundAction';
import type { ClassErrors } from './errorsOf';
import type { ClassRow } from './values';

type ClassRowFieldsProps = {
  /** From 1. */
  position: number;
  row: ClassRow;
  /** Those of the classes that no other row has. */
  assignments: readonly Teaching[];
  onChange: (row: ClassRow) => void;
  onRemove?: () => void;
  errors?: Partial<ClassErrors>;
  required?: boolean;
};

const choiceOf = (studentClass: string) => ({ value: studentClass, label: transformClassOptions(studentClass) });

/** A class and its sections. */
export function ClassRowFields({
  position,
  row,
  assignments,
  onChange,
  onRemove,
  errors,
  required,
}: ClassRowFieldsProps) {
  const { studentClass, sections } = row;
  const offered = assignments.find((each) => each.studentClass === studentClass)?.sectionType ?? [];

  return (
    <View role="group" aria-label={`Class ${position} of this assessment`} style={styles.row}>
      <ChoiceField
        label="Select Class"
        placeholder="Select Class"
        required={required}
        error={studentClass ? '' : errors?.studentClass}
        choices={assignments.map((each) => choiceOf(each.studentClass))}
        notice={assignments.length === 0 ? { text: 'No options' } : undefined}
        selected={studentClass ? choiceOf(studentClass) : null}
        onSelect={({ value }) => value !== studentClass && onChange({ studentClass: value, sections: [] })}
      />
      <ChipsField
        label="Select Section"
        placeholder="Select Section"
        required={required}
        error={sections.length > 0 ? '' : errors?.sections}
        choices={offered.map((letter) => ({ value: letter, label: letter }))}
        selected={sections}
        onChange={(letters) => onChange({ studentClass, sections: letters })}
        locked={offered.length === 0}
      />
      {onRemove && (
        <View style={styles.remove}>
          <RoundAction glyph="Close_Bold" label="Remove class" diameter={24} onPress={onRemove} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, width: '100%' },
  remove: { position: 'absolute', right: 0, top: 0 },
});
