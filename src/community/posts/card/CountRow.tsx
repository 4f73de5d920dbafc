import { StyleSheet, Text, View } from 'react-native';
import type { ReactionKind } from '@/core/store/posts';
import { userReactionIcon } from '@/core/text/posts';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type CountRowProps = {
  likesCount: number;
  /** The user's own reaction. */
  likeEvent?: ReactionKind | '';
  commentCount?: number;
  onShowReactions: () => void;
  /** Without it the number of comments is no button. */
  onShowComments?: () => void;
};

const counted = (count: number, name: string) => `${count} ${name}${count > 1 ? 's' : ''}`;

/** How many have reacted and commented; nothing while nobody has. */
export function CountRow({ likesCount, likeEvent, commentCount = 0, onShowReactions, onShowComments }: CountRowProps) {
  if (likesCount <= 0 && commentCount <= 0) return null;
  const comments = <Text style={styles.text}>{counted(commentCount, 'Comment')}</Text>;

  return (
    <View style={styles.row}>
      {likesCount > 0 && (
        <Touchable onPress={onShowReactions} style={styles.count}>
          {Boolean(likeEvent) && (
            <AppIcon
              name={userReactionIcon(likeEvent)}
              size={moderateScale(isTablet ? 10 : 15)}
              color={colors.Highlight}
            />
          )}
          <Text style={styles.text}>{counted(likesCount, 'Like')}</Text>
        </Touchable>
      )}
      {commentCount > 0 &&
        (onShowComments ? (
          <Touchable onPress={onShowComments} style={styles.count}>
            {comments}
          </Touchable>
        ) : (
          <View style={styles.count}>{comments}</View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  count: { alignItems: 'center', flexDirection: 'row', gap: 6, minHeight: 36 },
  text: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description },
});
