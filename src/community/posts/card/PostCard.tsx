import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import type { MenuAction } from '@/ui/popover/PopoverMenu';
import { PostBody } from '../content/PostBody';
import { PostActivity, type PostActivityProps } from './PostActivity';
import { PostHeader } from './PostHeader';

export type PostCardProps = PostActivityProps & {
  murmo?: boolean;
  menu: MenuAction[];
};

/** A post in a list. */
export function PostCard({ post, murmo, menu, ...activity }: PostCardProps) {
  const navigation = useNavigation();
  const { id, slug } = post;

  return (
    <View role="article" style={styles.card}>
      <PostHeader
        post={post}
        murmo={murmo}
        menu={menu}
        onPress={slug ? () => navigation.navigate('FeedDetails', { slug, murmo }) : undefined}
      />
      <PostBody post={post} />
      {/* Lists draw the next post into the same card: what is open or chosen is not for that one. */}
      <PostActivity key={id} post={post} {...activity} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 10, padding: moderateScale(14) },
});
