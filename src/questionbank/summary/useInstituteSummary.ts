import { useState } from 'react';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { getInsQuestionSummary } from './api';
import { groupKey } from './groups';
import { useBankFilter } from './useBankFilter';
import { useSchoolChoices } from './useSchoolChoices';

/** What a school has in its question bank. */
export function useInstituteSummary(instituteId: string | undefined) {
  const filter = useBankFilter();
  const { className, subject } = filter;
  const choices = useSchoolChoices(instituteId, className);
  const [fileCount, setFileCount] = useState(0);

  const list = usePagedLoad(
    ['question bank summary', instituteId, className, subject],
    async (page) => {
      const { fileCount: count, ...rows } = await getInsQuestionSummary({ instituteId, className, subject, page });
      setFileCount(count);
      return rows;
    },
    groupKey,
    { enabled: instituteId !== undefined },
  );
  return { filter, choices, list, hasFiles: fileCount > 0 };
}
