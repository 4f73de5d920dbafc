/*
 * Draws a feed of articles as news cards by giving ArticleFeed a card renderer and a skeleton
 * placeholder. Each card also receives the whole list it stands in.
 */
import { StyleSheet, View } from 'react-native';
import type { NewsPage } from '@/core/navigation/routes';
import { SkeletonList } from '@/ui/SkeletonList';
import { NewsCardSkeleton } from '../articles/NewsCardSkeleton';
import { NewsCards } from '../articles/NewsCards';
import { ArticleFeed, type ArticleFeedProps } from './ArticleFeed';

/**
 * The two omitted props are supplied here, so a caller cannot pass its own. `page` and `signedIn`
 * are taken out for the cards; the rest goes to ArticleFeed unchanged.
 */
type CardFeedProps = Omit<ArticleFeedProps, 'renderArticle' | 'placeholder'> & { page: NewsPage; signedIn: boolean };

/** Articles as cards, one below the other. */
export function CardFeed({ page, signedIn, ...feed }: CardFeedProps) {
  return (
    <ArticleFeed
      {...feed}
      renderArticle={(article) => (
        <View style={styles.card}>
          <NewsCards item={article} newsData={feed.articles} page={page} signedIn={signedIn} />
        </View>
      )}
      placeholder={<SkeletonList card={<NewsCardSkeleton />} style={styles.card} />}
    />
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 10 },
});
