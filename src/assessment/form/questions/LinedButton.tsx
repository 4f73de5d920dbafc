import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';

type LinedButtonProps = { label: string; onPress: () => void };

/** Adds one more of what stands above it; between two thin lines. */
export const LinedButton = ({ label, onPress }: LinedButtonProps) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Touchable onPress={onPress} style={styles.button}>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 10, width: '100%' },
  line: { backgroundColor: colors.lowGrey, flex: 1, height: 1 },
  button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 6 },
  label: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
});
