import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserDetails } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { selectRemainingTime, selectStatus } from '@/core/store/accountDeletion';
import { deletionNotice } from '@/core/text/deletionNotice';
import { moderateScale } from '@/core/theme';
import { MessageModal } from '@/ui/MessageModal';
import { SmallButton } from '@/ui/SmallButton';
import { useBankProfile } from '../useBankProfile';

/** Leads to the form of new questions, for teachers who may write some and whose account stays. */
export function CreateButton({ user }: { user: UserDetails | null | undefined }) {
  const navigation = useNavigation();
  const { data } = useBankProfile(user);
  const mayAct = useAppSelector(selectStatus);
  const remainingTime = useAppSelector(selectRemainingTime);
  const [refusal, setRefusal] = useState('');

  if (!data?.mayCreate) return null;
  return (
    <View style={styles.place}>
      <SmallButton
        label="+ Create"
        onPress={() => (mayAct ? navigation.navigate('CreateQustionBank') : setRefusal(deletionNotice(remainingTime)))}
      />
      <MessageModal visible={refusal !== ''} message={refusal} onClose={() => setRefusal('')} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'flex-end', padding: moderateScale(12) },
});
