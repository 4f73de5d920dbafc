import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { useTask } from '@/ui/useTask';
import { fetchForumActionButton, type GeneratedSummary, getSummarizeForum, summaryFeedbackAction } from '../../api';

/** The summary that is made of a forum, and what its reader thinks of it. */
export function useForumSummary(reader: { forumId: string; userId: string | undefined }) {
  const [summary, setSummary] = useState<GeneratedSummary>();
  /** Whether it still asks if it was of use. */
  const [asks, setAsks] = useState(false);
  const [failure, setFailure] = useState('');
  const making = useTask(setFailure);
  const rating = useTask(setFailure);

  return {
    summary,
    asks,
    failure,
    generating: making.busy,
    /** A fresh one each time; the last one stays until it has come. */
    generate() {
      if (making.busy) return;
      setFailure('');
      making.run(async () => {
        const made = await getSummarizeForum(reader.forumId);
        if (!made) throw new Refusal('There is no summary of this forum yet.');
        setSummary(made);
        await fetchForumActionButton(reader).then(setAsks, () => {});
      });
    },
    rate(eventType: 'LIKE' | 'DISLIKE') {
      setFailure('');
      rating.run(async () => {
        await summaryFeedbackAction({ ...reader, eventType });
        setAsks(await fetchForumActionButton(reader));
      });
    },
  };
}

export type ForumSummaryControl = ReturnType<typeof useForumSummary>;
