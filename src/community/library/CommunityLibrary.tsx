/*
 * Lists the communities that have something in the library and opens the chosen one, handing the
 * whole item on as the route's parameter. Being a guest changes only the route that is opened.
 */
import { useNavigation } from '@react-navigation/native';
import { readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { CategoryList } from '../home/CategoryList';
import { useCategories } from '../home/useCategories';

/** The way into the community library. */
export function CommunityLibrary({ guest = false }) {
  const navigation = useNavigation();
  const session = useSession();
  // While the session is undefined, so is the reader, and `useCategories` holds the request back.
  // Once the session is there a reader object exists even if nobody is signed in, so visitors get
  // the list too.
  const categories = useCategories(
    session && { instituteId: undefined, requestingUserId: readerId(session.user) },
    'library',
  );

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Community Library" goBack={navigation.goBack} />
      <CategoryList
        categories={categories}
        countsMembers={false}
        onOpen={(item) => navigation.navigate(guest ? 'CommunityDetailsUnauth' : 'CommunityDetails', { item })}
      />
    </ScreenWithPadding>
  );
}
