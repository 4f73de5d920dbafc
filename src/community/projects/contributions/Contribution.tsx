import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Project } from '@/core/records/projects';
import { moderateScale } from '@/core/theme';
import { ChipTabs } from '@/ui/ChipTabs';
import { LongList } from '@/ui/LongList';
import { PostSummaryCard } from '../../cards/PostSummaryCard';
import { type MediaKind, mediaKindNames } from '../../posts/mediaKinds';
import { useOpenPost } from '../../schoolFeeds/useOpenPost';
import { ContributionEnd } from './ContributionEnd';
import { countOf } from './countOf';
import { useContributions } from './useContributions';

type ContributionProps = {
  project: Project;
  kind: MediaKind;
  onKind: (kind: MediaKind) => void;
  /** Scrolls with the contributions. */
  header: ReactElement;
};

/** What was written for a project, one kind at a time. */
export function Contribution({ project, kind, onKind, header }: ContributionProps) {
  const { counts = [], posts } = useContributions(project.projectId, kind);
  const openPost = useOpenPost(project.title);

  return (
    <LongList
      data={posts.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item: post }) => (
        <PostSummaryCard inGroup openLabel="View More" post={post} onOpen={() => openPost(post)} />
      )}
      ListHeaderComponent={
        <View style={styles.header}>
          {header}
          <View style={styles.kinds}>
            <ChipTabs
              tabs={mediaKindNames}
              badgeOf={(each) => countOf(each, counts)}
              selected={kind}
              onSelect={onKind}
            />
          </View>
        </View>
      }
      ListFooterComponent={<ContributionEnd posts={posts} />}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.content}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  header: { gap: moderateScale(14), paddingBottom: moderateScale(12) },
  kinds: { borderRadius: 10, overflow: 'hidden' },
  gap: { height: moderateScale(12) },
  // The last one comes out from under the add button.
  content: { padding: moderateScale(12), paddingBottom: moderateScale(80) },
});
