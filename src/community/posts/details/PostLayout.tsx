import { useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Post } from '@/core/records/posts';
import { colors } from '@/core/theme';
import { FormScroll } from '@/ui/form/FormScroll';
import { leaveScreen } from '@/ui/leaving/unsavedWork';
import { Notice } from '@/ui/Notice';
import type { MenuAction } from '@/ui/popover/PopoverMenu';
import { PostHeader } from '../card/PostHeader';
import { PostBody } from '../content/PostBody';
import { SharedIn } from './SharedIn';

type PostLayoutProps = {
  /** Null when there is none to show; nothing until that is known. */
  post: Post | null | undefined;
  failed: boolean;
  onRetry: () => void;
  /** Stands where the post would. */
  gone: ReactNode;
  /** The project that the post was opened from. */
  projectTitle?: string;
  murmo?: boolean;
  menu?: MenuAction[];
  /** What can be done with the post, and what was said about it. */
  children?: ReactNode;
};

/** A post on a page of its own. */
export function PostLayout({ post, failed, onRetry, gone, projectTitle, murmo, menu, children }: PostLayoutProps) {
  const { goBack } = useNavigation();
  const { key } = useRoute();

  return (
    <FormScroll style={styles.content}>
      {post && <PostHeader post={post} murmo={murmo} menu={menu} />}
      {projectTitle && <SharedIn project={projectTitle} onPress={() => leaveScreen(key, goBack)} />}
      {post && <View style={styles.rule} />}
      {failed && <Notice text="The post could not be loaded." onRetry={onRetry} />}
      {post === null && gone}
      {post && <PostBody post={post} playable />}
      {children}
    </FormScroll>
  );
}

const SIDE = 14;

const styles = StyleSheet.create({
  content: { backgroundColor: colors.primaryWhite, flexGrow: 1, gap: 10, padding: SIDE },
  // From edge to edge.
  rule: { backgroundColor: colors.lavenderGray, height: 1, marginHorizontal: -SIDE },
});
