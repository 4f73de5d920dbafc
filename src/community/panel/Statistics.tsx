import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import type { GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { GlyphBadge } from './GlyphBadge';

type StatisticsProps = { collaborations?: number; members?: number; onPressMembers: () => void };

export const Statistics = ({ collaborations, members, onPressMembers }: StatisticsProps) => (
  <View style={styles.row}>
    <View style={styles.tile}>
      <Figure glyph="CSR" color={colors.Highlight} count={collaborations} label="Collaborations" />
    </View>
    <Touchable onPress={onPressMembers} style={styles.tile}>
      <Figure glyph="Candidate" count={members} label="Members" />
    </Touchable>
  </View>
);

type FigureProps = { glyph: GlyphName; color?: string; count: number | undefined; label: string };

const Figure = ({ glyph, color, count, label }: FigureProps) => (
  <>
    <GlyphBadge glyph={glyph} diameter={moderateScale(isTablet ? 30 : 40)} color={color} />
    <Text style={styles.count}>{count}</Text>
    <Text style={styles.label}>{label}</Text>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingBottom: 12 },
  tile: { alignItems: 'center', backgroundColor: colors.lavenderGray, borderRadius: 10, flex: 1, padding: 12 },
  count: {
    color: colors.OldPink,
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 15 : 24),
    marginTop: 6,
  },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
