import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { useAppDispatch } from '@/core/store';
import { updateCategoryCount } from '@/core/store/newsFilter';
import { getNewsCategory1 } from '../api';

export const quizCategoriesKey = ['quiz categories'];

/** The quiz categories, and which of them are chosen: at each visit those that the service knows. */
export function useCategoryChoice(userId: string | undefined) {
  const dispatch = useAppDispatch();
  const {
    data: categories,
    loading,
    failed,
    reload,
  } = useLoad([...quizCategoriesKey, userId], () => getNewsCategory1(userId ?? ''), { enabled: Boolean(userId) });
  const [own, setOwn] = useState<string[]>();
  // They may have been changed on the other screen for them.
  useFocusEffect(useCallback(() => setOwn(undefined), []));

  const titles = Object.keys(categories ?? {});
  const chosen = titles.filter((title) => (own ? own.includes(title) : categories?.[title] === true));

  useEffect(() => {
    if (categories && !loading) dispatch(updateCategoryCount(Object.values(categories).filter(Boolean).length));
  }, [categories, loading, dispatch]);

  return {
    titles,
    chosen,
    toggle: (title: string) =>
      setOwn(chosen.includes(title) ? chosen.filter((other) => other !== title) : [...chosen, title]),
    loading: !categories && (loading || userId === undefined),
    failed: failed || userId === '',
    /** Without a reader there is nobody to ask for. */
    retry: userId ? reload : undefined,
  };
}

export type CategoryChoice = ReturnType<typeof useCategoryChoice>;
