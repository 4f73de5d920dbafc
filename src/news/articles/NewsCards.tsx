import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { NewsPage } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store';
import type { NewsArticle } from '@/core/store/records';
import { colors, fonts, isTablet, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ArticleFace, cardFrame } from './ArticleFace';
import { recordView, toggleSaved } from './articleActions';
import { openSourcePage } from './articleLinks';
import { formatEpochDate } from './formatEpochDate';

type NewsCardsProps = {
  item: NewsArticle;
  /** The list that the card belongs to: the article's reader goes on with it. */
  newsData: readonly NewsArticle[];
  /** Where the card stands, and so where the way back from the article leads. */
  page: NewsPage;
  /** Offers to save the article. */
  signedIn: boolean;
  /** Told of each press, before the article opens. */
  onOpen?: () => void;
};

export const NewsCards = memo(function NewsCards({ item, newsData, page, signedIn, onOpen }: NewsCardsProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  const open = () => {
    onOpen?.();
    recordView(item);
    navigation.navigate('NewsNavigation', {
      screen: 'NewsDetails',
      params: { item, newsData, page },
      initial: false,
    });
  };

  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={item.header}
        onPress={open}
        style={({ pressed }) => [styles.article, pressed && styles.pressed]}
      >
        <ArticleFace item={item} />
      </Pressable>
      <View style={styles.footer}>
        <Text
          accessibilityRole="link"
          numberOfLines={2}
          onPress={() => openSourcePage(item, navigation)}
          style={styles.link}
        >
          Click here to read more at {item.name}
        </Text>
        <Text numberOfLines={1} style={styles.date}>
          {formatEpochDate(item.createTime)}
        </Text>
      </View>
      {signedIn && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={item.isSaved ? 'Remove from saved items' : 'Save'}
          hitSlop={6}
          onPress={() => dispatch(toggleSaved(item))}
          style={({ pressed }) => [styles.bookmark, pressed && styles.pressed]}
        >
          <AppIcon
            name={item.isSaved ? 'Saved-Item_Fill' : 'Saved-Item_Stroke'}
            size={isTablet ? 14 : 22}
            color={colors.primaryWhite}
          />
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: cardFrame,
  article: { borderRadius: 10, flex: 1, overflow: 'hidden' },
  pressed: { opacity: 0.7 },
  footer: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 6,
  },
  link: { color: colors.secondaryBlue, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.linkText },
  date: { color: colors.dimGray, flexShrink: 0, fontFamily: fonts.regular, fontSize: size.linkText },
  bookmark: {
    alignItems: 'center',
    backgroundColor: `${colors.secondaryBlue}BF`,
    borderBottomLeftRadius: 10,
    borderTopRightRadius: 10,
    height: isTablet ? 24 : 36,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: isTablet ? 24 : 36,
  },
});
