/*
 * Decides whether a feed shows its articles, a placeholder or a notice. Articles win over both
 * flags, so rows already loaded stay on screen during a reload and after a failed one. Without
 * articles, loading wins over failure, so a retry shows the placeholder instead of the old error.
 */
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { articleId, type NewsArticle } from '@/core/records/articles';
import { colors } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';

export type ArticleFeedProps = {
  articles: readonly NewsArticle[];
  loading: boolean;
  failed: boolean;
  onRetry: () => void;
  /** Said of a list without articles. */
  nothing: string;
  renderArticle: (article: NewsArticle) => ReactElement;
  placeholder: ReactElement;
  onEndReached?: () => void;
  /**
   * Turns on the spinner inside a footer of fixed height, 60, so that showing or hiding it does
   * not move the rows.
   */
  endVisible?: boolean;
};

/** A long list of articles, or why there is none. */
export function ArticleFeed({
  articles,
  loading,
  failed,
  onRetry,
  nothing,
  renderArticle,
  placeholder,
  onEndReached,
  endVisible = false,
}: ArticleFeedProps) {
  if (articles.length > 0) {
    return (
      <LongList
        data={articles}
        keyExtractor={(article, index) => articleId(article) ?? String(index)}
        renderItem={({ item }) => renderArticle(item)}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.1}
        ListFooterComponent={
          <View style={styles.end}>
            {endVisible && <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.secondaryBlue} />}
          </View>
        }
      />
    );
  }
  if (loading) return placeholder;
  // Only a failure offers a retry; a list that loaded empty just says so.
  return failed ? <Notice text="The news could not be loaded." onRetry={onRetry} /> : <Notice text={nothing} />;
}

const styles = StyleSheet.create({
  end: { alignItems: 'center', height: 60, justifyContent: 'center' },
});
