import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';

type SelectAllProps = { checked: boolean; onChange: () => void };

/** Stands above the questions, and ticks all that are loaded. */
export const SelectAll = ({ checked, onChange }: SelectAllProps) => (
  <View style={styles.head}>
    <Text style={styles.caption}>Select from suggested questions</Text>
    <CheckboxListItem title="Select All" isChecked={checked} onToggle={onChange} />
  </View>
);

const styles = StyleSheet.create({
  head: { paddingHorizontal: moderateScale(24), paddingTop: moderateScale(12) },
  caption: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
});
