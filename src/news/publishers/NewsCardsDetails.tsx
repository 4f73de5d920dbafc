/*
 * Draws an article as a row with picture, header, summary and date. A press records the view and
 * then opens the article together with its list. Screen readers get a button labelled with the
 * header in place of the row's contents. Signed-in readers also see a bookmark on the picture of a
 * saved article, which dispatches toggleSaved.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import { newsReader, publisherNewsReader } from '@/core/session';
import { useAppDispatch } from '@/core/store';
import { formatEpochDate } from '@/core/text/dates';
import { colors, fonts, isTablet, moderateScale, size, verticalModerateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { CardButton } from '@/ui/CardButton';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { recordView, toggleSaved } from '../articles/articleActions';
import { useNewsNavigation } from '../useNewsNavigation';

type NewsCardsDetailsProps = {
  item: NewsArticle;
  /** The list that the row belongs to: the article's reader goes on with it. */
  newsData: readonly NewsArticle[];
  /**
   * Without it the bookmark stays hidden, even on an article marked as saved.
   */
  signedIn: boolean;
};

/** An article as a row of its publisher's news. A saved one can be given up here, but none be saved. */
export function NewsCardsDetails({ item, newsData, signedIn }: NewsCardsDetailsProps) {
  const { open } = useNewsNavigation();
  const dispatch = useAppDispatch();

  // recordView is not awaited, so the article opens without waiting for the view to be recorded.
  const press = () => {
    recordView(item, 'LIKE', publisherNewsReader);
    open({ screen: 'NewsDetails', params: { item, newsData, list: true } });
  };

  // The two accessibility props do the same job on Android and iOS: they hide the texts, which
  // would otherwise be read out besides the button's label. The bookmark comes after CardButton
  // because later siblings are drawn on top and get the touch first.
  return (
    <View>
      <View importantForAccessibility="no-hide-descendants" accessibilityElementsHidden style={styles.row}>
        <Picture source={item.imageUrl} recyclingKey={item.imageUrl} transition={150} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.header}>
            {item.header}
          </Text>
          <Text numberOfLines={2} style={styles.summary}>
            {item.summary}
          </Text>
          <Text style={styles.date}>{formatEpochDate(item.createTime)}</Text>
        </View>
      </View>
      <CardButton label={item.header} onPress={press} />
      {signedIn && item.isSaved && (
        <Touchable
          accessibilityLabel="Remove from saved items"
          hitSlop={8}
          onPress={() => dispatch(toggleSaved(item, newsReader))}
          style={styles.bookmark}
        >
          <AppIcon name="Saved-Item_Fill" size={18} color={colors.primaryWhite} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Serves as the row's vertical padding and as the bookmark's `top`, which keeps the bookmark level
 * with the picture's upper edge.
 */
const PADDING = 12;
const PICTURE_WIDTH = verticalModerateScale(isTablet ? 100 : 120);
/**
 * The bookmark's `left` is worked out from this size, so that its right edge meets the picture's.
 * With a picture 120 wide, left is 15 + 120 - 30 = 105 and the right edge 135, where the picture
 * ends too. The 15 repeats the row's `marginHorizontal`, so both must change together.
 */
const BOOKMARK = 30;

/**
 * The `BF` added to the bookmark's colour is an alpha value, 191 of 255 or about 75 per cent. It
 * needs secondaryBlue to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  row: {
    borderBottomColor: colors.lowGrey,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    gap: moderateScale(12),
    marginHorizontal: 15,
    paddingVertical: PADDING,
  },
  picture: {
    backgroundColor: colors.lavenderGray,
    borderBottomLeftRadius: 10,
    borderTopLeftRadius: 10,
    height: verticalModerateScale(70),
    width: PICTURE_WIDTH,
  },
  texts: { flex: 1, gap: 2 },
  header: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  summary: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  date: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.linkText },
  bookmark: {
    alignItems: 'center',
    backgroundColor: `${colors.secondaryBlue}BF`,
    height: BOOKMARK,
    justifyContent: 'center',
    left: 15 + PICTURE_WIDTH - BOOKMARK,
    position: 'absolute',
    top: PADDING,
    width: BOOKMARK,
  },
});
