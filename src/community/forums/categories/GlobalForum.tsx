import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import type { CommunityInfo } from '@/core/records/posts';
import { forumInstituteId, viewerId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { CategoryList } from '../../home/CategoryList';
import { useCategories } from '../../home/useCategories';
import { Viewer } from '../../Viewer';

const visitor = { instituteId: undefined, requestingUserId: undefined };

/** The communities by their forums; for members also those of the own institute. */
export function GlobalForum({ guest = false }) {
  const navigation = useNavigation();
  const { murmo } = useParams('GlobalForum');
  const session = useSession();
  const member = session && {
    instituteId: forumInstituteId(session, murmo === true),
    requestingUserId: viewerId(session),
  };
  const categories = useCategories(session && (guest ? visitor : member), 'forums');

  const open = (item?: CommunityInfo) =>
    guest
      ? navigation.navigate('UnauthForumDetails', { item })
      : navigation.navigate('GlobalForumDetails', { item, murmo });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Forum" goBack={navigation.goBack} />
      <CategoryList categories={categories} onOpen={open} header={murmo && <Viewer user={session?.user} />} />
    </ScreenWithPadding>
  );
}
