/*
 * Saves a filter choice optimistically: the cached options change first, then the choice is
 * posted, and a failure puts the last saved state back. Each cached option carries two flags for
 * this, chosen for what the reader sees and saved for what the service has accepted. Afterwards
 * the options are marked stale and the news lists are emptied and requested again.
 */
import { queryClient } from '@/core/api/queryClient';
import { sendNewest } from '@/core/api/sendNewest';
import { readerId, type UserDetails } from '@/core/session';
import { rememberActor } from '@/core/session/acting';
import type { AppDispatch, RootState } from '@/core/store';
import { removeFeaturedData, removeForYouData, removeLatestData, removeRecentData } from '@/core/store/newsLists';
import { showSnackbar } from '@/ui/snackbar';
import { postFilterData } from '../api';
import {
  featuredData,
  fetchCategoryNews,
  fetchRecomendedData,
  latestdData,
  PublicationWiseData,
  publicationData,
  recentData,
} from '../loaders';
import { type FilterKind, type FilterOption, filterKinds, optionsKey, savesOf } from './filterKinds';

/** Saves the reader's whole choice for one filter and loads all news anew. */
export const applyFilter =
  (kind: FilterKind, titles: string[], reader: UserDetails) => async (dispatch: AppDispatch) => {
    const userId = readerId(reader);
    const queryKey = optionsKey(kind, userId);
    // Taken before the first wait, so that the later checks compare with the reader who pressed
    // Apply.
    const isStillActing = rememberActor();
    // An answer that is still to come holds the choice before.
    await queryClient.cancelQueries({ queryKey });
    // Rewrites only the given flags of each cached option. If no options are cached, the updater
    // returns undefined and the cache stays as it is.
    const change = (part: (option: FilterOption) => Partial<FilterOption>) =>
      queryClient.setQueryData<FilterOption[]>(queryKey, (options) =>
        options?.map((option) => ({ ...option, ...part(option) })),
      );
    // Known at once: who opens the filter again must not start from the old choice.
    change(({ title }) => ({ chosen: titles.includes(title) }));
    try {
      const send = async () => {
        await postFilterData({ create_time: Date.now(), userId, ...filterKinds[kind].toUpdate(titles) });
        // Set only after the post has succeeded, so that a later failure has a state to return to:
        // with Art saved and Travel refused, Art is chosen again.
        change(({ title }) => ({ saved: titles.includes(title) }));
      };
      if (!(await sendNewest(savesOf(kind, userId), titles, send)) || !isStillActing()) return;
    } catch {
      if (!isStillActing()) return;
      // A load may have begun while the save was under way, and its answer would overwrite the
      // restored choice.
      await queryClient.cancelQueries({ queryKey });
      change(({ saved }) => ({ chosen: saved }));
      showSnackbar('Your filter could not be saved. Please try again.', { isFailure: true });
    }

    // Reached after a failed save too, unless the acting reader has changed. The short key matches
    // by prefix, so the options of all filter kinds become stale.
    queryClient.invalidateQueries({ queryKey: ['news filter'] });
    dispatch(reloadNews(reader));
  };

const reloadNews = (reader: UserDetails) => (dispatch: AppDispatch, getState: () => RootState) => {
  const id = readerId(reader) ?? null;
  const userId = reader.userId ?? null;
  const { publicationName } = getState().publicationName;
  const { selectedCategory } = getState().categoryWise;

  // Empties the lists before the loads are dispatched, so that no article chosen by the old filter
  // remains among the new ones.
  for (const empty of [removeLatestData, removeFeaturedData, removeForYouData, removeRecentData]) dispatch(empty());
  for (const load of [fetchRecomendedData, featuredData, latestdData]) dispatch(load(id));
  dispatch(publicationData(userId));
  dispatch(recentData(id));
  if (publicationName) dispatch(PublicationWiseData({ publication: publicationName.title, userId: id }));
  if (selectedCategory) dispatch(fetchCategoryNews({ userId, category: selectedCategory }));
};
