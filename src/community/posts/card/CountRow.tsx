import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ReactionKind } from '@/core/records/posts';
import { userReactionIcon } from '@/core/text/posts';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type CountRowProps = {
  likesCount?: number;
  /** The user's own reaction. */
  likeEvent?: ReactionKind | '';
  commentCount?: number;
  /** Without it the number is no button. */
  onShowReactions?: () => void;
  onShowComments?: () => void;
};

const counted = (count: number, name: string) => `${count} ${name}${count > 1 ? 's' : ''}`;

/** How many have reacted and commented; nothing while nobody has. */
export function CountRow({
  likesCount = 0,
  likeEvent,
  commentCount = 0,
  onShowReactions,
  onShowComments,
}: CountRowProps) {
  if (likesCount <= 0 && commentCount <= 0) return null;

  return (
    <View style={styles.row}>
      {likesCount > 0 && (
        <Count onPress={onShowReactions}>
          {Boolean(likeEvent) && (
            <AppIcon
              name={userReactionIcon(likeEvent)}
              size={moderateScale(isTablet ? 10 : 15)}
              color={colors.Highlight}
            />
          )}
          <Text style={styles.text}>{counted(likesCount, 'Like')}</Text>
        </Count>
      )}
      {commentCount > 0 && (
        <View style={styles.end}>
          <Count onPress={onShowComments}>
            <Text style={styles.text}>{counted(commentCount, 'Comment')}</Text>
          </Count>
        </View>
      )}
    </View>
  );
}

const Count = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) =>
  onPress ? (
    <Touchable onPress={onPress} style={styles.count}>
      {children}
    </Touchable>
  ) : (
    <View style={styles.count}>{children}</View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { marginLeft: 'auto' },
  count: { alignItems: 'center', flexDirection: 'row', gap: 6, minHeight: 36 },
  text: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description },
});
