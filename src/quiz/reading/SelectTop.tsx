import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CheckBox } from '@/ui/form/CheckBox';

type SelectTopProps = {
  /** How many cards the quiz needs. */
  min: number;
  checked: boolean;
  onPress: () => void;
  checkedCount: number;
  readCount: number;
};

/** Chooses the first cards at once, and tells how many are chosen. */
export function SelectTop({ min, checked, onPress, checkedCount, readCount }: SelectTopProps) {
  const label = `Select Top ${min}`;

  return (
    <View style={styles.block}>
      <CheckBox checked={checked} onChange={onPress} label={label}>
        <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.label}>
          <Text style={styles.title}>{label}</Text>
        </Pressable>
      </CheckBox>
      <Text role="status" style={styles.count}>
        Selected {checkedCount} cards out of {readCount}
      </Text>
      <Text style={styles.rule}>Select minimum {min} cards to attempt Quiz</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 2, paddingHorizontal: moderateScale(16), paddingVertical: 10 },
  label: { flex: 1, justifyContent: 'center', minHeight: 36 },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  count: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.mediumText },
  rule: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.mediumText },
});
