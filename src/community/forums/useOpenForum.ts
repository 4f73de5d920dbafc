import { useNavigation } from '@react-navigation/native';
import type { Forum } from '@/core/records/forums';

/** How a forum is opened from a list or panel of them. */
export function useOpenForum({ guest = false, murmo = false }) {
  const navigation = useNavigation();
  return (item: Forum) =>
    guest ? navigation.navigate('UnauthForumView', { item }) : navigation.navigate('ForumView', { item, murmo });
}
