import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { configuredClassesOwnerId, configuredInstituteId } from '@/core/session/newsletterIds';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SmallButton } from '@/ui/SmallButton';
import { Waiting } from '@/ui/Waiting';
import { ConfigList } from './ConfigList';
import { Editors } from './Editors';
import { useConfigs } from './useConfigs';
import { useEditors } from './useEditors';
import { useOffers } from './useOffers';

/** Where a school sets up its newsletters. */
export function AssemblyList() {
  const navigation = useNavigation();
  const session = useSession();
  const instituteId = session && (configuredInstituteId(session) ?? '');
  const list = useConfigs(instituteId);
  const offers = useOffers(instituteId, session && configuredClassesOwnerId(session));
  const editors = useEditors(session?.user?.profileCompleted === true);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Newsletter" goBack={() => navigation.navigate('Profile', undefined, { pop: true })} />
      {list.configs || list.failed ? (
        <>
          <View style={styles.buttons}>
            <SmallButton label="+ Newsletter" onPress={() => editors.show('new')} />
            <SmallButton label="Personalize Layout" onPress={() => editors.show('layout')} />
          </View>
          <ConfigList
            {...list}
            onEdit={editors.edit}
            onToggle={async (id, on) => {
              await list.start(id, on);
              offers.reload();
            }}
          />
        </>
      ) : (
        <Waiting />
      )}
      <Editors editors={editors} offers={offers} reload={list.reload} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, justifyContent: 'flex-end', padding: moderateScale(14), paddingBottom: 10 },
});
