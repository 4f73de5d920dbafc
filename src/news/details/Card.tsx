import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, type TextProps, View } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import { formatEpochDate } from '@/core/text/dates';
import { colors, fonts, size, verticalScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundButton } from '@/ui/RoundButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { shareLink } from '@/ui/shareLink';
import { articleLink, openSourcePage } from '../articles/articleLinks';
import { saveControl } from '../articles/saveControl';
import { useOpenPublisher } from '../publishers/useOpenPublisher';
import { Banner } from './Banner';
import { Summary } from './Summary';

export type CardProps = {
  article: NewsArticle;
  /** May save and report the article, and open its publisher. */
  signedIn: boolean;
  mayDiscuss: boolean;
  onBack: () => void;
  onSave: () => void;
  onReport: () => void;
  /** A finger has come down on a summary that scrolls. */
  onScrollTouched: () => void;
  /** What a screen reader offers to do with the article. */
  actions: Pick<TextProps, 'accessibilityActions' | 'onAccessibilityAction'>;
};

/** One article, as large as the screen. */
export function Card({ article, signedIn, mayDiscuss, onBack, onSave, onReport, onScrollTouched, actions }: CardProps) {
  const navigation = useNavigation();
  const openPublisher = useOpenPublisher();
  const { header, name = '', publicationUrl = null, isSaved } = article;

  if (!header) {
    return (
      <View style={styles.empty}>
        <AppIcon name="News" size={200} color={colors.lavenderGray} />
        <View style={styles.controls}>
          <RoundButton glyph="Previous" label="Back" onPress={onBack} />
        </View>
      </View>
    );
  }

  return (
    <ScreenWithPadding>
      <View style={styles.card}>
        <View style={styles.controls}>
          <RoundButton glyph="Previous" label="Back" onPress={onBack} />
          <View style={styles.gap} />
          {signedIn && <RoundButton {...saveControl(isSaved)} onPress={onSave} />}
          <RoundButton glyph="Share_Fill" label="Share" onPress={() => shareLink(articleLink(article))} />
          {signedIn && <RoundButton glyph="Report" label="Report" onPress={onReport} />}
        </View>
        <Picture source={article.imageUrl} transition={150} style={styles.picture} />
        <Text numberOfLines={1} style={styles.category}>
          {article.category}
        </Text>
        <Text accessibilityRole="header" numberOfLines={4} {...actions} style={styles.header}>
          {header}
        </Text>
        <View style={styles.origin}>
          <Text style={styles.publisher}>
            by{' '}
            {signedIn ? (
              <Text
                accessibilityRole="button"
                onPress={() => openPublisher({ title: name, imageUrl: publicationUrl })}
                style={styles.link}
              >
                {name}
              </Text>
            ) : (
              name
            )}
          </Text>
          <Text style={styles.date}>{formatEpochDate(article.createTime)}</Text>
        </View>
        <HorizontalLine />
        <Summary text={article.summary} onScrollTouched={onScrollTouched} />
        <View style={styles.banners}>
          <Banner
            label="Click here to read full article"
            glyph="Next"
            onPress={() => openSourcePage(article, navigation)}
          />
          {mayDiscuss && (
            <Banner
              label="Start a discussion"
              glyph="Comments"
              color={PINK}
              onPress={() => navigation.navigate('OpenFromWeb')}
            />
          )}
        </View>
      </View>
    </ScreenWithPadding>
  );
}

const PINK = '#C2185B';
const BADGE_HEIGHT = 26;

const styles = StyleSheet.create({
  card: { backgroundColor: colors.primaryWhite, flex: 1 },
  empty: { alignItems: 'center', backgroundColor: colors.primaryWhite, flex: 1, justifyContent: 'center' },
  picture: {
    backgroundColor: colors.lavenderGray,
    height: verticalScale(150),
    // A browser would drag the picture out of the card.
    pointerEvents: 'none',
    width: '100%',
  },
  category: {
    alignSelf: 'flex-start',
    backgroundColor: colors.secondaryBlue,
    borderRadius: BADGE_HEIGHT / 2,
    color: colors.primaryWhite,
    fontFamily: fonts.bold,
    fontSize: size.description,
    lineHeight: BADGE_HEIGHT,
    marginLeft: 20,
    marginTop: -BADGE_HEIGHT / 2,
    maxWidth: '80%',
    overflow: 'hidden',
    paddingHorizontal: 14,
  },
  header: {
    color: colors.primaryBlack,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    marginHorizontal: 20,
    marginTop: 8,
  },
  origin: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    justifyContent: 'space-between',
    marginHorizontal: 20,
    marginVertical: 6,
  },
  publisher: { color: colors.dimGray, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.description },
  link: { color: colors.secondaryBlue, fontFamily: fonts.medium },
  date: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  banners: { backgroundColor: '#000000B3', flexDirection: 'row' },
  controls: { flexDirection: 'row', gap: 10, left: 12, position: 'absolute', right: 12, top: 12, zIndex: 1 },
  gap: { flex: 1 },
});
