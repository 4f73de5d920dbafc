import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { PostListTitle } from '@/core/navigation/routes';
import { pause } from '@/core/pause';
import type { Post } from '@/core/store/posts';
import { isTablet, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { PersonRow } from '@/ui/PersonRow';
import type { PendingPostActions } from '../posts/lists/PendingPostMenu';
import { communityTopics } from '../topics';
import type { RatedForum } from './api';
import { DrawerSection } from './DrawerSection';
import { ForumRow } from './ForumRow';
import { PostSection } from './PostSection';
import { SchoolRow } from './SchoolRow';
import { Statistics } from './Statistics';
import { TopicRow } from './TopicRow';
import { UserListSheet } from './UserListSheet';
import { useDrawer } from './useDrawer';
import type { SectionOf } from './useSections';

type DrawerContentProps = {
  /** The feed is that of the institute's own community. */
  murmo: boolean;
  topic: string;
  onTopic: (topic: string) => void;
  pendingActions: PendingPostActions;
  section: SectionOf;
  /** Closes the drawer. */
  onLeave: () => void;
};

export function DrawerContent({ murmo, topic, onTopic, pendingActions, section, onLeave }: DrawerContentProps) {
  const navigation = useNavigation();
  const { retry, statistics, topRated, schools, members, saved, forums, contributions, activities, pending } =
    useDrawer(murmo);
  const [membersShown, setMembersShown] = useState(false);

  const leaveTo =
    <Value,>(next: (value: Value) => void) =>
    (value: Value) => {
      onLeave();
      next(value);
    };
  const openForum = leaveTo(async (item: RatedForum) => {
    await pause(300);
    navigation.navigate('ForumView', { item, murmo });
  });
  const openForums = leaveTo<void>(() =>
    navigation.navigate('Account', { screen: 'GlobalForum', initial: false, params: { murmo } }),
  );
  const posts = {
    section,
    onOpen: leaveTo(({ slug }: Post) => slug && navigation.navigate('FeedDetails', { slug, murmo })),
    onMore: leaveTo((title: PostListTitle) => navigation.navigate('ViewMore', { title, murmo })),
  };

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Statistics {...statistics} onPressMembers={() => setMembersShown(true)} />
      {retry && <Notice text="Not everything could be loaded." onRetry={retry} />}
      <DrawerSection {...section('Topics')}>
        {communityTopics.map(({ value, ...look }) => (
          <TopicRow key={value} {...look} selected={value === topic} onPress={() => leaveTo(onTopic)(value)} />
        ))}
      </DrawerSection>
      <PostSection title="Top Rated Posts" {...posts} posts={topRated} moreFrom={6} />
      <DrawerSection {...section('Top Schools')} subtitle="by Contribution">
        {schools.map((school) => (
          <SchoolRow key={school.instituteId} {...school} />
        ))}
      </DrawerSection>
      <DrawerSection {...section('Top Members')} subtitle="by Contribution">
        {members.map(({ userId, name, type, profileImageurl }) => (
          <PersonRow key={userId} name={name} type={type} photo={profileImageurl} />
        ))}
      </DrawerSection>
      {saved.length > 0 && <PostSection title="Saved Posts" {...posts} posts={saved} moreFrom={6} />}
      {forums.length > 0 && (
        <DrawerSection {...section('Forum')} onMore={forums.length > 4 ? openForums : undefined}>
          {forums.map((forum) => (
            <ForumRow key={forum.id} forum={forum} onPress={() => openForum(forum)} />
          ))}
        </DrawerSection>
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
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 30, paddingHorizontal: 16, paddingTop: moderateScale(isTablet ? 20 : 80) },
});
