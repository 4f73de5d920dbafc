import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import type { useForumSummary } from './useForumSummary';

/** Says under the forums whether more are on their way, or why there are none. */
export function SummaryEnd({ items, loadingMore, moreFailed, loadMore }: ReturnType<typeof useForumSummary>['list']) {
  if (loadingMore) return <ActivityIndicator size="large" color={colors.OldPink} style={styles.spinner} />;
  if (moreFailed) return <Notice text="More forums could not be loaded." onRetry={loadMore} />;
  return items?.length === 0 && <Notice text="There are no records to display" />;
}

const styles = StyleSheet.create({
  spinner: { padding: moderateScale(16) },
});
