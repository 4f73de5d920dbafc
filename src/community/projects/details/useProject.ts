import { nullIfGone } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import type { Project } from '@/core/records/projects';
import { getBandroDetail } from '../api';

/** A project with its participants, as `requestingUserId` finds it; null when it is gone. */
export function useProject({ slug = '' }: Project, requestingUserId: string | undefined) {
  const request = { slug, postRequestingUserId: requestingUserId };
  return useLoad(['project', request], () => getBandroDetail(request).catch(nullIfGone));
}
