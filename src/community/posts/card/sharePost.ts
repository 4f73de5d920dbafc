import type { Post } from '@/core/records/posts';
import { shareLink } from '@/ui/shareLink';
import { postPage } from '../postPage';

/** Shares the post's page in the web app. */
export const sharePost = ({ slug = '' }: Pick<Post, 'slug'>) => shareLink(postPage(slug));
