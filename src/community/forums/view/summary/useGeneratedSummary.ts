import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { useTask } from '@/ui/useTask';
import { fetchForumActionButton, type GeneratedSummary, getSummarizeForum, summaryFeedbackAction } from '../../api';

/** The summary that is made of a forum, and what its reader thinks of it. */
export function useGeneratedSummary(reader: { forumId: string; userId: string | undefined }) {
  const [summary, setSummary] = useState<GeneratedSummary>();
  /** Whether it still asks if it was of use. */
  const [asks, setAsks] = useState(false);
  const [failure, setFailure] = useState('');
  const [notRated, setNotRated] = useState('');
  const making = useTask(setFailure, { isLookUp: true });
  const rating = useTask(setNotRated, { failed: 'Your opinion of the summary has not been sent.' });
  /** Where that stays unknown, nothing changes. */
  const readAsks = () => fetchForumActionButton(reader).then(setAsks, () => {});

  return {
    summary,
    asks,
    failure,
    notRated,
    generating: making.busy,
    /** A fresh one each time; the last one stays until it has come. */
    generate() {
      if (making.busy) return;
      setFailure('');
      setNotRated('');
      making.run(async () => {
        const made = await getSummarizeForum(reader.forumId);
        if (!made) throw new Refusal('There is no summary of this forum yet.');
        setSummary(made);
        await readAsks();
      });
    },
    rate(eventType: 'LIKE' | 'DISLIKE') {
      setNotRated('');
      rating.run(async () => {
        await summaryFeedbackAction({ ...reader, eventType });
        await readAsks();
      });
    },
  };
}

export type SummaryControl = ReturnType<typeof useGeneratedSummary>;
