import { useState } from 'react';
import type { Reply } from '@/core/records/posts';
import { CommentRow } from './CommentRow';
import { MessageInput } from './MessageInput';
import type { Discussion } from './useDiscussion';

type ReplyItemProps = { discussion: Discussion; reply: Reply; commentId: string };

/** A reply. What answers it becomes one more reply to the same comment. */
export function ReplyItem({ discussion, reply, commentId }: ReplyItemProps) {
  const [replying, setReplying] = useState(false);

  return (
    <>
      <CommentRow discussion={discussion} comment={reply} onReply={() => setReplying(true)} />
      {replying && (
        <MessageInput
          discussion={discussion}
          draft={reply.id}
          placeholder="Write a reply..."
          about={() => ({ activityId: commentId, commentType: 'REPLY' })}
        />
      )}
    </>
  );
}
