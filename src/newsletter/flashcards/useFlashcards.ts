/*
 * Holds the search text and the period and loads the cards that match. Both are part of the load's
 * key, so a change to either asks for another list.
 */
import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { boundsOf, type Period } from '../periods';
import { getFlashCards } from './api';

/** The published flash cards, narrowed down by title and day. */
export function useFlashcards() {
  const [searchText, setSearchText] = useState('');
  const [period, setPeriod] = useState<Period>('');
  const list = useLoad(['flash cards', searchText, period], () =>
    getFlashCards({ searchText, ...boundsOf(period, { countsToday: true }) }),
  );

  return { ...list, searchText, setSearchText, period, setPeriod };
}
