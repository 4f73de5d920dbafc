import { useNavigation } from '@react-navigation/native';
import type { Forum } from '@/core/records/forums';
import type { Post } from '@/core/records/posts';
import { ForumRow } from '../../panel/ForumRow';
import { PanelSection } from '../../panel/PanelSection';
import type { SectionOf } from '../../panel/useSections';
import { PostRow } from '../../posts/lists/PostRow';
import { useOpenForum } from '../useOpenForum';

type RelatedSectionsProps = {
  topForums: Forum[];
  posts: Post[];
  otherForums: Forum[];
  guest: boolean;
  murmo: boolean;
  section: SectionOf;
  /** Closes the panel. */
  onLeave: () => void;
};

/** The forums and posts to which the panel leads; a list without any has no heading. */
export function RelatedSections({
  topForums,
  posts,
  otherForums,
  guest,
  murmo,
  section,
  onLeave,
}: RelatedSectionsProps) {
  const navigation = useNavigation();
  const openForum = useOpenForum({ guest, murmo });

  const openPost = ({ slug }: Post) => {
    if (!slug) return;
    onLeave();
    if (guest) navigation.navigate('FeedDetailsUnauth', { slug });
    else navigation.navigate('FeedDetails', { slug, murmo });
  };
  const forumSection = (title: string, forums: Forum[]) =>
    forums.length > 0 && (
      <PanelSection {...section(title)}>
        {forums.map((forum) => (
          <ForumRow
            key={forum.id}
            forum={forum}
            onPress={() => {
              onLeave();
              openForum(forum);
            }}
          />
        ))}
      </PanelSection>
    );

  return (
    <>
      {forumSection('Forum', topForums)}
      {posts.length > 0 && (
        <PanelSection {...section('Related Posts')}>
          {posts.map((post) => (
            <PostRow key={post.id} post={post} onPress={() => openPost(post)} />
          ))}
        </PanelSection>
      )}
      {forumSection('Other Forums', otherForums)}
    </>
  );
}
