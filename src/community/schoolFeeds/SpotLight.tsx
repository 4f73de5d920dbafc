import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import type { Post } from '@/core/records/posts';
import { useSession } from '@/core/session/useSession';
import { colors, moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { getSpotLight } from './api';
import { SpotLightCard } from './SpotLightCard';
import { useOpenPost } from './useOpenPost';

const idOf = ({ id }: Post) => id;

async function loadPage(page: number) {
  const { posts, totalPages } = await getSpotLight({ page, size: 10 });
  return { items: posts, isLast: page >= totalPages - 1 };
}

/** Students whom their schools are proud of. */
export function SpotLight() {
  const { goBack } = useNavigation();
  const openPost = useOpenPost();
  const session = useSession();
  const feed = usePagedLoad(['student spotlight'], loadPage, idOf, { enabled: session !== undefined });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Student Spotlight" goBack={goBack} />
      <LongList
        data={feed.items}
        keyExtractor={idOf}
        renderItem={({ item: post }) => <SpotLightCard post={post} onOpen={() => openPost(post)} />}
        onEndReached={feed.loadMore}
        onEndReachedThreshold={0.5}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.list}
        ListFooterComponent={
          <ListEnd
            list={feed}
            what="students"
            waiting={<Waiting color={colors.buttonColor} />}
            empty={
              <View style={styles.empty}>
                <Notice text="There are no records to display" />
              </View>
            }
          />
        }
      />
    </ScreenWithPadding>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { padding: moderateScale(14) },
  gap: { height: moderateScale(14) },
  empty: { paddingTop: '45%' },
});
