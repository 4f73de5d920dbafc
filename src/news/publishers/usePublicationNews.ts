/*
 * Loads one publisher's articles into the shared store and hands them to a screen together with
 * the category filter. On focus, and again when its inputs change, `load` waits for the
 * categories, clears another publisher's articles and asks for the new ones through `show`.
 * `asked` holds the titles of the last request; while it is unset, the flags and `reload` speak of
 * the categories instead of the news.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { newsReaderId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { removePublicationWiseData } from '@/core/store/newsLists';
import { chosenTitles, titlesOf } from '../filter/filterKinds';
import { useFilterOptions } from '../filter/useFilterOptions';
import { useTicks } from '../filter/useTicks';
import { PublicationWiseData } from '../loaders';

/** The news of the publisher in the store, in the reader's categories; a visitor's are all of them. */
export function usePublicationNews() {
  const dispatch = useAppDispatch();
  const session = useSession();
  const userId = session && newsReaderId(session);
  const publisher = useAppSelector((state) => state.publicationName.publicationName);
  const publication = publisher ? publisher.title : '';
  const { data: articles, loading, error } = useAppSelector((state) => state.publicationWiseDataReducer);
  const categories = useFilterOptions('category', userId);
  const ticks = useTicks(categories.data);
  const [asked, setAsked] = useState<string[]>();

  // Each request goes through here, so `asked` matches what was last requested and `reload` can
  // repeat it. Titles travel as one string: ['A', 'B'] becomes 'A,B'.
  const show = useCallback(
    (titles: string[]) => {
      dispatch(PublicationWiseData({ publication, userId: userId ?? null, categories: titles.join(',') }));
      setAsked(titles);
    },
    [publication, userId, dispatch],
  );

  const load = useCallback(() => {
    // Without categories there is nothing to ask for; `load` changes once they arrive, and the
    // focus effect then runs again.
    if (!categories.data) return;
    dispatch(dropNewsOfOthers(publication));
    show(userId ? chosenTitles(categories.data) : titlesOf(categories.data));
  }, [categories.data, publication, userId, show, dispatch]);

  useFocusEffect(ticks.reset);
  useFocusEffect(load);

  return {
    articles: asked || isFrom(publication, articles) ? articles : [],
    loading: loading || (!asked && !categories.failed),
    failed: asked ? error !== null : categories.failed,
    reload: () => (asked ? show(asked) : categories.reload()),
    signedIn: session?.signedIn ?? false,
    categories,
    ticks,
    narrow(titles: string[]) {
      // The old list goes first, so that articles outside the narrower choice don't stay while the
      // answer is awaited.
      dispatch(removePublicationWiseData());
      show(titles);
    },
  };
}

const isFrom = (publication: string, articles: RootState['publicationWiseDataReducer']['data']) =>
  articles[0]?.name === publication;

/**
 * Reads the store at dispatch time, so `load` need not depend on the articles; otherwise each
 * answer would change `load` and trigger another request.
 */
const dropNewsOfOthers = (publication: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!isFrom(publication, getState().publicationWiseDataReducer.data)) dispatch(removePublicationWiseData());
};
