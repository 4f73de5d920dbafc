import { queryClient } from '@/core/api/queryClient';
import { useLoad } from '@/core/api/useLoad';
import { getAssemblyListById, updateNewsLetterConfig } from './api';
import type { NewsletterConfig } from './records';

/** The newsletters that a school has set up; nothing until the school is known, and none without one. */
export function useConfigs(instituteId: string | undefined) {
  const key = ['newsletter configurations', instituteId];
  const { data, failed, reload } = useLoad(key, () => getAssemblyListById(instituteId), {
    enabled: Boolean(instituteId),
  });

  return {
    configs: instituteId === '' ? [] : data,
    failed,
    reload,
    async start(id: string, startNewsLetter: boolean) {
      await updateNewsLetterConfig(id, startNewsLetter);
      queryClient.setQueryData<NewsletterConfig[]>(key, (configs) =>
        configs?.map((config) => (config.id === id ? { ...config, startNewsLetter } : config)),
      );
    },
  };
}
