import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { ChipsField } from '@/ui/form/ChipsField';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { FormField } from '@/ui/form/FormField';
import { useRevealed } from '@/ui/form/FormScroll';
import { RoundedButton } from '@/ui/RoundedButton';
import { sectionsFor } from './classRows';
import type { ClassPanelState } from './useClassPanel';

type ClassPanelProps = { panel: ClassPanelState; saveLabel: string };

const noOptions = { text: 'No options' };

/** One class with its sections and subjects. */
export function ClassPanel({ panel, saveLabel }: ClassPanelProps) {
  // It opens at the end of a long form.
  const place = useRevealed('open');
  const { classes, subjectOptions, errors } = panel;

  return (
    <View ref={place} role="group" aria-label="Class, Section & Subject" style={styles.panel}>
      <FormField label="Class, Section & Subject" required />
      <ChoiceField
        hideLabel
        label="Class"
        choices={classes}
        notice={classes.length === 0 ? noOptions : undefined}
        selected={panel.studentClass}
        onSelect={panel.chooseClass}
        placeholder="Select Class"
        error={errors.studentClass}
      />
      <ChipsField
        hideLabel
        label="Section"
        choices={sectionsFor(panel.sections)}
        selected={panel.sections}
        onChange={panel.chooseSections}
        placeholder="Select Section"
        searchPlaceholder="Search..."
        error={errors.sections}
      />
      <ChipsField
        hideLabel
        label="Subject"
        choices={subjectOptions}
        known={panel.subjects}
        notice={subjectOptions?.length === 0 ? noOptions : panel.subjectsNotice}
        selected={panel.subjects.map(({ value }) => value)}
        onChange={panel.chooseSubjects}
        placeholder="Select Subject"
        searchPlaceholder="Search..."
        error={errors.subjects}
      />
      <View style={styles.buttons}>
        <RoundedButton outlined label={saveLabel} onPress={panel.save} style={styles.half} />
        <RoundedButton outlined label="Cancel" onPress={panel.close} style={styles.half} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    borderColor: colors.lowGrey,
    borderRadius: 16,
    borderWidth: 1,
    gap: moderateScale(10),
    padding: moderateScale(10),
    width: '100%',
  },
  buttons: { flexDirection: 'row', gap: 12 },
  half: { flexBasis: 0 },
});
