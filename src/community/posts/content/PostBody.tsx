import { StyleSheet, Text } from 'react-native';
import type { Post } from '@/core/records/posts';
import { Article } from './Article';
import { contentStyles } from './contentStyles';
import { ImageGrid } from './ImageGrid';
import { MyCarousel } from './MyCarousel';
import { VideoPlayer } from './VideoPlayer';

type PostBodyProps = {
  post: Post;
  /** The post stands on a screen of its own: its video plays, and the pages of a document are wider. */
  playable?: boolean;
  /** For small cards. */
  compact?: boolean;
  /** After how many lines a post without files is cut off. */
  textLines?: number;
  /** Stands in place of a kind of post that the app does not know. */
  unknownText?: string;
};

/** What a post says and shows, by its kind. */
export function PostBody({ post, playable = false, compact = false, textLines, unknownText }: PostBodyProps) {
  // A list draws another post in the same place, where a video or document starts anew.
  const { id, attachmentIds, description } = post;

  if (post.postType === 'images') return <ImageGrid images={post.images} compact={compact} />;
  if (post.postType === 'video')
    return (
      <VideoPlayer
        key={id}
        address={post.video}
        still={post.thumbnail}
        playable={playable}
        playSign={false}
        compact={compact}
      />
    );
  if (post.postType === 'ARTICLE') return <Article article={post} compact={compact} />;
  if (post.postType !== 'POST') return unknownText ? <Text style={contentStyles.text}>{unknownText}</Text> : null;

  switch (post.attachmentType) {
    case 'VIDEO':
      return (
        <VideoPlayer
          key={id}
          address={attachmentIds[0]?.attachmentUrl}
          still={post.thumbnail}
          text={description}
          playable={playable}
          compact={compact}
        />
      );
    case 'IMAGE':
      return <ImageGrid images={attachmentIds} text={description} compact={compact} />;
    case 'PDF':
      return <MyCarousel key={id} post={post} wide={playable} compact={compact} />;
    default:
      return (
        <Text numberOfLines={textLines} style={[contentStyles.text, styles.alone]}>
          {description}
        </Text>
      );
  }
}

const styles = StyleSheet.create({
  alone: { paddingVertical: 4 },
});
