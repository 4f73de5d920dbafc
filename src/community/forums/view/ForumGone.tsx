import { Notice } from '@/ui/Notice';
import { PostGone } from '../../posts/details/PostGone';

/** Stands where the forum would: it was removed, or the page was opened without it. */
export const ForumGone = ({ guest }: { guest: boolean }) =>
  guest ? <Notice text="There is no forum to show here." /> : <PostGone what="forum" />;
