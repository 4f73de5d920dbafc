import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { ReactionKind, Reply } from '@/core/records/posts';
import { abbreviatedFromNow } from '@/core/text/ages';
import { userReactionIcon } from '@/core/text/posts';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { UserHtml } from '@/ui/html/UserHtml';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { LikeModal } from '../reactions/LikeModal';
import { ReactionPicker } from '../reactions/ReactionPicker';
import { useReaction } from '../reactions/useReaction';
import { CommentMenu } from './CommentMenu';
import type { Discussion } from './useDiscussion';

type CommentRowProps = {
  discussion: Discussion;
  /** Or a reply, which looks and works alike. */
  comment: Reply;
  replyCount?: number;
  onReply: () => void;
};

export function CommentRow({ discussion, comment, replyCount = 0, onReply }: CommentRowProps) {
  const { entity, userId, reload, noteDeletion, takePart } = discussion;
  const { liked, likeEvent, likesCount, react, takeBack } = useReaction({ kind: 'comment', record: comment, userId });
  const likeButton = useRef<View>(null);
  const [picking, setPicking] = useState(false);
  const [listing, setListing] = useState(false);
  const { username, profileImage, time, userComment, edit } = comment;
  const mayReply = entity.commentAllolwed === true;

  const pick = async (kind: ReactionKind) => {
    if (await react(kind)) reload();
  };

  const pressLike = async () => {
    if (!liked) takePart(() => setPicking(true));
    else if (await takeBack()) reload();
  };

  return (
    <View style={styles.row}>
      <View style={styles.author}>
        <Picture source={profileImage || defaultUserProfilePicture} style={styles.photo} />
        <View style={styles.person}>
          <Text numberOfLines={1} style={styles.name}>
            {username}
          </Text>
          <View style={styles.time}>
            <AppIcon name="Time" size={moderateScale(isTablet ? 7 : 12)} color={colors.dimGray} />
            <Text style={styles.age}>{abbreviatedFromNow(time)}</Text>
          </View>
        </View>
        {edit && <CommentMenu comment={comment} onEdited={reload} onDeleted={() => noteDeletion(comment.id)} />}
      </View>

      <View style={styles.message}>
        <UserHtml html={userComment} style={styles.text} />
      </View>

      {likesCount > 0 && (
        <Touchable hitSlop={8} onPress={() => setListing(true)} style={styles.likes}>
          {Boolean(likeEvent) && (
            <AppIcon name={userReactionIcon(likeEvent)} size={moderateScale(15)} color={colors.Highlight} />
          )}
          <Text style={styles.label}>
            {likesCount} {likesCount > 1 ? 'Likes' : 'Like'}
          </Text>
        </Touchable>
      )}

      <View style={styles.actions}>
        <Touchable disabled={!mayReply} onPress={() => takePart(onReply)} style={styles.action}>
          <Text style={[styles.label, !mayReply && styles.off]}>{replyLabel(replyCount)}</Text>
        </Touchable>
        <Touchable ref={likeButton} aria-pressed={liked} onPress={pressLike} style={styles.action}>
          <AppIcon name="Like_Stroke" size={moderateScale(15)} color={liked ? colors.Highlight : colors.dimGray} />
          <Text style={[styles.label, liked && styles.liked]}>Like</Text>
        </Touchable>
      </View>

      {picking && <ReactionPicker anchor={likeButton} onPick={pick} onClose={() => setPicking(false)} />}
      {listing && <LikeModal visible onClose={() => setListing(false)} entityId={comment.id} userId={userId} />}
    </View>
  );
}

function replyLabel(count: number) {
  if (count === 0) return 'Reply';
  return count === 1 ? '1 Reply' : `${count} Replies`;
}

const PHOTO = moderateScale(isTablet ? 30 : 40);

const styles = StyleSheet.create({
  row: { gap: 6 },
  author: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  person: { flex: 1, minWidth: 0 },
  name: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  time: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  age: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.smallText },
  // Under the name.
  message: { marginLeft: PHOTO + 10 },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
  likes: { alignItems: 'center', alignSelf: 'flex-end', flexDirection: 'row', gap: 6 },
  actions: {
    backgroundColor: colors.backgroundColor,
    borderRadius: 8,
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
  },
  action: { alignItems: 'center', flexDirection: 'row', gap: 6, minHeight: 36, paddingHorizontal: 8 },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  liked: { color: colors.Highlight },
  off: { color: colors.silver },
});
