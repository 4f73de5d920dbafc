import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session/useSession';
import { ForumSkeleton } from '@/ui/ForumSkeleton';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { CardList } from '../../cards/CardList';
import { ForumCard } from '../../cards/ForumCard';
import { Viewer } from '../../Viewer';
import { ForumPanel } from '../panel/ForumPanel';
import { useOpenForum } from '../useOpenForum';
import { NewForum } from './NewForum';
import { useForumList } from './useForumList';

/** The forums of a community, on one topic or on all. */
export function ForumDetails({ guest = false }) {
  const navigation = useNavigation();
  const { item, murmo = false } = useParams('GlobalForumDetails');
  const [topic, setTopic] = useState('all');
  const session = useSession();
  const { forums, mayCreate } = useForumList({ guest, session, murmo, community: item?.slug, topic });
  const openForum = useOpenForum({ guest, murmo });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Forum" goBack={navigation.goBack} />
      <View style={styles.body}>
        {mayCreate && <NewForum />}
        <CardList
          // Each topic begins at its top.
          key={topic}
          load={forums}
          renderItem={(forum) => <ForumCard forum={forum} onPress={() => openForum(forum)} />}
          failure="The forums could not be loaded."
          skeleton={<ForumSkeleton />}
          lastingSkeleton
          header={murmo ? <Viewer user={session?.user} /> : undefined}
        />
        <View style={styles.panel}>
          <ForumPanel guest={guest} murmo={murmo} topic={topic} onTopic={setTopic} />
        </View>
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  // Its tab lies over the margin of the list.
  panel: { left: 0, position: 'absolute', top: 0 },
});
