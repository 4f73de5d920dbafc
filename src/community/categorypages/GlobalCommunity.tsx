import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { CategoryPanel } from './CategoryPanel';
import { GlobalFeeds } from './GlobalFeeds';

/** The page of one community. */
export function GlobalCommunity() {
  const { goBack } = useNavigation();
  const { item, murmo = false } = useParams('GlobalCommunity');
  const [topic, setTopic] = useState('all');

  return (
    <ScreenWithPadding>
      <ProfileHeader title={item?.name ?? ''} goBack={goBack} />
      <View style={styles.body}>
        {/* Another topic begins with the first tab, unfiltered. */}
        <GlobalFeeds key={topic} item={item} murmo={murmo} selectedCat={topic} />
        <CategoryPanel murmo={murmo} topic={topic} onTopic={setTopic} />
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
});
