/*
 * Lists earlier searches with a way to pick, remove or clear them, or says why there are none. The
 * state and the actions come from the caller's `useRecentSearches`, so this component keeps none
 * of its own.
 */
import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { Touchable } from '@/ui/Touchable';
import { NothingFound } from './NothingFound';
import { SearchRow } from './SearchRow';
import type { useRecentSearches } from './useRecentSearches';

type RecentSearchesProps = { recent: ReturnType<typeof useRecentSearches>; onPick: (text: string) => void };

export function RecentSearches({ recent, onPick }: RecentSearchesProps) {
  const { searches, loading, failed, reload, removeSearch, clearAllRecent } = recent;

  // Checked first, so that searches already held stay visible during a load or after a failure.
  // The texts are the keys and must therefore be distinct.
  if (searches.length > 0)
    return (
      <>
        <Touchable onPress={clearAllRecent} style={styles.clear}>
          <Text style={styles.clearLabel}>CLEAR ALL</Text>
        </Touchable>
        {searches.map((token) => (
          <SearchRow key={token} text={token} onPick={onPick} onRemove={removeSearch} />
        ))}
      </>
    );
  // Nothing is drawn while loading, so "No Recent Searches" doesn't flash up before the answer is
  // known.
  if (loading) return null;
  if (failed) return <Notice text="Your recent searches could not be loaded." onRetry={reload} />;
  // Reached only when the list is empty, no load is running and none has failed.
  return <NothingFound picture={require('../../../assets/images/RecentSearch.png')} text="No Recent Searches" />;
}

const styles = StyleSheet.create({
  clear: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, paddingHorizontal: 8 },
  clearLabel: { color: colors.secondaryBlue, fontFamily: fonts.medium, fontSize: size.description },
});
