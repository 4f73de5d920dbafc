/*
 * Shows a list of options with checkboxes, fed wholly by the ticks object it is given: it keeps no
 * state, and each press goes back through toggle or toggleAll. Without titles it shows either a
 * waiting sign or a notice with a retry.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';
import { Notice } from '@/ui/Notice';
import { Waiting } from '@/ui/Waiting';
import type { Ticks } from './useTicks';

type OptionListProps = {
  ticks: Ticks;
  /**
   * Counts only while there are no titles: options that are already there stay on show during a
   * reload, and after a failed one.
   */
  loading: boolean;
  onRetry: () => void;
  /** Round markers and capitals. */
  round?: boolean;
  /** Only all options together can be ticked. */
  allOrNone?: boolean;
  /** Stands between "Select All" and the options. */
  children?: ReactNode;
};

/** Options to tick, one by one or all at once. */
export function OptionList({ ticks, loading, onRetry, round = false, allOrNone = false, children }: OptionListProps) {
  // Titles serve as React keys and as the identity of a tick, so they must be unique within a
  // list.
  const { titles, ticked, allTicked, toggle, toggleAll } = ticks;

  return (
    <View style={styles.list}>
      <CheckboxListItem title="Select All" isChecked={allTicked} onToggle={toggleAll} capitals={round} />
      {children}
      {titles.length > 0 ? (
        <ScrollView>
          {titles.map((title) => (
            <CheckboxListItem
              key={title}
              title={title}
              isChecked={ticked.includes(title)}
              onToggle={() => toggle(title)}
              disabled={allOrNone}
              round={round}
              capitals={round}
            />
          ))}
        </ScrollView>
      ) : loading ? (
        <Waiting />
      ) : (
        <Notice text="The list could not be loaded." onRetry={onRetry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
