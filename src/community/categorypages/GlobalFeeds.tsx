import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CommunityInfo } from '@/core/records/posts';
import { useSession } from '@/core/session/useSession';
import { colors, moderateScale } from '@/core/theme';
import { ChipTabs } from '@/ui/ChipTabs';
import { FeedSkeleton } from '@/ui/FeedSkeleton';
import { ForumSkeleton } from '@/ui/ForumSkeleton';
import { LongList } from '@/ui/LongList';
import { NoCards } from '../cards/NoCards';
import { FeedHeader } from '../feed/FeedHeader';
import { FilterMenu } from '../feed/FilterMenu';
import type { FeedFilter } from '../feed/filters';
import { tellFailedRefresh } from '../feed/tellFailedRefresh';
import { mediaKinds } from '../posts/mediaKinds';
import { SignInNotice } from '../SignInNotice';
import { type ContentTab, contentTabs, filtersOf } from './contents';
import { EntryCard } from './EntryCard';
import { MembersPane } from './MembersPane';
import { type Section, SectionTabs } from './SectionTabs';
import { useContents } from './useContents';

type GlobalFeedsProps = {
  /** The community; all of them without a slug. */
  item: CommunityInfo | undefined;
  murmo: boolean;
  /** The topic. */
  selectedCat: string;
};

/** What a community holds, by kind, and who belongs to it. */
export function GlobalFeeds({ item, murmo, selectedCat }: GlobalFeedsProps) {
  const session = useSession();
  const [section, setSection] = useState<Section>('Contribution');
  const [tab, setTab] = useState<ContentTab>('Images');
  const [filter, setFilter] = useState<FeedFilter>();
  const contents = useContents(session, {
    murmo,
    tab,
    communityCategory: item?.slug || 'all',
    category: selectedCat,
    filter,
  });
  const refresh = () => tellFailedRefresh(contents.reload(), tab.toLowerCase());
  const showsMembers = section === 'About';
  const isVisitor = session?.signedIn === false;

  return (
    <LongList
      data={showsMembers ? [] : contents.data}
      keyExtractor={({ id }) => id}
      getItemType={(entry) => (entry.entityType === 'POST' && entry.attachmentType) || entry.entityType}
      renderItem={({ item: entry }) => <EntryCard entry={entry} userId={session?.user?.userId} guest={isVisitor} />}
      contentContainerStyle={styles.content}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <>
          <FeedHeader session={session} murmo={murmo} topic={selectedCat} community={item?.title} onPosted={refresh}>
            <FilterMenu
              kinds={filtersOf(tab)}
              filter={filter}
              onFilter={(next) => {
                setFilter(next);
                if (!next && !filter) refresh();
              }}
            />
          </FeedHeader>
          <SectionTabs section={section} onSection={setSection} />
          {!showsMembers && (
            <View style={styles.tabs}>
              <ChipTabs
                tabs={contentTabs}
                selected={tab}
                labelColor={colors.dimGray}
                onSelect={(next) => {
                  setTab(next);
                  setFilter(undefined);
                }}
              />
            </View>
          )}
        </>
      }
      ListEmptyComponent={
        showsMembers ? (
          <MembersPane community={item?.name} session={session} />
        ) : isVisitor && tab in mediaKinds ? (
          <SignInNotice what="the posts" />
        ) : (
          <NoCards
            load={contents}
            failure={`The ${tab.toLowerCase()} could not be loaded.`}
            skeleton={tab === 'Forums' || tab === 'Projects' ? <ForumSkeleton /> : <FeedSkeleton />}
          />
        )
      }
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const MARGIN = moderateScale(12);

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  content: { paddingBottom: moderateScale(20), paddingHorizontal: MARGIN },
  // From edge to edge.
  tabs: { marginBottom: MARGIN, marginHorizontal: -MARGIN },
});
