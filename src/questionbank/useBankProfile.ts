import { useLoad } from '@/core/api/useLoad';
import type { UserDetails } from '@/core/session';
import { getBankProfile } from './api';

/** What the profile of a school or a teacher says for the question bank. */
export const useBankProfile = (user: UserDetails | null | undefined) =>
  useLoad(['question bank profile', user?.type, user?.customUrl], () => getBankProfile(user ?? {}), {
    enabled: Boolean(user),
  });
