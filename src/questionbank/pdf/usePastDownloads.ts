import { useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { saveFile } from '@/ui/files/saveFile';
import { useQuestion } from '@/ui/question/useQuestion';
import { useTask } from '@/ui/useTask';
import { viewDownloadQuestions } from './api';
import { pdfName } from './choices';
import type { DownloadedQuestion, QuestionDownloadRecord } from './records';

/** Shows the questions of a file, and brings it again. */
export function usePastDownloads() {
  const [questions, setQuestions] = useState<DownloadedQuestion[]>();
  const [message, setMessage] = useState('');
  const confirmation = useQuestion();
  const { busy, run } = useTask(setMessage, { quietOnceLeft: true });

  return {
    questions,
    close: () => setQuestions(undefined),
    view: ({ id }: QuestionDownloadRecord) => run(() => viewDownloadQuestions(id), setQuestions),
    confirmation,
    download: ({ id, className: [firstClass = ''] }: QuestionDownloadRecord) =>
      confirmation.ask({
        message: 'Are you sure you want to download the Question Bank Library history?',
        onDone: () => run(() => saveFile(Apis.DownloadQuesBank(id), pdfName(firstClass), { asUser: true })),
      }),
    busy,
    message,
    closeMessage: () => setMessage(''),
  };
}
