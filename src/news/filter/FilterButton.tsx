import { useEffect } from 'react';
import { readerId, type UserDetails } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { AccordionItem } from './AccordionItem';
import { chosenTitles, type FilterKind, filterKinds } from './filterKinds';
import { useFilterOptions } from './useFilterOptions';

type FilterButtonProps = { kind: FilterKind; reader: UserDetails | null | undefined; onPress: () => void };

/** Opens one filter, and tells how much of it is chosen. */
export function FilterButton({ kind, reader, onPress }: FilterButtonProps) {
  const { title, glyph, readCount, setCount } = filterKinds[kind];
  const dispatch = useAppDispatch();
  const count = useAppSelector(readCount);
  const { data: options } = useFilterOptions(kind, readerId(reader ?? null));

  useEffect(() => {
    if (options) dispatch(setCount(chosenTitles(options).length));
  }, [options, setCount, dispatch]);

  return <AccordionItem iconName={glyph} title={title} count={count} onFilterClick={onPress} />;
}
