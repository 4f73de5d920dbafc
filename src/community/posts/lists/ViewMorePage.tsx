import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { actingUserId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { colors } from '@/core/theme';
import { ChipTabs } from '@/ui/ChipTabs';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { PostActionDialogs } from '../actions/PostActionDialogs';
import { usePostActions } from '../actions/usePostActions';
import { useIdentities } from '../identities/useIdentities';
import { usePostEligibility } from '../usePostEligibility';
import { MyContributionsSkeleton } from './MyContributionsSkeleton';
import { NoPosts } from './NoPosts';
import { PendingPostMenu } from './PendingPostMenu';
import { PostRow } from './PostRow';
import { titlesFor, usePostList } from './usePostList';

/** The whole lists of posts of which the community's drawer shows the beginning. */
export function ViewMorePage() {
  const navigation = useNavigation();
  const { title: firstTitle = 'My Contributions', murmo = false } = useParams('ViewMore');
  const [title, setTitle] = useState(firstTitle);
  const session = useSession();
  const { data: posts, loading, failed, reload } = usePostList(title, session, murmo);
  const { mayPost } = usePostEligibility(session && actingUserId(session));
  const { actions, dialogs } = usePostActions({
    identities: useIdentities(session),
    mayPost,
    place: 'pending',
    onEdited: reload,
    onGone: reload,
  });

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={navigation.goBack} />
      <ChipTabs tabs={titlesFor(session)} selected={title} disabled={loading} onSelect={setTitle} />
      <View style={styles.body}>
        {posts?.length ? (
          <LongList
            data={posts}
            keyExtractor={({ id }) => id}
            renderItem={({ item: post }) => (
              <PostRow
                post={post}
                onPress={() => post.slug && navigation.navigate('FeedDetails', { slug: post.slug, murmo })}
                menu={title === 'My Pending Posts' && <PendingPostMenu post={post} actions={actions} />}
              />
            )}
            contentContainerStyle={styles.list}
          />
        ) : loading || !session ? (
          <MyContributionsSkeleton />
        ) : failed ? (
          <Notice text="The posts could not be loaded." onRetry={reload} />
        ) : (
          <NoPosts />
        )}
      </View>
      <PostActionDialogs {...dialogs} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
  list: { paddingHorizontal: 16, paddingVertical: 8 },
});
