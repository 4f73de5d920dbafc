/*
 * Shows up to four pictures of a post as tiles, with the text below, and opens a viewer on the
 * tile that was pressed. The grid only sets where the viewer begins; from then on the viewer moves
 * the shared index through all the pictures, including those without a tile.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PostAttachment } from '@/core/records/posts';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { ContentPicture } from './ContentPicture';
import { contentStyles } from './contentStyles';
import { PageViewer } from './PageViewer';
import { PostText } from './PostText';

type ImageGridProps = {
  images: PostAttachment[];
  text?: string;
  /** For small cards. */
  compact?: boolean;
};

/** How many pictures are on show; the viewer has them all. */
const LIMIT = 4;

/** Of one picture, by their number; more than three stand as four do. */
const heights = {
  regular: [200, 150, 150, 100],
  compact: [150, 140, 80, 80],
};

export function ImageGrid({ images, text, compact = false }: ImageGridProps) {
  // Kept here and not in the viewer, which is mounted only while viewing is true.
  const [index, setIndex] = useState(0);
  const [viewing, setViewing] = useState(false);

  // Cut from the front, so a tile's position is also its picture's index in the whole list.
  const shown = images.slice(0, LIMIT);
  // The number of tiles picks the height: three regular ones take entry 2, which is 150 before
  // scaling. Six pictures still make four tiles of 100, the last marked "2+". With no pictures the
  // index is -1, and the missing entry becomes 0.
  const height = moderateScale(heights[compact ? 'compact' : 'regular'][shown.length - 1] ?? 0);
  // Sets the index along with the opening, so the viewer's first render already shows the pressed
  // picture.
  const view = (position: number) => {
    setIndex(position);
    setViewing(true);
  };

  return (
    <View style={contentStyles.block}>
      {shown.length > 0 && (
        <View style={styles.grid}>
          {shown.map(({ attachmentUrl }, position) => (
            <Touchable
              // The same picture may be there twice.
              // biome-ignore lint/suspicious/noArrayIndexKey: a post's pictures keep their places
              key={position}
              accessibilityLabel={`Picture ${position + 1} of ${images.length}`}
              onPress={() => view(position)}
              style={[styles.tile, { height }]}
            >
              <ContentPicture address={attachmentUrl} style={styles.picture} />
              {position === LIMIT - 1 && images.length > LIMIT && (
                <View style={styles.more}>
                  <Text style={styles.moreText}>{images.length - LIMIT}+</Text>
                </View>
              )}
            </Touchable>
          ))}
        </View>
      )}
      <PostText text={text} compact={compact} />
      {viewing && (
        <PageViewer
          label="Pictures"
          pages={images.map(({ attachmentUrl }) => attachmentUrl)}
          index={index}
          onIndex={setIndex}
          onClose={() => setViewing(false)}
        />
      )}
    </View>
  );
}

/**
 * A third basis of 40% no longer fits in a row and wraps; growing then shares out the width that
 * is left.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  // Two in a row; one that is alone there takes all of it.
  tile: {
    borderColor: colors.borderColor,
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    flexBasis: '40%',
    flexGrow: 1,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: '#00000099',
    justifyContent: 'center',
  },
  moreText: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.header },
});
