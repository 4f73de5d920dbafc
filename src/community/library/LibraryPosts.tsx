/*
 * Shows the posts of a library shelf as summary cards. A guest who opens one is taken to sign in,
 * whichever post it is; others go to its details.
 */
import { useNavigation } from '@react-navigation/native';
import type { Post } from '@/core/records/posts';
import { FeedSkeleton } from '@/ui/FeedSkeleton';
import { CardList } from '../cards/CardList';
import { PostSummaryCard } from '../cards/PostSummaryCard';
import { useSignIn } from '../useSignIn';
import type { useLibrary } from './useLibrary';

type LibraryPostsProps = {
  posts: ReturnType<typeof useLibrary>['posts'];
  /** Has to sign in to open one. */
  guest: boolean;
};

export function LibraryPosts({ posts, guest }: LibraryPostsProps) {
  const navigation = useNavigation();
  const goSignIn = useSignIn();
  // The details are found by slug, so a post without one does nothing when pressed.
  const open = ({ slug }: Post) => slug && navigation.navigate('FeedDetails', { slug, murmo: false });

  return (
    <CardList
      load={posts}
      renderItem={(post) => <PostSummaryCard post={post} onOpen={guest ? goSignIn : () => open(post)} />}
      failure="The posts could not be loaded."
      skeleton={<FeedSkeleton />}
      lastingSkeleton={guest}
    />
  );
}
