import type { ComponentProps } from 'react';
import type { Forum } from '@/core/records/forums';
import { ForumSkeleton } from '@/ui/ForumSkeleton';
import { CardList } from '../cards/CardList';
import { ForumCard } from '../cards/ForumCard';
import { useOpenForum } from './useOpenForum';

type ForumListProps = Pick<ComponentProps<typeof CardList<Forum>>, 'load' | 'header' | 'lastingSkeleton'> & {
  /** Somebody who has not signed in. */
  guest: boolean;
  murmo?: boolean;
};

/** Forums, each of which opens. */
export function ForumList({ guest, murmo, ...list }: ForumListProps) {
  const openForum = useOpenForum({ guest, murmo });

  return (
    <CardList
      {...list}
      renderItem={(forum) => <ForumCard forum={forum} onPress={() => openForum(forum)} />}
      failure="The forums could not be loaded."
      skeleton={<ForumSkeleton />}
    />
  );
}
