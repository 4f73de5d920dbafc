/*
 * Shows the pages of a post's document in a strip with buttons at both edges, and opens them in a
 * full view when a page is pressed. Strip and full view share one index, so closing the view
 * leaves the strip at the page reached there. A download is offered only if the attachment names a
 * file for it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Post } from '@/core/records/posts';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { stampedName } from '@/device/fileName';
import { saveFile } from '@/ui/files/saveFile';
import { RoundButton } from '@/ui/RoundButton';
import { contentStyles } from './contentStyles';
import { PageStrip } from './PageStrip';
import { PageViewer } from './PageViewer';

type MyCarouselProps = {
  /** With a document. */
  post: Post;
  /** For small cards. */
  compact?: boolean;
  /** For a post on a screen of its own. */
  wide?: boolean;
};

/** The pages of a document, which can be downloaded from the full view. */
export function MyCarousel({ post, compact = false, wide = false }: MyCarouselProps) {
  const [index, setIndex] = useState(0);
  const [viewing, setViewing] = useState(false);

  // Only the first attachment is read. A post without any falls back to an empty object, which
  // gives no pages and therefore no strip.
  const { relatedImages: pages = [], title, pdfDownloadableImage: document } = post.attachmentIds[0] ?? {};
  // Goes round at both ends. With 3 pages, a step back from 0 gives (0 - 1 + 3) % 3 = 2, and a
  // step on from 2 gives 0. The added length is needed because a remainder in JavaScript keeps the
  // minus sign. The buttons exist only when there are pages, so the divisor is not 0.
  const turn = (step: number) => setIndex((index + step + pages.length) % pages.length);
  const close = () => setViewing(false);

  // Stands above the pages, or on small cards below them in place of the description.
  const name = title ? <Text style={contentStyles.title}>{title}</Text> : null;

  return (
    <View style={contentStyles.block}>
      {!compact && name}
      {pages.length > 0 && (
        <View style={styles.pages}>
          <PageStrip
            pages={pages}
            index={index}
            onIndex={setIndex}
            onPress={() => setViewing(true)}
            style={{ height: moderateScale(compact ? 180 : 250) }}
            pageStyle={{ width: pageWidth(compact, wide) }}
          />
          <View style={[styles.edge, styles.left]}>
            <RoundButton glyph="Previous" label="Previous page" onPress={() => turn(-1)} />
          </View>
          <View style={[styles.edge, styles.right]}>
            <RoundButton glyph="Next" label="Next page" onPress={() => turn(1)} />
          </View>
        </View>
      )}
      {compact ? name : <Text style={contentStyles.text}>{post.description}</Text>}
      {viewing && (
        <PageViewer
          label={title || 'Document'}
          pages={pages}
          index={index}
          onIndex={setIndex}
          onClose={close}
          swipeable
          onDownload={
            document
              ? () => {
                  // The full view closes first, so a failed download is told of over the post
                  // itself.
                  close();
                  saveFile(document, stampedName('pdf', document));
                }
              : undefined
          }
        />
      )}
    </View>
  );
}

/**
 * The order decides: a wide post gets 90% even when it is compact as well. The tablet matters only
 * for small cards.
 */
function pageWidth(compact: boolean, wide: boolean) {
  if (wide) return '90%';
  if (!compact) return '83%';
  return isTablet ? '75%' : '85%';
}

const styles = StyleSheet.create({
  pages: { backgroundColor: colors.lavenderGray, borderRadius: 10, overflow: 'hidden' },
  edge: { bottom: 0, justifyContent: 'center', pointerEvents: 'box-none', position: 'absolute', top: 0 },
  left: { left: 6 },
  right: { right: 6 },
});
