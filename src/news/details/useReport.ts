import { useState } from 'react';
import { articleId, type NewsArticle } from '@/core/records/articles';
import { articleReader, readerId, readSession } from '@/core/session';
import { useTask } from '@/ui/useTask';
import { reportArticle } from '../api';
import { isComplete, isShortEnough, type ReportReason } from './reportRules';

/** What a reader has against an article; it stays until it is sent. `onSent` gets the service's answer. */
export function useReport(article: NewsArticle, onSent: (answer: string) => void) {
  const [reason, setReason] = useState<ReportReason>();
  const [text, setText] = useState('');
  const [failed, setFailed] = useState(false);
  const { busy, run } = useTask(() => setFailed(true), { failed: 'Your report has not been sent.' });

  const choose = (chosen: ReportReason | undefined) => {
    setReason(chosen);
    setText('');
    setFailed(false);
  };

  const write = (changed: string) => {
    if (isShortEnough(changed)) setText(changed);
  };

  const send = () =>
    run(async () => {
      setFailed(false);
      const userId = readerId(articleReader(await readSession()));
      const id = articleId(article);
      if (!reason || !userId || !id) throw new Error('Nothing to report');
      const answer = await reportArticle({ userId, articleId: id, description: text, reportAbuse: reason });
      choose(undefined);
      onSent(answer || 'Successful');
    });

  return { reason, text, failed, busy, ready: isComplete(reason, text), choose, write, send };
}
