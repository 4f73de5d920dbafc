/*
 * Lays a card's pages out in a pager, with a video page or a picture page for each attachment and
 * arrow buttons at the sides. It holds no state: the page and the playing flag come from the
 * caller, and swipes, arrows and the play button only report back through `onPage` and `onPlay`.
 */
import { StyleSheet, View } from 'react-native';
import type { FlashCard } from '@/core/navigation/routes';
import { Pager } from '@/ui/Pager';
import { RoundButton } from '@/ui/RoundButton';
import { PicturePage } from './PicturePage';
import { VideoPage } from './VideoPage';

type HorizontalSliderProps = {
  data: FlashCard;
  /** The one on show. */
  page: number;
  onPage: (page: number) => void;
  playing: boolean;
  onPlay: (playing: boolean) => void;
};

/** The pages of a flash card. */
export function HorizontalSlider({ data, page, onPage, playing, onPlay }: HorizontalSliderProps) {
  const { title = 'Flash card', thumbnail, attachmentList: pages } = data;
  // Is -1 for a card without pages and 0 for a single one; neither gets arrows.
  const last = pages.length - 1;

  return (
    <View style={styles.card}>
      <Pager
        count={pages.length}
        index={page}
        onIndex={onPage}
        style={styles.card}
        renderPage={(position) => {
          const { attachmentType, attachmentUrl: address } = pages[position] ?? {};
          // A video without an address falls through to the picture page. `position === page`
          // keeps a video on a neighbouring page from playing along.
          return attachmentType === 'VIDEO' && address ? (
            <VideoPage
              address={address}
              cover={thumbnail?.attachmentUrl ?? address}
              playing={playing && position === page}
              onPlay={onPlay}
            />
          ) : (
            <PicturePage address={address} label={`${title}, ${position + 1} of ${pages.length}`} />
          );
        }}
      />
      {last > 0 && (
        <>
          <View style={[styles.edge, styles.left]}>
            <RoundButton
              glyph="Previous"
              label="Previous page"
              disabled={page === 0}
              onPress={() => onPage(page - 1)}
            />
          </View>
          <View style={[styles.edge, styles.right]}>
            <RoundButton glyph="Next" label="Next page" disabled={page === last} onPress={() => onPage(page + 1)} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The edges span the full height to centre their buttons; `box-none` lets touches beside a button
 * through to the pager.
 */
const styles = StyleSheet.create({
  card: { height: '100%', width: '100%' },
  edge: { bottom: 0, justifyContent: 'center', pointerEvents: 'box-none', position: 'absolute', top: 0 },
  left: { left: 10 },
  right: { right: 10 },
});
