/*
 * Joins the choices of a reader to what the library shows. The topic comes from the panel and the
 * tab from the chips; both are kept here and go into `useLibrary` with the community's slug, which
 * gives back the counts for the labels and the loads for the lists. One of three bodies then
 * stands under the chips, and `guest` is passed to the lists because it decides what opening an
 * entry does.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { settings } from '@/core/settings';
import { colors } from '@/core/theme';
import { ChipTabs } from '@/ui/ChipTabs';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { WebOnly } from '@/ui/WebOnly';
import { ForumList } from '../forums/ForumList';
import { LibraryPanel } from './LibraryPanel';
import { LibraryPosts } from './LibraryPosts';
import { type LibraryTab, tabLabel, tabNames } from './libraryTabs';
import { useLibrary } from './useLibrary';

/** What the library holds of one community, or of all. */
export function CommunityDetails({ guest = false }) {
  const { goBack } = useNavigation();
  const { item } = useParams('CommunityDetails');
  // Kept here and not in the panel, because the counts, the posts and the forums depend on it too.
  const [topic, setTopic] = useState('all');
  const [tab, setTab] = useState<LibraryTab>('Images');
  // Without an item, or with an empty slug, the whole library is asked for. The tab matters only
  // to the posts: counts and forums depend on the community and the topic alone.
  const { counts, posts, forums } = useLibrary({ communityCategory: item?.slug || 'all', category: topic }, tab);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Community Library" goBack={goBack} />
      <View style={styles.content}>
        <LibraryPanel topic={topic} onTopic={setTopic} />
        <ChipTabs
          tabs={tabNames}
          labelOf={(name) => tabLabel(name, counts)}
          selected={tab}
          onSelect={setTab}
          color={colors.buttonColor}
        />
        {/* With its key, another list begins at its top. */}
        {tab === 'Forum' ? (
          <ForumList key={topic} load={forums} guest={guest} />
        ) : tab === 'Project' ? (
          <WebOnly url={`${settings.WEB_APP_BASE_URL}community-library/all`} />
        ) : (
          <LibraryPosts key={`${tab} ${topic}`} posts={posts} guest={guest} />
        )}
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
});
