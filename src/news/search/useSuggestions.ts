import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { useTypingPause } from '@/ui/useTypingPause';
import { getSuggestedSearch } from '../api';

const SHORTEST = 3;
const LONGEST_LIST = 5;

/** Topics that fit what the reader types, asked for at each pause. */
export function useSuggestions(text: string) {
  const [asked, setAsked] = useState('');
  const longEnough = text.length >= SHORTEST;

  useTypingPause(text, setAsked);

  const {
    data = [],
    loading,
    failed,
    reload,
  } = useLoad(['suggested searches', asked], () => getSuggestedSearch(asked, 0, 20), {
    enabled: asked.length >= SHORTEST,
    keepLast: true,
  });

  return {
    suggestions: longEnough ? data.slice(0, LONGEST_LIST) : [],
    loading: longEnough && (loading || asked !== text),
    failed: longEnough && failed,
    reload,
  };
}
