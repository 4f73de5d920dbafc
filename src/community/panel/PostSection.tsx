import type { PostListTitle } from '@/core/navigation/routes';
import type { Post } from '@/core/records/posts';
import { type PendingPostActions, PendingPostMenu } from '../posts/lists/PendingPostMenu';
import { PostRow } from '../posts/lists/PostRow';
import { PanelSection } from './PanelSection';
import type { SectionOf } from './useSections';

type PostSectionProps = {
  title: PostListTitle;
  section: SectionOf;
  posts: Post[];
  /** How many there are in all, to be told in the heading. */
  total?: number;
  /** From how many posts on the whole list is offered. */
  moreFrom: number;
  onOpen: (post: Post) => void;
  onMore: (title: PostListTitle) => void;
  /** Of the user's own pending posts. */
  actions?: PendingPostActions;
};

/** The first posts of a list. */
export const PostSection = ({ title, section, posts, total, moreFrom, onOpen, onMore, actions }: PostSectionProps) => (
  <PanelSection
    {...section(title)}
    title={total === undefined ? title : `${title} (${total})`}
    onMore={posts.length >= moreFrom ? () => onMore(title) : undefined}
  >
    {posts.slice(0, 5).map((post) => (
      <PostRow
        key={post.id}
        post={post}
        onPress={() => onOpen(post)}
        menu={actions && <PendingPostMenu post={post} actions={actions} />}
      />
    ))}
  </PanelSection>
);
