import { memo, useMemo } from 'react';
import type { PostActions } from '../posts/actions/types';
import { PostCard, type PostCardProps } from '../posts/card/PostCard';
import { postMenu } from '../posts/card/postMenu';

type FeedPostProps = Omit<PostCardProps, 'menu'> & { actions: PostActions };

/** Drawn anew only when something of its own has changed: the feed holds hundreds. */
export const FeedPost = memo(function FeedPost({ actions, ...card }: FeedPostProps) {
  const { post, murmo } = card;
  const menu = useMemo(() => postMenu(post, actions, { murmo }), [post, actions, murmo]);
  return <PostCard {...card} menu={menu} />;
});
