import { useNavigation } from '@react-navigation/native';
import { useNotificationController } from '@/core/push/useNotificationController';
import type { CommunityInfo } from '@/core/records/posts';
import { newsReader, readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { loadNewsLists } from '@/news/loadNewsLists';
import { Popup } from '@/ui/Popup';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { DigitalSafetyModal } from './acceptance/DigitalSafetyModal';
import { PrivacyPolicyModal } from './acceptance/PrivacyPolicyModal';
import { useAcceptance } from './acceptance/useAcceptance';
import { CategoryList } from './CategoryList';
import { HomeBanner } from './HomeBanner';
import { useCategories } from './useCategories';
import { useInvitation } from './useInvitation';
import { useUpdateCheck } from './useUpdateCheck';

/** The Community tab's first screen, on which the app opens: it also prepares the News tab. */
export function CommunityHome() {
  const navigation = useNavigation();
  const session = useSession(loadNewsLists);
  const reader = session && newsReader(session);
  const categories = useCategories(session && { instituteId: null, requestingUserId: readerId(reader ?? null) });
  const invited = useInvitation(reader);
  const acceptance = useAcceptance();
  const update = useUpdateCheck(acceptance.check);
  useNotificationController();

  const open = (item?: CommunityInfo) =>
    item
      ? navigation.navigate('GlobalCommunity', { item, murmo: false })
      : navigation.navigate('CommunityFeeds', { item: { title: '' }, murmo: false });

  return (
    <ScreenWithPadding>
      <CategoryList
        categories={categories}
        onOpen={open}
        header={<HomeBanner onRequestCallback={invited ? () => navigation.navigate('RequestCallback') : undefined} />}
      />
      <Popup {...update} />
      <PrivacyPolicyModal {...acceptance.policy} />
      <DigitalSafetyModal {...acceptance.advisory} />
    </ScreenWithPadding>
  );
}
