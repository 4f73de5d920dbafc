import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

export function OrDivider() {
  return (
    <View style={styles.divider}>
      <View style={styles.rule} />
      <Text style={styles.text}>OR</Text>
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  rule: { backgroundColor: colors.lowGrey, flex: 1, height: 1 },
  text: { color: colors.OldPink, fontFamily: fonts.bold, fontSize: size.description },
});
