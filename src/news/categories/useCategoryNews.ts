import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { removeCategoryNews, setSelectedCategory } from '@/core/store/categoryWise';
import { useLasting } from '@/ui/useLasting';
import { chosenTitles } from '../filter/filterKinds';
import { useFilterOptions } from '../filter/useFilterOptions';
import { useTicks } from '../filter/useTicks';
import { fetchCategoryNews } from '../loaders';

/** The news of a category by the reader's saved publishers, or by all where these are not to be had. */
export function useCategoryNews(category: string, userId: string | null) {
  const dispatch = useAppDispatch();
  const { data: articles, loading, error, selectedCategory } = useAppSelector((state) => state.categoryWise);
  const publishers = useFilterOptions('publication', userId);
  const { data: options, failed: withoutOptions } = publishers;
  const ticks = useTicks(options);
  const [asked, setAsked] = useState<string>();

  const show = useCallback(
    (titles: string) => {
      dispatch(setSelectedCategory(category));
      dispatch(fetchCategoryNews({ userId, category, publishers: titles }));
      setAsked(titles);
    },
    [category, userId, dispatch],
  );

  // Who waits long for the saved publishers gets the news of all, until they are known.
  const late = useLasting(!options && !withoutOptions, 3000);
  const saved = options || withoutOptions || late ? chosenTitles(options ?? []).join() : undefined;
  const load = useCallback(() => {
    if (saved !== undefined) show(saved);
  }, [saved, show]);

  useFocusEffect(ticks.reset);
  useFocusEffect(load);

  return {
    articles: selectedCategory === category ? articles : [],
    loading: asked === undefined || loading,
    failed: error !== null,
    reload: () => show(asked ?? ''),
    publishers,
    ticks,
    narrow(titles: string[]) {
      dispatch(removeCategoryNews());
      show(titles.join());
    },
  };
}
