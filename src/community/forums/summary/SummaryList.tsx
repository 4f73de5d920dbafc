import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Forum } from '@/core/records/forums';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { SummaryCards } from '../../summary/SummaryCards';
import { useOpenForum } from '../useOpenForum';
import { SummaryCard } from './SummaryCard';
import type { useForumSummary } from './useForumSummary';

/** The forums one by one, each with what the user may do with it. */
export function SummaryList({ list, mayManage, removing, remove }: ReturnType<typeof useForumSummary>) {
  const navigation = useNavigation();
  const openForum = useOpenForum({ murmo: true });
  const [asked, setAsked] = useState<Forum>();

  const actionsFor = (forum: Forum) => ({
    edit: () => navigation.navigate('OpenFromWeb'),
    remove: () => setAsked(forum),
    removing: removing === forum.id,
    // One is deleted at a time.
    waiting: removing !== undefined && removing !== forum.id,
  });

  return (
    <>
      <SummaryCards
        list={list}
        what="forums"
        cardOf={(forum) => (
          <SummaryCard
            forum={forum}
            onOpen={() => openForum(forum)}
            actions={mayManage ? actionsFor(forum) : undefined}
          />
        )}
        extraData={[mayManage, removing]}
        // A page read while a forum goes may have been counted before or after it.
        paused={removing !== undefined}
      />
      <ConfirmationModal
        visible={asked !== undefined}
        message="Are you sure you want to delete?"
        noText="No"
        onCancel={() => setAsked(undefined)}
        yesText="Yes"
        onConfirm={() => {
          setAsked(undefined);
          if (asked) remove(asked);
        }}
      />
    </>
  );
}
