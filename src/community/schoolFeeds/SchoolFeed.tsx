import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { ChipTabs } from '@/ui/ChipTabs';
import { FeedSkeleton } from '@/ui/FeedSkeleton';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { CardList } from '../cards/CardList';
import { PostSummaryCard } from '../cards/PostSummaryCard';
import { mediaKindNames } from '../posts/mediaKinds';
import { useOpenPost } from './useOpenPost';
import { type GetPosts, useSchoolFeed } from './useSchoolFeed';

/** Posts that everybody may read, one kind at a time. */
export function SchoolFeed({ title, getPosts }: { title: string; getPosts: GetPosts }) {
  const { goBack } = useNavigation();
  const openPost = useOpenPost();
  const { tab, setTab, load } = useSchoolFeed(title, getPosts);

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={goBack} />
      <ChipTabs tabs={mediaKindNames} selected={tab} onSelect={setTab} color={colors.buttonColor} />
      <View style={styles.body}>
        <CardList
          // Each tab begins at its top.
          key={tab}
          load={load}
          renderItem={(post) => <PostSummaryCard post={post} inGroup onOpen={() => openPost(post)} />}
          failure="The posts could not be loaded."
          skeleton={<FeedSkeleton />}
        />
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
});
