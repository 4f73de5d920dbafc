import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/** The title on a record's card; `isLink` where a press on it opens the record. */
export const SummaryTitle = ({ title, isLink = false }: { title: string; isLink?: boolean }) => (
  <>
    <Text style={styles.label}>{'Title: '}</Text>
    <Text numberOfLines={2} style={[styles.title, isLink && styles.link]}>
      {title}
    </Text>
  </>
);

const styles = StyleSheet.create({
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  link: { color: colors.buttonColor, textDecorationLine: 'underline' },
});
