import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Notice } from '@/ui/Notice';

type FoundListProps<Item> = {
  found: { data?: Item[]; outdated: boolean; failed: boolean; reload: () => void };
  /** Stands there while there is nothing to show yet. */
  placeholder: ReactNode;
  failure: string;
  nothing: string;
  children: (items: Item[]) => ReactNode;
};

/** One tab of the search results; pale while the answer to a new title is on its way. */
export function FoundList<Item>({ found, placeholder, failure, nothing, children }: FoundListProps<Item>) {
  const { data, outdated, failed, reload } = found;

  // That the title before had nothing says nothing of this one.
  if (!data || (outdated && data.length === 0))
    return failed ? <Notice text={failure} onRetry={reload} /> : placeholder;
  if (data.length === 0) return <Notice text={nothing} />;
  return (
    <ScrollView aria-busy={outdated} style={outdated && styles.outdated}>
      {children(data)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  outdated: { opacity: 0.4 },
});
