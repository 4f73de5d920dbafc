/*
 * Lays pictures over the whole screen, with buttons to close, to step and, if the caller gives a
 * handler, to download. It holds no index and no open state of its own: the overlay is visible as
 * long as it is mounted. The caller therefore has to pass the new index back after onIndex, and to
 * stop rendering the viewer after onClose.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isTablet } from '@/core/theme';
import { Overlay } from '@/ui/Overlay';
import { RoundButton } from '@/ui/RoundButton';
import { ContentPicture } from './ContentPicture';
import { PageStrip } from './PageStrip';

type PageViewerProps = {
  /** What a screen reader calls it. */
  label: string;
  /** Addresses of pictures; one may be missing. */
  pages: (string | undefined)[];
  /**
   * Counts from 0 and is used directly to look up the page.
   */
  index: number;
  /**
   * Called by the step buttons, and by the strip when the pages can be swiped.
   */
  onIndex: (index: number) => void;
  /**
   * Serves both the close button and the overlay's own dismissal.
   */
  onClose: () => void;
  /** The pages can be swiped, and fill the screen. */
  swipeable?: boolean;
  /** Offers the file that the pages belong to. */
  onDownload?: () => void;
};

/** Pictures or the pages of a document over the whole screen, one at a time. */
export const PageViewer = ({ label, onClose, ...viewer }: PageViewerProps) => (
  <Overlay visible label={label} onDismiss={onClose} animation="slide" backdrop="#000000F2">
    <Viewer {...viewer} onClose={onClose} />
  </Overlay>
);

/**
 * The steps stop at the ends and do not go round: of 3 pages, index 0 has no Previous and index 2
 * no Next. A single page, or an empty list at index 0, has neither.
 */
function Viewer({ pages, index, onIndex, onClose, swipeable = false, onDownload }: Omit<PageViewerProps, 'label'>) {
  const insets = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 8 }]}>
      <StatusBar barStyle="light-content" />
      <View style={styles.row}>
        {onDownload && <RoundButton glyph="Download" label="Download" onPress={onDownload} />}
        <View style={styles.end}>
          <RoundButton glyph="Close_Bold" label="Close" onPress={onClose} />
        </View>
      </View>
      {swipeable ? (
        <PageStrip pages={pages} index={index} onIndex={onIndex} style={styles.strip} />
      ) : (
        <View style={styles.place}>
          <ContentPicture address={pages[index]} whole style={styles.picture} />
        </View>
      )}
      <View style={[styles.row, styles.steps]}>
        {index > 0 && <RoundButton glyph="Previous" label="Previous" onPress={() => onIndex(index - 1)} />}
        {index < pages.length - 1 && (
          <View style={styles.end}>
            <RoundButton glyph="Next" label="Next" onPress={() => onIndex(index + 1)} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The automatic left margin keeps Close and Next at the right even when nothing stands to their
 * left, and the minimum height keeps a row's place when it has no buttons.
 */
const styles = StyleSheet.create({
  screen: { height: '100%', width: '100%' },
  row: { flexDirection: 'row', minHeight: 40, paddingHorizontal: 16 },
  end: { marginLeft: 'auto' },
  steps: { paddingTop: 8 },
  strip: { flex: 1 },
  place: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  picture: { height: '85%', width: isTablet ? '80%' : '100%' },
});
