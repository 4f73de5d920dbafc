import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session/useSession';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Viewer } from '../../Viewer';
import { ForumList } from '../ForumList';
import { ForumPanel } from '../panel/ForumPanel';
import { NewForum } from './NewForum';
import { useForumList } from './useForumList';

/** The forums of a community, on one topic or on all. */
export function ForumDetails({ guest = false }) {
  const navigation = useNavigation();
  const { item, murmo = false } = useParams('GlobalForumDetails');
  const [topic, setTopic] = useState('all');
  const session = useSession();
  const { forums, mayCreate } = useForumList({ guest, session, murmo, community: item?.slug, topic });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Forum" goBack={navigation.goBack} />
      <View style={styles.body}>
        {mayCreate && <NewForum />}
        <ForumList
          // Each topic begins at its top.
          key={topic}
          load={forums}
          guest={guest}
          murmo={murmo}
          lastingSkeleton
          header={murmo ? <Viewer user={session?.user} /> : undefined}
        />
        <ForumPanel guest={guest} murmo={murmo} topic={topic} onTopic={setTopic} />
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
});
