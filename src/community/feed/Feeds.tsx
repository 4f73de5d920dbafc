/*
 * Shows a community's posts in a long list with a header above and an end piece below. The topic
 * comes from outside while the filter is held here, and both go into `useFeed`, which supplies the
 * posts, the further pages and the reload. Publishing a post and choosing the same filter again
 * both go through `refresh`. The actions of the posts' menus and the dialogs they open come from
 * one `usePostActions`, so the list shares a single set of dialogs.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CommunityInfo, Post, PostAsIdentity } from '@/core/records/posts';
import type { Session } from '@/core/session';
import { moderateScale } from '@/core/theme';
import { FeedSkeleton } from '@/ui/FeedSkeleton';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { NothingYet } from '../cards/NothingYet';
import { PostActionDialogs } from '../posts/actions/PostActionDialogs';
import { usePostActions } from '../posts/actions/usePostActions';
import { SignInNotice } from '../SignInNotice';
import { FeedHeader } from './FeedHeader';
import { FeedPost } from './FeedPost';
import { FilterMenu } from './FilterMenu';
import type { FeedFilter } from './filters';
import { tellFailedRefresh } from './tellFailedRefresh';
import { useFeed } from './useFeed';

type FeedsProps = {
  /** The community; all of them without a slug. */
  item: CommunityInfo | undefined;
  murmo: boolean;
  /** The topic. */
  selectedCat: string;
  session: Session | undefined;
  /**
   * Undefined until known; the rows are drawn all the same and receive it as it is.
   */
  identities: PostAsIdentity[] | undefined;
  mayPost: () => Promise<boolean>;
};

/** The posts of a community, newest first. */
export function Feeds({ item, murmo, selectedCat, session, identities, mayPost }: FeedsProps) {
  const [filter, setFilter] = useState<FeedFilter>();
  const feed = useFeed({ session, identities, community: item?.slug, murmo, topic: selectedCat, filter });
  const { actions, dialogs } = usePostActions({ identities, mayPost, place: 'feed' });
  // Taken out of `feed` so that `renderPost` depends on the reader alone and not on an object that
  // may differ after each load.
  const { readerId, reload } = feed;

  // Hands the running reload to `tellFailedRefresh`, so a refresh that fails can be reported while
  // the list stays.
  const refresh = () => tellFailedRefresh(reload());

  // `FeedPost` is memoised, which helps only while its props stay the same. A value used here must
  // be among the dependencies, or the rows would go on with an old one.
  const renderPost = useCallback(
    ({ item: post }: { item: Post }) => (
      <FeedPost
        post={post}
        readerId={readerId}
        identities={identities}
        murmo={murmo}
        mayPost={mayPost}
        actions={actions}
      />
    ),
    [readerId, identities, murmo, mayPost, actions],
  );

  // A post's row type is its attachment type, or its post type where it has no attachment. For an
  // empty feed the notice to sign in appears only when `signedIn` is false; a session that is
  // still undefined does not count as signed out.
  return (
    <>
      <LongList
        data={feed.items}
        keyExtractor={({ id }) => id}
        getItemType={({ attachmentType, postType }) => attachmentType ?? postType}
        renderItem={renderPost}
        onEndReached={feed.loadMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={styles.content}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <FeedHeader session={session} murmo={murmo} topic={selectedCat} community={item?.title} onPosted={refresh}>
            <FilterMenu
              atOnce
              filter={filter}
              onFilter={(next) => {
                // `filter` below is still the value of this render, so the new choice is compared
                // with the former one. They are compared as JSON because equal choices can be
                // separate objects; two undefined filters also match, so choosing all twice
                // refreshes. A different filter needs no refresh, as it reaches `useFeed` through
                // the state.
                setFilter(next);
                // The same choice again asks for what is new.
                if (JSON.stringify(next) === JSON.stringify(filter)) refresh();
              }}
            />
          </FeedHeader>
        }
        ListFooterComponent={
          <ListEnd
            list={feed}
            what="posts"
            waiting={<FeedSkeleton />}
            empty={
              session?.signedIn === false ? (
                <SignInNotice what="the posts" />
              ) : (
                <NothingYet picture={require('../../../assets/images/SearchZero.png')} />
              )
            }
          />
        }
      />
      <PostActionDialogs {...dialogs} />
    </>
  );
}

/**
 * Defined outside `Feeds` so that it stays the same component between renders; one created inside
 * would be mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  content: { paddingBottom: moderateScale(20), paddingHorizontal: moderateScale(12) },
});
