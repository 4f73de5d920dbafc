import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Post } from '@/core/records/posts';
import { getThumbnail } from '@/core/text/posts';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { DateLine } from './DateLine';

type PostRowProps = {
  post: Post;
  onPress: () => void;
  /** In place of an article's title or a post's text. */
  text?: ReactNode;
  /** At its end. */
  menu?: ReactNode;
};

/** A post in short: its picture, the beginning of its text, and its day. */
export const PostRow = ({ post, onPress, text, menu }: PostRowProps) => (
  <View style={styles.row}>
    <Touchable onPress={onPress} style={styles.post}>
      <View style={styles.frame}>
        {post.attachmentIds.length > 0 ? (
          <Picture
            source={getThumbnail(post)}
            contentFit={post.postType === 'POST' ? 'contain' : 'cover'}
            style={styles.picture}
          />
        ) : (
          <AppIcon name="Default-Logo-icon" size={PICTURE} color={colors.silver} />
        )}
      </View>
      <View style={styles.texts}>
        {text ?? (
          <Text numberOfLines={2} style={styles.text}>
            {post.postType === 'ARTICLE' ? post.title : post.description}
          </Text>
        )}
        <DateLine time={post.createTime} />
      </View>
    </Touchable>
    {menu}
  </View>
);

const PICTURE = moderateScale(isTablet ? 30 : 50);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  post: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 10, minWidth: 0, paddingVertical: 6 },
  frame: {
    alignItems: 'center',
    borderColor: colors.silver,
    borderRadius: 6,
    borderStyle: 'dashed',
    borderWidth: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    padding: 2,
  },
  picture: { borderRadius: 4, height: PICTURE, width: PICTURE },
  texts: { flex: 1, gap: 4, minWidth: 0 },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
});
