/*
 * Lays out what the drawer holds, from statistics and topics down to the user's own posts, with
 * the data coming from `useDrawer`. Whatever leads away from the feed is wrapped so that the
 * drawer closes first and the navigation or action follows. The top posts, schools and members
 * keep their headings even when empty, while the later sections appear only if they have something
 * to show.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { PostListTitle } from '@/core/navigation/routes';
import { pause } from '@/core/pause';
import type { Forum } from '@/core/records/forums';
import type { Post } from '@/core/records/posts';
import { Notice } from '@/ui/Notice';
import { PersonRow } from '@/ui/PersonRow';
import { ForumRow } from '../panel/ForumRow';
import { PanelSection } from '../panel/PanelSection';
import { PostSection } from '../panel/PostSection';
import { Statistics } from '../panel/Statistics';
import { TopicSection } from '../panel/TopicSection';
import { UserListSheet } from '../panel/UserListSheet';
import type { SectionOf } from '../panel/useSections';
import type { PendingPostActions } from '../posts/lists/PendingPostMenu';
import { SchoolRow } from './SchoolRow';
import { useDrawer } from './useDrawer';

type DrawerContentProps = {
  /** The feed is that of the institute's own community. */
  murmo: boolean;
  topic: string;
  onTopic: (topic: string) => void;
  /**
   * Both are run through `leaveTo`, so the drawer has been told to close before editing or
   * removing begins.
   */
  pendingActions: PendingPostActions;
  /**
   * Called with a section's title, it gives the props that are spread into that section's panel.
   */
  section: SectionOf;
  /** Closes the drawer. */
  onLeave: () => void;
};

export function DrawerContent({ murmo, topic, onTopic, pendingActions, section, onLeave }: DrawerContentProps) {
  const navigation = useNavigation();
  const { retry, statistics, topRated, schools, members, saved, forums, contributions, activities, pending } =
    useDrawer(murmo);
  // Opening the member list does not go through `leaveTo`: the sheet belongs to this component, so
  // the drawer is not asked to close.
  const [membersShown, setMembersShown] = useState(false);

  // Turns an action into one that closes the drawer first. `Value` is inferred from the action, so
  // a wrapped handler takes the same argument as the bare one; the comma in `<Value,>` keeps TSX
  // from reading it as a tag. What `next` returns is dropped, so a promise from it is not awaited.
  const leaveTo =
    <Value,>(next: (value: Value) => void) =>
    (value: Value) => {
      onLeave();
      next(value);
    };
  // The drawer is told to close at once, and the forum opens 300 ms later.
  const openForum = leaveTo(async (item: Forum) => {
    await pause(300);
    navigation.navigate('ForumView', { item, murmo });
  });
  // `void` lets this be called without an argument. `initial: false` keeps the first screen of the
  // nested navigator beneath `GlobalForum`, so going back leads there.
  const openForums = leaveTo<void>(() =>
    navigation.navigate('Account', { screen: 'GlobalForum', initial: false, params: { murmo } }),
  );
  // Shared by all the post sections, which add their own title, posts and `moreFrom`. A post
  // without a slug has no page to open, so pressing it only closes the drawer.
  const posts = {
    section,
    onOpen: leaveTo(({ slug }: Post) => slug && navigation.navigate('FeedDetails', { slug, murmo })),
    onMore: leaveTo((title: PostListTitle) => navigation.navigate('ViewMore', { title, murmo })),
  };

  // The forums get their link to the whole list from five on: with four, `onMore` is undefined.
  // For pending posts `total` is passed beside the posts, since the list holds just the first page
  // and the count is to cover all of them.
  return (
    <>
      <Statistics {...statistics} onPressMembers={() => setMembersShown(true)} />
      {retry && <Notice text="Not everything could be loaded." onRetry={retry} />}
      <TopicSection section={section} close={onLeave} topic={topic} onTopic={onTopic} />
      <PostSection title="Top Rated Posts" {...posts} posts={topRated} moreFrom={6} />
      <PanelSection {...section('Top Schools')} subtitle="by Contribution">
        {schools.map((school) => (
          <SchoolRow key={school.instituteId} {...school} />
        ))}
      </PanelSection>
      <PanelSection {...section('Top Members')} subtitle="by Contribution">
        {members.map(({ userId, name, type, profileImageurl }) => (
          <PersonRow key={userId} name={name} type={type} photo={profileImageurl} />
        ))}
      </PanelSection>
      {saved.length > 0 && <PostSection title="Saved Posts" {...posts} posts={saved} moreFrom={6} />}
      {forums.length > 0 && (
        <PanelSection {...section('Forum')} onMore={forums.length > 4 ? openForums : undefined}>
          {forums.map((forum) => (
            <ForumRow key={forum.id} forum={forum} onPress={() => openForum(forum)} />
          ))}
        </PanelSection>
      )}
      {contributions.length > 0 && (
        <PostSection title="My Contributions" {...posts} posts={contributions} moreFrom={5} />
      )}
      {activities.length > 0 && <PostSection title="My Activities" {...posts} posts={activities} moreFrom={5} />}
      {pending.posts.length > 0 && (
        <PostSection
          title="My Pending Posts"
          {...posts}
          posts={pending.posts}
          total={pending.total}
          moreFrom={5}
          actions={{ edit: leaveTo(pendingActions.edit), remove: leaveTo(pendingActions.remove) }}
        />
      )}
      <UserListSheet
        visible={membersShown}
        onClose={() => setMembersShown(false)}
        murmo={murmo}
        communityLibrary={false}
      />
    </>
  );
}
