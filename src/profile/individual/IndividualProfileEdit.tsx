import { useNavigation } from '@react-navigation/native';
import { ProfilePhoto } from '@/ui/files/ProfilePhoto';
import { MessageModal } from '@/ui/MessageModal';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { Balances } from '../Balances';
import { ProfilePage } from '../ProfilePage';
import { AgeConfirmModal } from './AgeConfirmModal';
import { IndividualProfileFrom } from './IndividualProfileFrom';
import { useIndividualProfile } from './useIndividualProfile';

export function IndividualProfileEdit() {
  const navigation = useNavigation();
  const editor = useIndividualProfile();
  const { user, profile, message } = editor;
  const openAccount = () => navigation.navigate('Profile', undefined, { pop: true });

  const closeMessage = () => {
    editor.closeMessage();
    if (message?.type === 'success') openAccount();
  };

  return (
    <ProfilePage title="Profile" onBack={openAccount} busy={editor.busy} onRetry={editor.onRetry}>
      {profile && (
        <>
          <ProfilePhoto controller={editor.photo} />
          <Balances wallet={profile.wallet} email={user?.email} />
          <IndividualProfileFrom editor={editor} />
        </>
      )}
      <AgeConfirmModal {...editor.ageForSave} />
      <AgeConfirmModal {...editor.ageForContact} />
      <MessageModal visible={message !== undefined} message={message?.text ?? ''} onClose={closeMessage} />
      <PromotionScreen screenName="PROFILE_PAGE" userId={profile?.userId} />
    </ProfilePage>
  );
}
