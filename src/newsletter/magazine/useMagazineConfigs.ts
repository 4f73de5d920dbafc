import type { LoadedPages } from '@/core/api/pages';
import { queryClient } from '@/core/api/queryClient';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { actingInstituteId } from '@/core/session';
import type { Session } from '@/core/session/readers';
import { getSchoolMagzineList, updateMagzineStatus } from './api';
import type { MagazineConfig } from './records';

/** Who puts together the own school's magazines, and whether they may. */
export function useMagazineConfigs(session: Session | undefined) {
  const instituteId = session && actingInstituteId(session);
  const key = ['magazine configurations', instituteId];
  const list = usePagedLoad(
    key,
    (page) => getSchoolMagzineList(instituteId, page),
    ({ id }) => id,
    { enabled: session !== undefined },
  );

  return {
    list,
    async activate(id: string, active: boolean) {
      const status = active ? 'ACTIVE' : 'INACTIVE';
      await updateMagzineStatus({ id, status });
      queryClient.setQueryData<LoadedPages<MagazineConfig>>(
        key,
        (pages) =>
          pages && {
            ...pages,
            items: pages.items.map((config) =>
              config.id === id ? { ...config, magazineConfigStatus: status } : config,
            ),
          },
      );
    },
  };
}
