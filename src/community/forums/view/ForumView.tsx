import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { PostGone } from '../../posts/details/PostGone';
import { ForumPage } from './ForumPage';

/** One forum with all that was said about it. `guest`: for somebody who has not signed in. */
export function ForumView({ guest = false }) {
  const { goBack } = useNavigation();
  const { item, murmo } = useParams('ForumView');

  return (
    <ScreenWithPadding>
      <ProfileHeader title="" goBack={goBack} />
      {item?.slug ? (
        // The side panel opens other forums on this same screen: nothing of this one is for them.
        <ForumPage key={item.slug} item={item} murmo={murmo} guest={guest} />
      ) : (
        <PostGone what="forum" forVisitors={guest} />
      )}
    </ScreenWithPadding>
  );
}
