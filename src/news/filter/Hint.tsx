import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/** What is missing in a choice, while there is something to say. */
export function Hint({ text }: { text: string }) {
  if (!text) return null;
  return (
    <Text role="alert" style={styles.hint}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  hint: { color: colors.deleteBtn, fontFamily: fonts.medium, fontSize: size.mediumText, paddingVertical: 4 },
});
