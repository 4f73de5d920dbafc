import { useAppeared } from '@/assessment/results/appeared/useAppeared';
import type { AccountRoutes } from '@/core/navigation/routes';
import { getQnaAppearedList } from '../api';

/** Who answered the questions of an issue, for both screens that show them. */
export const useAttempts = ({
  assemblyNewsId,
  instituteId,
  studentClasses,
}: Partial<AccountRoutes['NewsletterAppeared']>) =>
  useAppeared({
    event: assemblyNewsId && instituteId ? { assemblyNewsId, instituteId } : undefined,
    classes: studentClasses,
    load: getQnaAppearedList,
  });
