import { Notice } from '@/ui/Notice';
import { NothingFound } from './NothingFound';
import { SearchRow } from './SearchRow';
import { useSuggestions } from './useSuggestions';

/** Topics that fit the text in the field. */
export function Suggestions({ text, onPick }: { text: string; onPick: (text: string) => void }) {
  const { suggestions, loading, failed, reload } = useSuggestions(text);

  if (suggestions.length > 0) return suggestions.map((topic) => <SearchRow key={topic} text={topic} onPick={onPick} />);
  if (loading) return null;
  if (failed) return <Notice text="The suggestions could not be loaded." onRetry={reload} />;
  return <NothingFound picture={require('../../../assets/images/SearchZero.png')} text="No match found" />;
}
