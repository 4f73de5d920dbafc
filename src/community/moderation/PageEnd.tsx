import { ActivityIndicator, StyleSheet } from 'react-native';
import type { usePagedLoad } from '@/core/api/usePagedLoad';
import { colors, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';

type PageEndProps = Pick<
  ReturnType<typeof usePagedLoad>,
  'items' | 'loading' | 'failed' | 'reload' | 'loadMore' | 'loadingMore' | 'moreFailed'
> & {
  /** What the list holds, in a sentence. */
  what: string;
  /** Stands where there is nothing. */
  empty?: string;
};

/** Says under a list whether more is on its way, or why there is none. */
export function PageEnd({ items, loading, failed, moreFailed, what, empty, ...list }: PageEndProps) {
  if (failed && !loading) return <Notice text={`The ${what} could not be loaded.`} onRetry={list.reload} />;
  if (moreFailed) return <Notice text={`More ${what} could not be loaded.`} onRetry={list.loadMore} />;
  if (list.loadingMore || (loading && !items?.length)) {
    return <ActivityIndicator size="large" color={colors.OldPink} style={styles.spinner} />;
  }
  return !items?.length && empty && <Notice text={empty} />;
}

const styles = StyleSheet.create({
  spinner: { padding: moderateScale(20) },
});
