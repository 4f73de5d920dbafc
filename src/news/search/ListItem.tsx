/*
 * Draws one search result as a row of picture, headline and age. A press records the view and then
 * opens the article, passing along the whole list so that reading can continue from there.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import { newsReader } from '@/core/session';
import { timeAgo } from '@/core/text/timeAgo';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { Touchable } from '@/ui/Touchable';
import { recordView } from '../articles/articleActions';
import { useNewsNavigation } from '../useNewsNavigation';

/** An article that was found. `data` is the list it stands in, where its reader goes on. */
export function ListItem({ item, data }: { item: NewsArticle; data: readonly NewsArticle[] }) {
  const { open } = useNewsNavigation();

  // The view is recorded before the screen changes, and its result is not awaited, so opening the
  // article doesn't wait for it.
  const press = () => {
    recordView(item, 'LIKE', newsReader);
    open({ screen: 'NewsDetails', params: { item, newsData: data } });
  };

  return (
    <Touchable onPress={press} style={styles.row}>
      <Picture source={item.imageUrl} recyclingKey={item.imageUrl} transition={150} style={styles.picture} />
      <View style={styles.text}>
        <Text numberOfLines={3} style={styles.header}>
          {item.header}
        </Text>
        <Text style={styles.age}>{timeAgo(item.createTime)}</Text>
      </View>
    </Touchable>
  );
}

/**
 * Exported so that the loading placeholder in `SearchList` has a picture of the same size and the
 * rows don't jump when results arrive. It is scaled from 45 on large screens and from 70
 * elsewhere.
 */
export const PICTURE_SIZE = moderateScale(isLargeScreen ? 45 : 70);

/**
 * The text column stretches to the row's height, so `space-between` keeps the headline at the top
 * and the age at the bottom even when the headline is short.
 */
const styles = StyleSheet.create({
  row: {
    borderBottomColor: colors.lightGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
  },
  picture: { backgroundColor: colors.lavenderGray, borderRadius: 10, height: PICTURE_SIZE, width: PICTURE_SIZE },
  text: { flex: 1, justifyContent: 'space-between' },
  header: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  age: { alignSelf: 'flex-end', color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.linkText },
});
