import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { projectInstituteId, viewerId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { CategoryList } from '../../home/CategoryList';
import { useCategories } from '../../home/useCategories';

/** The communities by their projects, for visitors, too. */
export function BandroCategory() {
  const navigation = useNavigation();
  const { murmo = false } = useParams('BandroCategory');
  const session = useSession();
  const categories = useCategories(
    session && { instituteId: projectInstituteId(session, murmo), requestingUserId: viewerId(session) },
    'projects',
  );

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Projects" goBack={navigation.goBack} />
      <CategoryList categories={categories} onOpen={(item) => navigation.navigate('BandroList', { item, murmo })} />
    </ScreenWithPadding>
  );
}
