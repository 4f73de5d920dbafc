/*
 * Ties a download to a question: `download` only asks, and the saving starts once the question is
 * answered. The caller has to render `question`, or nothing can be confirmed.
 */
import { Apis } from '@/core/api/endpoints';
import { timeStamp } from '@/device/fileName';
import { saveFile } from '@/ui/files/saveFile';
import { useQuestion } from '@/ui/question/useQuestion';
import { useTask } from '@/ui/useTask';
import type { DailyNewsItem } from '../records';

/** Brings an issue as a PDF, after asking. */
export function useIssueDownload() {
  const question = useQuestion();
  // `saveFile` tells of a failure.
  const { busy, run } = useTask(() => {});

  return {
    question,
    downloading: busy,
    download: ({ slug }: DailyNewsItem) =>
      question.ask({
        message: 'Are you sure you want to download newsletter?',
        // The time stamp is taken when the download starts, not when the question appears.
        onDone: () => run(() => saveFile(Apis.DownloadNewsletter(slug), `News articles - ${timeStamp()}.pdf`)),
      }),
  };
}
