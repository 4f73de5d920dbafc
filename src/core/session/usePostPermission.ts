import { useLoad } from '@/core/api/useLoad';
import { type Contact, getCommunityPostPermission, type PostPermission } from './posting';

/** In which roles a contact may post; nothing until somebody is known. */
export const usePostPermission = (contact: Contact | undefined) =>
  useLoad(
    ['post permission', contact],
    async (): Promise<PostPermission> => (contact ? getCommunityPostPermission(contact) : {}),
    { enabled: contact !== undefined },
  );
