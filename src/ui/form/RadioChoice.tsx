import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { pressOnSpace } from './pressOnSpace';

type RadioChoiceProps = { label: string; chosen: boolean; onChoose: () => void };

export function RadioChoice({ label, chosen, onChoose }: RadioChoiceProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={chosen}
      onPress={onChoose}
      {...pressOnSpace(onChoose)}
      style={styles.choice}
    >
      <View style={styles.ring}>{chosen && <View style={styles.dot} />}</View>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  choice: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 44 },
  ring: {
    alignItems: 'center',
    borderColor: colors.secondaryBlue,
    borderRadius: 10,
    borderWidth: 2,
    height: 20,
    justifyContent: 'center',
    width: 20,
  },
  dot: { backgroundColor: colors.secondaryBlue, borderRadius: 5, height: 10, width: 10 },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});
