import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { useSession } from '@/core/session/useSession';
import { colors } from '@/core/theme';
import { FormScroll } from '@/ui/form/FormScroll';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { getUserTaxinformationData } from './api';
import { NoTaxYet } from './NoTaxYet';
import { TaxEditor } from './TaxEditor';

/** With what a school is taxed, as the registry confirms it. */
export function Tax() {
  const navigation = useNavigation();
  const session = useSession();
  const userId = session?.user?.id ?? '';
  const { data, loading, failed, reload } = useLoad(
    ['tax information', userId],
    () => getUserTaxinformationData(userId),
    {
      enabled: userId !== '',
    },
  );
  const [started, setStarted] = useState(false);
  const isKnown = data !== undefined;

  return (
    <ScreenWithPadding>
      <ProfileHeader
        title="Tax Information"
        goBack={navigation.goBack}
        menu
        onDashBtnPress={() => navigation.navigate('Account', { screen: 'Profile', pop: true })}
      />
      <View style={styles.page}>
        <FormScroll style={styles.content}>
          {!isKnown && loading && <Waiting centred />}
          {failed && <Notice text="The tax information could not be loaded." onRetry={reload} />}
          {data === null && !started && <NoTaxYet onStart={() => setStarted(true)} />}
          {(data || (isKnown && started)) && <TaxEditor key={userId} userId={userId} record={data} reload={reload} />}
        </FormScroll>
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.primaryWhite, flex: 1 },
  content: { flexGrow: 1, gap: 16, padding: 20, paddingBottom: 40 },
});
