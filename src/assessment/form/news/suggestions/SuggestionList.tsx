import { FlatList, StyleSheet } from 'react-native';
import { Notice } from '@/ui/Notice';
import { Waiting } from '@/ui/Waiting';
import { SuggestionCard } from './SuggestionCard';
import type { SuggestionsState } from './useSuggestions';

type SuggestionListProps = Pick<SuggestionsState, 'list' | 'loading' | 'failed' | 'reload' | 'chosen' | 'toggle'>;

export function SuggestionList({ list, loading, failed, reload, chosen, toggle }: SuggestionListProps) {
  if (loading) return <Waiting centred />;

  return (
    <FlatList
      data={list}
      extraData={chosen}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <SuggestionCard item={item} selected={chosen.includes(item.id)} onToggle={() => toggle(item.id)} />
      )}
      ListEmptyComponent={
        failed ? (
          <Notice text="The questions could not be loaded." onRetry={reload} />
        ) : (
          <Notice text="No custom news found" />
        )
      }
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: 10, padding: 2 },
});
