import { useNavigation } from '@react-navigation/native';
import { auth_service, isKnownUser } from '@/core/session';
import type { Post } from '@/core/store/posts';

/** Opens a post of a feed that everybody may read: a member sees all of it, a visitor what needs no account. */
export function useOpenPost() {
  const navigation = useNavigation();

  return async ({ slug = '' }: Post) => {
    // Read at each press: the session may have ended while the feed was open.
    if (!isKnownUser(await auth_service.getUserDetails())) {
      navigation.navigate('FeedDetailsUnauth', { slug });
    } else if (navigation.getState()?.routeNames.includes('FeedDetails')) {
      navigation.navigate('FeedDetails', { slug });
    } else {
      const post = { screen: 'FeedDetails', initial: false, params: { slug } } as const;
      navigation.navigate('HomeBase', { screen: 'HomeNavigation', params: post });
    }
  };
}
