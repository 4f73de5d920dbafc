import { StyleSheet, View } from 'react-native';
import type { Teaching } from '@/school/faculty/api';
import { ClassRowFields } from './ClassRowFields';
import type { ClassErrors } from './errorsOf';
import { LinedButton } from './questions/LinedButton';
import { type ClassRow, emptyRow } from './values';

type ClassRowsProps = {
  rows: readonly ClassRow[];
  /** What the author teaches, and so can choose from. */
  assignments: readonly Teaching[];
  onChange: (rows: ClassRow[]) => void;
  /** Of the rows that lack something. */
  errors?: Partial<ClassErrors>;
  /** Marks the labels with a star. */
  required?: boolean;
};

/** Whom an assessment is for: class by class, with the sections of each. */
export const ClassRows = ({ rows, assignments, onChange, errors, required }: ClassRowsProps) => (
  <View style={styles.rows}>
    {rows.map((row, index) => (
      <ClassRowFields
        // biome-ignore lint/suspicious/noArrayIndexKey: A row keeps nothing but an open list.
        key={index}
        position={index + 1}
        row={row}
        assignments={assignments.filter(
          ({ studentClass }) => !rows.some((other) => other !== row && other.studentClass === studentClass),
        )}
        onChange={(changed) => onChange(rows.map((each) => (each === row ? changed : each)))}
        onRemove={index > 0 ? () => onChange(rows.filter((each) => each !== row)) : undefined}
        // A further row can be left empty.
        errors={index === 0 || row.studentClass ? errors : undefined}
        required={required}
      />
    ))}
    <LinedButton label="+ Add Class and Section" onPress={() => onChange([...rows, { ...emptyRow }])} />
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 20, width: '100%' } });
