import { Pressable, StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { pressOnSpace } from './pressOnSpace';
import { RadioMark } from './RadioMark';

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
      <RadioMark chosen={chosen} color={colors.secondaryBlue} />
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  choice: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 44 },
  label: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.title },
});
