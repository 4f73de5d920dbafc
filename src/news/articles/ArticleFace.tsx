import { StyleSheet, Text, View } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import { colors, fonts, isLargeScreen, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';

/** What a card tells of its article. */
export function ArticleFace({ item }: { item: NewsArticle }) {
  return (
    <>
      <Picture source={item.imageUrl} recyclingKey={item.imageUrl} transition={150} style={styles.picture} />
      <View style={styles.badge}>
        <Text numberOfLines={1} style={styles.category}>
          {item.category}
        </Text>
      </View>
      <Text numberOfLines={1} style={styles.header}>
        {item.header}
      </Text>
      <Text numberOfLines={4} style={styles.summary}>
        {item.summary}
      </Text>
    </>
  );
}

export const cardFrame = {
  ...cardLook,
  height: moderateScale(isTablet ? 160 : 275),
  width: moderateScale(isLargeScreen ? 150 : 270),
} as const;

export const PICTURE_HEIGHT = moderateScale(isTablet ? 60 : 120);

const BADGE_HEIGHT = moderateScale(isTablet ? 12 : 22);

const styles = StyleSheet.create({
  picture: {
    backgroundColor: colors.lavenderGray,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    height: PICTURE_HEIGHT,
    width: '100%',
  },
  badge: {
    alignSelf: 'flex-start',
    backgroundColor: colors.secondaryBlue,
    borderRadius: BADGE_HEIGHT / 2,
    height: BADGE_HEIGHT,
    justifyContent: 'center',
    marginLeft: 10,
    marginTop: -BADGE_HEIGHT / 2,
    maxWidth: '80%',
    paddingHorizontal: 10,
  },
  category: { color: colors.primaryWhite, fontFamily: fonts.medium, fontSize: size.smallText },
  header: {
    color: colors.primaryBlack,
    flexShrink: 0,
    fontFamily: fonts.semibold,
    fontSize: size.title,
    marginHorizontal: 10,
    marginTop: 4,
  },
  summary: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.description,
    lineHeight: size.description * 1.4,
    marginHorizontal: 10,
  },
});
