import { readPlainList } from '@/core/api/contents';

/** A post or forum that somebody has reported. What an account may do is told for the account that asked. */
export type ReportedEntity = {
  entityId: string;
  entityType?: 'POST' | 'FORUM';
  /** The address of its page; ends in its slug. */
  description?: string;
  /** "DECLINED" are the reports: the post or forum stays. */
  status?: 'INITIATED' | 'ACTION_TAKEN_AND_DELETED' | 'ACTION_TAKEN_AND_DECLINED';
  /** It may still be removed, or its reports ignored. */
  actionAllowed?: boolean;
  actionTakenByUserName?: string;
  reportCount: number;
};

export const readReportedEntities = (contents: unknown) =>
  readPlainList<ReportedEntity>(contents, ({ entityId }) => entityId);
