import { useNavigation } from '@react-navigation/native';
import { readerId } from '@/core/session';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { ViewedAs } from '@/ui/ViewedAs';
import { ProfilePage } from '../ProfilePage';
import { InstitudeEditor } from './InstitudeEditor';
import { viewedAs } from './rules';
import { useInstitudeProfile } from './useInstitudeProfile';

/** The school's own profile, also for an administrator who acts for it. */
export function InstitudeProfileEdit() {
  const navigation = useNavigation();
  const { user, profile, switched, loading, failed, reload } = useInstitudeProfile();
  const leave = () => navigation.navigate('Profile', undefined, { pop: true });

  return (
    <ProfilePage title="Profile" onBack={leave} busy={loading && !profile} onRetry={failed ? reload : undefined}>
      {user && switched && <ViewedAs {...viewedAs(user)} />}
      {user?.id && profile && (
        // Another school starts anew.
        <InstitudeEditor
          key={user.id}
          id={user.id}
          profile={profile}
          switched={switched}
          reload={reload}
          onLeave={leave}
        />
      )}
      <PromotionScreen screenName="PROFILE_PAGE" userId={readerId(user)} />
    </ProfilePage>
  );
}
