import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { type ReportReason, statusEnum } from '@/core/constants';
import { useTask } from '@/ui/useTask';
import { type ReportRequest, reportCommunityPost } from '../api';

export type ReportAnswer = { message: string };

export type ReportOptions = {
  entity: Pick<ReportRequest, 'entityId' | 'entityType'>;
  /** The account that reports. */
  reporterId: string | undefined;
  /** The backend has taken the report, or has one already. */
  onAnswered: (answer: ReportAnswer) => void;
};

const TAKEN = 'Your request has been taken and appropriate action will be taken as per our report abuse policy.';

/** What somebody has against a post or forum; it stays until the backend has it. */
export function useReport({ entity, reporterId, onAnswered }: ReportOptions) {
  const [reason, setReason] = useState<ReportReason>();
  const [details, setDetails] = useState('');
  const [failure, setFailure] = useState('');
  const { busy, run } = useTask(setFailure, { failed: 'Your report has not been sent.' });
  const description = details.trim();

  const choose = (chosen: ReportReason | undefined) => {
    setReason(chosen);
    setDetails('');
    setFailure('');
  };

  async function send(chosen: ReportReason): Promise<ReportAnswer> {
    if (!reporterId) throw new Refusal('Your account could not be found in the community. Please try again later.');
    const reply = await reportCommunityPost({ ...entity, reporterId, reason: chosen, description });
    if (reply?.status === statusEnum.CREATE) return { message: TAKEN };
    if (reply?.status !== '409 CONFLICT') throw new Refusal('The report could not be sent. Please try again.');
    return { message: reply.message ?? 'You have reported this already.' };
  }

  return {
    reason,
    choose,
    details,
    setDetails,
    failure,
    busy,
    ready: reason !== undefined && (reason !== 'OTHERS' || description !== ''),
    submit() {
      if (!reason) return;
      setFailure('');
      run(
        () => send(reason),
        (answer) => {
          choose(undefined);
          onAnswered(answer);
        },
      );
    },
  };
}
