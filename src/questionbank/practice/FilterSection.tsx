import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

type FilterSectionProps = {
  title: string;
  /** Until they are known there is no section. */
  names: readonly string[] | undefined;
  /** Draws them. */
  children: (names: readonly string[]) => ReactNode;
};

export const FilterSection = ({ title, names, children }: FilterSectionProps) =>
  names && (
    <View style={styles.section}>
      <Text accessibilityRole="header" aria-level={2} style={styles.title}>
        {title} ({names.length})
      </Text>
      {names.length > 0 ? children(names) : <Text style={styles.none}>No data available</Text>}
    </View>
  );

const styles = StyleSheet.create({
  section: { gap: moderateScale(8) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  none: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
});
