import type { CustomUrlProfile } from '@/core/records/profiles';
import { auth_service, quizUserId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { store, useAppSelector } from '@/core/store';
import { getUniqueId } from '@/device/deviceInfo';

type OnVisit = Parameters<typeof useSession>[0];

/** Who takes the daily quiz; `session` is missing until it is known. `userId` is empty for a visitor. */
export function useQuizPlayer(onVisit?: OnVisit) {
  const session = useSession(onVisit);
  const storedProfile = useAppSelector((state) => state.userCustomUrlData.data);
  // A student's sign-in stores none.
  const profile: CustomUrlProfile | null = storedProfile ?? session?.user ?? null;
  return { session, profile, userId: quizUserId(profile) ?? '' };
}

/** The same, where the service needs an id also of a visitor. */
export async function readQuizUserId() {
  const profile = store.getState().userCustomUrlData.data ?? (await auth_service.getUserDetails());
  return quizUserId(profile) || (await getUniqueId());
}
