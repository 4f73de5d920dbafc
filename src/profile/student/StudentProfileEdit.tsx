import { useNavigation } from '@react-navigation/native';
import { getStudentDataByCustomUrl } from '@/core/session/profiles';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { Balances } from '../Balances';
import { ProfilePage } from '../ProfilePage';
import type { CandidateProfile } from '../records';
import { useOwnProfile } from '../useOwnProfile';
import { WhoseProfile } from '../WhoseProfile';
import { StudentProfileFrom } from './StudentProfileFrom';

export function StudentProfileEdit() {
  const navigation = useNavigation();
  const { user, profile, loading, failed, reload } = useOwnProfile<CandidateProfile>(({ customUrl }) =>
    getStudentDataByCustomUrl(customUrl),
  );

  return (
    <ProfilePage title="Profile" onBack={navigation.goBack} busy={loading} onRetry={failed ? reload : undefined}>
      <WhoseProfile type={profile?.type} instituteName={profile?.instituteName} photo={profile?.attachment} />
      <Balances wallet={profile?.wallet} email={user?.email} />
      <StudentProfileFrom profile={profile} />
      <PromotionScreen screenName="PROFILE_PAGE" userId={user?.userId} />
    </ProfilePage>
  );
}
