/*
 * Draws the picture, category, headline and summary of an article side by side, for sight only.
 * The whole row is hidden from screen readers, by one property for Android and another for iOS,
 * since the headline would otherwise be read twice. An article without a category gets no chip.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';

/** What a wide card tells of its article. The card's button has the headline, too. */
export const ArticleSummary = ({ item }: { item: NewsArticle }) => (
  <View importantForAccessibility="no-hide-descendants" accessibilityElementsHidden style={styles.row}>
    <Picture source={item.imageUrl} recyclingKey={item.imageUrl} contentFit="cover" style={styles.picture} />
    <View style={styles.texts}>
      {Boolean(item.category) && (
        <View style={styles.chip}>
          <Text numberOfLines={1} style={styles.category}>
            {item.category}
          </Text>
        </View>
      )}
      <Text numberOfLines={2} style={styles.header}>
        {item.header}
      </Text>
      <Text numberOfLines={3} style={styles.summary}>
        {item.summary}
      </Text>
    </View>
  </View>
);

/**
 * Exported because the card around it places its save button and its footer by this width.
 * Changing it moves them along.
 */
export const PICTURE = moderateScale(110);

/**
 * `alignSelf` keeps the chip as wide as its text instead of stretching it across the column, and
 * `maxWidth` makes a long category end within it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(10) },
  picture: { backgroundColor: colors.lavenderGray, borderRadius: 10, height: PICTURE, width: PICTURE },
  texts: { flex: 1, gap: 4 },
  chip: {
    alignSelf: 'flex-start',
    backgroundColor: colors.secondaryBlue,
    borderRadius: 12,
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 2,
  },
  category: { color: colors.primaryWhite, fontFamily: fonts.medium, fontSize: size.smallText },
  header: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  summary: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
