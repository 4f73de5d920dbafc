import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { InfoMenu } from '@/public/infoMenu/InfoMenu';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { MenuRow } from '@/ui/menu/MenuRow';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { AccountHeader } from './AccountHeader';
import { AccountMenu } from './AccountMenu';
import { DeleteAccountRow } from './deletion/DeleteAccountRow';
import { DeletionBanner } from './deletion/DeletionBanner';
import { DeletionDialogs } from './deletion/DeletionDialogs';
import { useAccountDeletion } from './deletion/useAccountDeletion';
import { checkRole } from './endedRole';
import { SwitchControl } from './switch/SwitchControl';
import { SwitchSheet } from './switch/SwitchSheet';
import { useSwitching } from './switch/useSwitching';
import { useActingProfile } from './useActingProfile';

type AccountProps = { onSignOut: () => void };

/** Everything that whoever acts can do with the account. */
export function Account({ onSignOut }: AccountProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { busy, goBack, openSheet, sheet, question } = useSwitching();
  const { session, profile } = useActingProfile();
  const deletion = useAccountDeletion(session);
  const [leaving, setLeaving] = useState(false);
  const user = session?.user;

  return (
    <ScreenWithPadding>
      <AccountHeader goBack={() => navigation.navigate('HomeNavigation', { screen: 'Home' })}>
        {user && !busy && <SwitchControl user={user} profile={profile} onSwitch={openSheet} onGoBack={goBack} />}
      </AccountHeader>
      {busy && (
        <View style={styles.waiting}>
          <Waiting />
        </View>
      )}
      {session && !busy && (
        <ScrollView style={styles.body} contentContainerStyle={styles.content}>
          {deletion.countdown && (
            <DeletionBanner
              countdown={deletion.countdown}
              onTimeEnd={onSignOut}
              onCancelRequest={deletion.askToCancel}
              busy={deletion.busy}
            />
          )}
          <AccountMenu session={session} onItemTap={checkRole} />
          <MenuRow icon="Saved-Item_Stroke" label={t('saveitem')} onPress={() => navigation.navigate('SavedItem')} />
          <InfoMenu />
          {user?.type === 'INDIVIDUAL' && (
            <DeleteAccountRow disabled={deletion.countdown !== undefined} onPress={deletion.openForm} />
          )}
          <View style={styles.end}>
            <MenuRow label={t('signout')} onPress={() => setLeaving(true)} />
          </View>
        </ScrollView>
      )}
      <SwitchSheet profile={profile} {...sheet} />
      <ConfirmationModal
        visible={question.candidate !== undefined}
        message={`Are you sure you want to make this institute ${question.candidate?.instituteName} as primary?`}
        noText="No"
        onCancel={question.onNo}
        yesText="Yes"
        onConfirm={question.onYes}
      />
      <ConfirmationModal
        visible={leaving}
        message="Are you sure you want to logout?"
        noText="Yes"
        onCancel={onSignOut}
        yesText="No"
        onConfirm={() => setLeaving(false)}
        onDismiss={() => setLeaving(false)}
      />
      <DeletionDialogs {...deletion} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  content: { paddingBottom: 30, paddingHorizontal: moderateScale(20) },
  waiting: { backgroundColor: colors.primaryWhite, flex: 1, justifyContent: 'center' },
  end: { borderTopColor: colors.lavenderGray, borderTopWidth: 1, marginTop: 20 },
});
