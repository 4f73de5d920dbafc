/*
 * Shows the forums of a library shelf as cards and opens the pressed one by way of `useOpenForum`,
 * which is told whether the reader is a guest. The load comes from `useLibrary`, so its `reload`
 * also repeats counts that failed.
 */
import { ForumSkeleton } from '@/ui/ForumSkeleton';
import { CardList } from '../cards/CardList';
import { ForumCard } from '../cards/ForumCard';
import { useOpenForum } from '../forums/useOpenForum';
import type { useLibrary } from './useLibrary';

type LibraryForumsProps = { forums: ReturnType<typeof useLibrary>['forums']; guest: boolean };

export function LibraryForums({ forums, guest }: LibraryForumsProps) {
  const openForum = useOpenForum({ guest });

  return (
    <CardList
      load={forums}
      renderItem={(forum) => <ForumCard forum={forum} onPress={() => openForum(forum)} />}
      failure="The forums could not be loaded."
      skeleton={<ForumSkeleton />}
    />
  );
}
