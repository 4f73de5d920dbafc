import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { HorizontalLine } from '@/ui/HorizontalLine';

/** What somebody teaches, under a heading. */
export const Chips = ({ title, labels }: { title: string; labels: string[] }) => (
  <>
    <HorizontalLine />
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={styles.block}>
      {labels.map((label, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may read alike, and none ever moves
        <View key={index} style={styles.chip}>
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  block: {
    borderColor: colors.lowGrey,
    borderRadius: 12,
    borderWidth: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    minHeight: 56,
    padding: 12,
  },
  chip: {
    backgroundColor: colors.lightBlue,
    borderRadius: 16,
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
});
