import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SmallButton } from '@/ui/SmallButton';
import { Waiting } from '@/ui/Waiting';
import { AddMagzineModal } from './AddMagzineModal';
import { MagazineConfigCard } from './MagazineConfigCard';
import { useMagazineConfigs } from './useMagazineConfigs';

/** Where a school decides who puts together the magazine of which classes. */
export function SchoolMagzineConfig() {
  const navigation = useNavigation();
  const session = useSession();
  const { list, activate } = useMagazineConfigs(session);
  const [adding, setAdding] = useState(false);
  const openWebPage = (title: string) => navigation.navigate('OpenFromWeb', { title });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="School Magazine Config" goBack={navigation.goBack} />
      <View style={styles.buttons}>
        {list.items && <SmallButton label="Set Up" onPress={() => setAdding(true)} />}
        <SmallButton label="+ Add" onPress={() => openWebPage('School Magazine')} />
      </View>
      <LongList
        data={list.items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <MagazineConfigCard
            // A list draws one card after the other in the same place.
            key={item.id}
            config={item}
            onOpen={() => openWebPage(item.userName ?? '')}
            onActivate={(active) => activate(item.id, active)}
          />
        )}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.5}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={
          <ListEnd
            list={list}
            what="configurations"
            waiting={<Waiting />}
            empty={<Notice text="There are no records to display" />}
          />
        }
        contentContainerStyle={styles.list}
      />
      {adding && session && list.items && (
        <AddMagzineModal session={session} configs={list.items} reload={list.reload} onClose={() => setAdding(false)} />
      )}
    </ScreenWithPadding>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, justifyContent: 'flex-end', padding: moderateScale(12), paddingBottom: 0 },
  list: { padding: moderateScale(12) },
  gap: { height: moderateScale(12) },
});
