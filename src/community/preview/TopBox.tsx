/*
 * Draws a scrolling row of category cards, each with a gradient, a white circle for a glyph and a
 * title.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { gradient } from '@/ui/gradient';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { ScrollRow } from '@/ui/ScrollRow';

/**
 * Array order is the order on screen, and titles are the keys, so they must differ. A card without
 * a glyph, such as All, keeps its empty circle, and so the same layout as the others.
 */
const cards: { title: string; glyph?: GlyphName; from: string; to: string }[] = [
  { title: 'All', from: '#9CCBEA', to: '#045BAA' },
  { title: 'Environment', glyph: 'Environment', from: '#CAF681', to: '#36CE77' },
  { title: 'Sports', glyph: 'Sports', from: '#FFE08A', to: '#FF9F5C' },
  { title: 'Social Concerns', glyph: 'Update-Profile-Image', from: '#F9C5D5', to: '#F9779A' },
  { title: 'Business', glyph: 'Business', from: '#CFF4F3', to: '#41D4CE' },
  { title: 'Travel', glyph: 'Travel', from: '#BFDDF5', to: '#5AA5DE' },
  { title: 'Entertainment', glyph: 'Entertainment', from: '#DDD0F7', to: '#A98BE3' },
];

/**
 * The angle of 180deg runs the gradient downwards, so from is the colour at the top and to the one
 * at the bottom: Sports goes from #FFE08A down to #FF9F5C.
 */
export const TopBox = () => (
  <ScrollRow contentContainerStyle={styles.row}>
    {cards.map(({ title, glyph, from, to }) => (
      <View key={title} style={[styles.card, gradient(`linear-gradient(180deg, ${from}, ${to})`)]}>
        <View style={styles.circle}>
          {glyph && <AppIcon name={glyph} size={moderateScale(20)} color={colors.OldPink} />}
        </View>
        <Text style={styles.title}>{title}</Text>
      </View>
    ))}
  </ScrollRow>
);

/**
 * Half of this is the corner radius, which makes the square a circle at any scale.
 */
const CIRCLE = moderateScale(40);

const styles = StyleSheet.create({
  row: { gap: 10, padding: 10 },
  card: {
    alignItems: 'center',
    borderRadius: 10,
    gap: 8,
    height: moderateScale(120),
    justifyContent: 'center',
    padding: 4,
    width: moderateScale(100),
  },
  circle: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: CIRCLE / 2,
    height: CIRCLE,
    justifyContent: 'center',
    width: CIRCLE,
  },
  title: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description, textAlign: 'center' },
});
