import type { ReportedEntity } from '@/core/records/reports';

const outcomes = { ACTION_TAKEN_AND_DELETED: 'Removed', ACTION_TAKEN_AND_DECLINED: 'Invalid' };

/** What became of the reports, and by whom; a dash while that is open or not known. */
export function outcomeOf({ status, actionTakenByUserName }: ReportedEntity) {
  if (!status || status === 'INITIATED') return { action: '-', actor: '-' };
  return { action: outcomes[status], actor: actionTakenByUserName || '-' };
}

/** The last part of the address of its page. */
export const slugOf = ({ description = '' }: ReportedEntity) => description.split('/').at(-1) ?? '';
