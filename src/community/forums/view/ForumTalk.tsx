import type { ComponentProps } from 'react';
import type { Forum } from '@/core/records/forums';
import { PostTalk } from '../../posts/details/PostTalk';
import { usePostEligibility } from '../../posts/usePostEligibility';
import { shareForum } from './shareForum';

type ForumTalkProps = Omit<ComponentProps<typeof PostTalk>, 'entity' | 'mayPost' | 'onShare'> & { forum: Forum };

/** The reactions and comments of members. */
export function ForumTalk({ forum, ...talk }: ForumTalkProps) {
  const { mayPost } = usePostEligibility(talk.userId);
  return <PostTalk {...talk} entity={forum} mayPost={mayPost} onShare={() => shareForum(forum)} />;
}
