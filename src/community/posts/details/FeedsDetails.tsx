import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { PostGone } from './PostGone';
import { PostPage } from './PostPage';

/** One post with all that was said about it. */
export function FeedsDetails() {
  const { goBack } = useNavigation();
  const { slug } = useParams('FeedDetails');

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Feeds" goBack={goBack} />
      {/* The same screen may be sent on to another post: what was written is not for that one. */}
      {slug ? <PostPage key={slug} slug={slug} /> : <PostGone />}
    </ScreenWithPadding>
  );
}
