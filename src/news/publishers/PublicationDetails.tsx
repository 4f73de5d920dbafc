/*
 * Shows a publisher's articles as rows beneath its logo, with the notice about logos and, for
 * signed-in readers, a filter by category. The route supplies the name and logo, while
 * usePublicationNews supplies the articles, their state and the filter's ticks. Applying the
 * filter calls `narrow`, and the feed shows the articles that the hook returns.
 */
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors, verticalModerateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { BACK_BUTTON_SIZE, BackButton } from '@/ui/BackButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { PageFilter } from '../filter/PageFilter';
import { ArticleFeed } from '../lists/ArticleFeed';
import { useNewsNavigation } from '../useNewsNavigation';
import { LogoDisclaimer } from './LogoDisclaimer';
import { NewsCardsDetails } from './NewsCardsDetails';
import { usePublicationNews } from './usePublicationNews';

/** The news of one publisher. */
export function PublicationDetails() {
  const { goHome } = useNewsNavigation();
  // Used for the header alone: the logo and the label that screen readers speak for it.
  const { name, imageUrl } = useParams('PublicationDetails');
  // `loading`, `failed` and `reload` belong to the articles, whereas `categories` has its own
  // loading flag and reload for the filter. Keep the two apart when passing them on.
  const { articles, loading, failed, reload, signedIn, categories, ticks, narrow } = usePublicationNews();

  // The filter stands outside the feed, so it remains when the feed shows a notice: a reader whose
  // category has no articles can still choose another.
  return (
    <ScreenWithPadding>
      <View style={styles.header}>
        <BackButton onPress={goHome} />
        <Picture source={imageUrl} accessibilityLabel={name} contentFit="contain" style={styles.logo} />
        <View style={styles.twin} />
      </View>
      <View style={styles.body}>
        <View style={styles.top}>
          <LogoDisclaimer />
          {signedIn && (
            <View style={styles.filter}>
              <PageFilter
                title="Filter by Category"
                help="You can select the category, and we will curate your latest and recommended feeds with relevant news in the selected category"
                ticks={ticks}
                loading={categories.loading}
                onRetry={categories.reload}
                onApply={narrow}
              />
            </View>
          )}
        </View>
        <ArticleFeed
          articles={articles}
          loading={loading}
          failed={failed}
          onRetry={reload}
          nothing="There are no articles by the publisher for the selected category"
          renderArticle={(article) => <NewsCardsDetails item={article} newsData={articles} signedIn={signedIn} />}
          placeholder={<Waiting />}
        />
      </View>
    </ScreenWithPadding>
  );
}

/**
 * `twin` is an empty view as wide as the back button. With `space-between` it balances the button,
 * which keeps the logo in the middle of the header.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 10,
  },
  logo: { height: verticalModerateScale(50), width: verticalModerateScale(100) },
  twin: { width: BACK_BUTTON_SIZE },
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
  top: { paddingHorizontal: 15 },
  filter: { alignSelf: 'flex-end' },
});
