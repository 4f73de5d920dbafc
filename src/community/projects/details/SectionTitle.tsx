import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

export const SectionTitle = ({ title }: { title: string }) => (
  <View style={styles.place}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View style={styles.rule} />
  </View>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start', gap: 4 },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  rule: { backgroundColor: colors.Highlight, borderRadius: 2, height: 3, width: 40 },
});
