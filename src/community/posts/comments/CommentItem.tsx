import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Comment } from '@/core/records/posts';
import { colors, moderateScale } from '@/core/theme';
import { CommentRow } from './CommentRow';
import { MessageInput } from './MessageInput';
import { ReplyItem } from './ReplyItem';
import type { Discussion } from './useDiscussion';

type CommentItemProps = {
  discussion: Discussion;
  comment: Comment;
  /** One comment at a time is replied to. */
  replying: boolean;
  onReply: (id: string) => void;
};

/** Drawn anew only for a change of its own: a discussion may have hundreds of replies. */
export const CommentItem = memo(function CommentItem({ discussion, comment, replying, onReply }: CommentItemProps) {
  const { id, replies } = comment;

  return (
    <View style={styles.comment}>
      <CommentRow discussion={discussion} comment={comment} replyCount={replies.length} onReply={() => onReply(id)} />
      {replying && (
        <MessageInput
          discussion={discussion}
          // One text for all comments: it moves along when another is replied to.
          draft={`reply on ${discussion.entity.id}`}
          placeholder="Write a reply..."
          about={({ instituteId }) => ({ activityId: id, commentType: 'REPLY', instituteId })}
        />
      )}
      {replies.length > 0 && (
        <View style={styles.replies}>
          {replies.toReversed().map((reply) => (
            <ReplyItem key={reply.id} discussion={discussion} reply={reply} commentId={id} />
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  comment: { borderBottomColor: colors.borderColor, borderBottomWidth: 1, gap: 10, paddingVertical: 12 },
  replies: { gap: 12, marginLeft: moderateScale(30) },
});
