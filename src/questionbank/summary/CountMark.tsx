import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';

type CountMarkProps = {
  glyph: GlyphName;
  /** What a screen reader says in place of the picture. */
  label: string;
  count: number | undefined;
};

export const CountMark = ({ glyph, label, count = 0 }: CountMarkProps) => (
  <View role="img" aria-label={`${label}: ${count}`} style={styles.mark}>
    <AppIcon name={glyph} size={moderateScale(isTablet ? 10 : 16)} color={colors.OldPink} />
    <Text style={styles.count}>{count}</Text>
  </View>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  count: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
});
