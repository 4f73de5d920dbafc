/*
 * Shows one article of an issue as a card that opens the article's reader, with a line for its
 * source and, for those who may save, a button over the picture. Viewing and saving both go
 * through the shared article actions, with `issueArticleReader` passed along to say who is
 * reading.
 */
import { StyleSheet, View } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import type { Session } from '@/core/session';
import { issueArticleReader } from '@/core/session/newsletterIds';
import { useAppDispatch } from '@/core/store';
import { colors, moderateScale } from '@/core/theme';
import { recordView, toggleSaved } from '@/news/articles/articleActions';
import { SourceLine } from '@/news/articles/SourceLine';
import { saveControl } from '@/news/articles/saveControl';
import { useNewsNavigation } from '@/news/useNewsNavigation';
import { CardButton } from '@/ui/CardButton';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { ArticleSummary, PICTURE } from './ArticleSummary';

type NewsCardsHorizontalViewProps = {
  item: NewsArticle;
  /** The whole issue: the article's reader goes on with it. */
  newsData: readonly NewsArticle[];
  session: Session;
};

/** An article of a newsletter. */
export function NewsCardsHorizontalView({ item, newsData, session }: NewsCardsHorizontalViewProps) {
  const { open } = useNewsNavigation();
  const dispatch = useAppDispatch();
  const save = saveControl(item.isSaved);
  // Being signed in is not enough: the session must also yield a reader for issue articles, or the
  // button is left out.
  const maySave = session.signedIn && issueArticleReader(session) !== null;

  // The view is recorded as the reader opens; `newsData` goes along so that reading can continue
  // with the rest of the issue.
  const press = () => {
    recordView(item, 'LIKE', issueArticleReader);
    open({ screen: 'NewsDetails', params: { item, newsData, page: 'newsletterDetails' } });
  };

  // The save button comes last, so that it lies above the picture and takes the touches there
  // itself.
  return (
    <View style={styles.card}>
      <ArticleSummary item={item} />
      <CardButton label={item.header} onPress={press} />
      <SourceLine item={item} lead="Read more at" style={styles.footer} />
      {maySave && (
        <Touchable
          accessibilityLabel={save.label}
          hitSlop={6}
          onPress={() => dispatch(toggleSaved(item, issueArticleReader))}
          style={styles.save}
        >
          <AppIcon name={save.glyph} size={moderateScale(16)} color={colors.primaryWhite} />
        </Touchable>
      )}
    </View>
  );
}

const PADDING = moderateScale(10);
const DISC = moderateScale(30);

/**
 * At a scale of 1 the picture spans 10 to 120 from the card's left. The disc starts at 10 + 110 -
 * 30 - 4 = 86 and ends at 116, 4 inside the picture's edge. The footer's margin of 120 lines it up
 * with the texts, as the summary's gap equals `PADDING`.
 */
const styles = StyleSheet.create({
  card: {
    ...cardLook,
    gap: 6,
    marginBottom: moderateScale(12),
    marginHorizontal: moderateScale(12),
    padding: PADDING,
  },
  footer: { marginLeft: PICTURE + PADDING },
  save: {
    alignItems: 'center',
    backgroundColor: '#00000099',
    borderRadius: DISC / 2,
    height: DISC,
    justifyContent: 'center',
    left: PADDING + PICTURE - DISC - 4,
    position: 'absolute',
    top: PADDING + 4,
    width: DISC,
  },
});
