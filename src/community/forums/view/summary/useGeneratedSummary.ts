import { useState } from 'react';
import { Refusal, toldReason } from '@/core/api/refusal';
import { sendNewest } from '@/core/api/sendNewest';
import { showFailure } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { fetchForumActionButton, type GeneratedSummary, getSummarizeForum, summaryFeedbackAction } from '../../api';

/** The summary that is made of a forum, and what its reader thinks of it. */
export function useGeneratedSummary(reader: { forumId: string; userId: string | undefined }) {
  const [summary, setSummary] = useState<GeneratedSummary>();
  /** Whether it still asks if it was of use. */
  const [asks, setAsks] = useState(false);
  const [failure, setFailure] = useState('');
  const making = useTask(setFailure, { quietOnceLeft: true });
  /** Where that stays unknown, nothing changes. */
  const readAsks = () => fetchForumActionButton(reader).then(setAsks, () => {});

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
        if (!made) {
          throw new Refusal(
            summary
              ? 'There is no newer summary of this forum. This is the last one.'
              : 'There is no summary of this forum yet.',
          );
        }
        setSummary(made);
        await readAsks();
      });
    },
    async rate(eventType: 'LIKE' | 'DISLIKE') {
      const control = `summary of ${reader.forumId} for ${reader.userId}`;
      try {
        if (await sendNewest(control, eventType, () => summaryFeedbackAction({ ...reader, eventType })))
          await readAsks();
      } catch (problem) {
        showFailure(`Your opinion of the summary has not been sent. ${toldReason(problem)}`);
      }
    },
  };
}

export type SummaryControl = ReturnType<typeof useGeneratedSummary>;
