import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { GuestPostPage } from './GuestPostPage';

/** One post for a visitor. */
export function FeedsDetailsUnauth() {
  const { goBack } = useNavigation();
  const { slug = '' } = useParams('FeedDetailsUnauth');

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Feeds" goBack={goBack} />
      <GuestPostPage key={slug} slug={slug} />
    </ScreenWithPadding>
  );
}
