import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useNotificationController } from '@/core/push/useNotificationController';
import { actingInstituteId, type UserDetails } from '@/core/session';
import { communityReaderId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { loadNewsLists } from '@/news/loadNewsLists';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { ViewedAs } from '@/ui/ViewedAs';
import { CategoryList } from './CategoryList';
import { useCategories } from './useCategories';

/** In which role, and at which institute, somebody is here. The institute itself has no role. */
function viewerOf({ type, adminId, id, name, instituteName }: UserDetails) {
  if (type !== 'INSTITUTE') return { role: type, name: instituteName };
  return { role: adminId && id ? 'Admin' : undefined, name };
}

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
        onOpen={(item) => navigation.navigate('CommunityFeeds', { item, murmo: true })}
        header={<View style={styles.viewer}>{session?.user && <ViewedAs {...viewerOf(session.user)} />}</View>}
      />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  viewer: { paddingHorizontal: moderateScale(12), paddingTop: moderateScale(12) },
});
