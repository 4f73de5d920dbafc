import { useNavigation } from '@react-navigation/native';
import type { Post } from '@/core/records/posts';
import { auth_service, isKnownUser } from '@/core/session';

/**
 * Opens a post of a feed that everybody may read: a member sees all of it, a visitor what needs no account.
 * `projectTitle` names the project that it was written for.
 */
export function useOpenPost(projectTitle?: string) {
  const navigation = useNavigation();

  return async ({ slug = '' }: Post) => {
    // Read at each press: the session may have ended while the feed was open.
    const isMember = isKnownUser(await auth_service.getUserDetails());
    navigation.navigate(isMember ? 'FeedDetails' : 'FeedDetailsUnauth', { slug, projectTitle });
  };
}
