/*
 * Joins a community's feed with its drawer. The topic lives here because the drawer sets it and
 * the feed reads it, and the session, the identities and the right to post are looked up once for
 * both the feed and the pending posts.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { actingUserId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { LeftPanel } from '../drawer/LeftPanel';
import { PostActionDialogs } from '../posts/actions/PostActionDialogs';
import { usePostActions } from '../posts/actions/usePostActions';
import { useIdentities } from '../posts/identities/useIdentities';
import { usePostEligibility } from '../posts/usePostEligibility';
import { Feeds } from './Feeds';

/** The posts of a community, with the drawer beside them. */
export function CommunityFeeds() {
  const navigation = useNavigation();
  // Without `murmo` in the params the feed is not that of the institute's own community.
  const { item, murmo = false } = useParams('CommunityFeeds');
  const [topic, setTopic] = useState('all');
  const session = useSession();
  const identities = useIdentities(session);
  const { mayPost } = usePostEligibility(session && actingUserId(session));
  // These actions serve the drawer's pending posts; the feed makes its own. Their dialogs are
  // drawn at the screen's level because the drawer closes before an action starts.
  const pending = usePostActions({ identities, mayPost, place: 'pending' });

  // With the topic as its key, `Feeds` is mounted afresh when the topic changes, so the filter
  // chosen under the former topic is dropped.
  return (
    <ScreenWithPadding>
      <ProfileHeader title={item?.title ?? ''} goBack={navigation.goBack} />
      <View style={styles.body}>
        <Feeds
          key={topic}
          item={item}
          murmo={murmo}
          selectedCat={topic}
          session={session}
          identities={identities}
          mayPost={mayPost}
        />
        <LeftPanel murmo={murmo} topic={topic} onTopic={setTopic} pendingActions={pending.actions} />
      </View>
      <PostActionDialogs {...pending.dialogs} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
});
