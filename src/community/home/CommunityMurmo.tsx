import { useNavigation } from '@react-navigation/native';
import { useNotificationController } from '@/core/push/useNotificationController';
import { actingInstituteId } from '@/core/session';
import { communityReaderId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { loadNewsLists } from '@/news/loadNewsLists';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Viewer } from '../Viewer';
import { CategoryList } from './CategoryList';
import { useCategories } from './useCategories';

/** The communities of the own institute. */
export function CommunityMurmo() {
  const navigation = useNavigation();
  const session = useSession(loadNewsLists);
  const categories = useCategories(
    session && { instituteId: actingInstituteId(session), requestingUserId: communityReaderId(session) },
  );
  useNotificationController();

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Category" goBack={navigation.goBack} />
      <CategoryList
        categories={categories}
        onOpen={(item = { title: '' }) => navigation.navigate('CommunityFeeds', { item, murmo: true })}
        header={<Viewer user={session?.user} />}
      />
    </ScreenWithPadding>
  );
}
