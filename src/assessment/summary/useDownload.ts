import { Apis } from '@/core/api/endpoints';
import { fileDate } from '@/core/text/dates';
import { saveFile } from '@/ui/files/saveFile';
import { useTask } from '@/ui/useTask';
import type { ListedAssessment } from './records';

/** "Science_05-Mar-2026_FIVE,SIX.pdf" */
const paperName = ({ subject, studentClass }: ListedAssessment) =>
  `${subject?.name ?? 'Current_Affairs'}_${fileDate(Date.now())}_${studentClass.join(',')}.pdf`;

/** Brings an assessment on paper, one download at a time. */
export function useDownload(item: ListedAssessment, userId: string | undefined) {
  // `saveFile` tells of a failure.
  const { busy, run } = useTask(() => {});

  return {
    busy,
    download: (answerRequired: boolean) =>
      run(() =>
        saveFile(Apis.DownloadAssessment({ assignmentId: item.id, userId, answerRequired }), paperName(item), {
          asUser: true,
        }),
      ),
  };
}
