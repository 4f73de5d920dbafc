import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { ChipsField } from '@/ui/form/ChipsField';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { TextField } from '@/ui/form/TextField';
import { RoundedButton } from '@/ui/RoundedButton';
import { numberError } from './choices';
import type { Builder } from './useBuilder';

/** What the questions are about, and how many the file is to hold. */
export function BuilderFields({ builder }: { builder: Builder }) {
  const { choices, chosen, choose, number } = builder;
  const { classes, subjects, topics } = choices;

  return (
    <View style={styles.card}>
      <ChoiceField
        {...classes}
        label="Class"
        required
        selected={classes.choices?.find(({ value }) => value === chosen.className) ?? null}
        onSelect={({ value }) => choose({ className: value, subjectId: '', topicIds: [] })}
        placeholder="Select Class"
      />
      <ChoiceField
        {...subjects}
        label="Subject"
        required
        selected={subjects.choices?.find(({ value }) => value === chosen.subjectId) ?? null}
        onSelect={({ value }) => choose({ subjectId: value, topicIds: [] })}
        placeholder="Select Subject"
        searchPlaceholder="Search"
      />
      <ChipsField
        {...topics}
        label="Topic"
        required
        selected={chosen.topicIds}
        onChange={(topicIds) => choose({ topicIds })}
        placeholder="Select Topic"
        searchPlaceholder="Search"
      />
      <TextField
        label="Number of Questions"
        required
        inputMode="numeric"
        placeholder="Enter number of questions"
        value={number}
        onChangeText={builder.setNumber}
        error={numberError(number)}
      />
      <RoundedButton label="Apply" disabled={!builder.canApply} onPress={builder.apply} style={styles.apply} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(12), padding: moderateScale(14) },
  apply: { alignSelf: 'flex-end', flexGrow: 0 },
});
