import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pager } from '@/ui/Pager';
import { Touchable } from '@/ui/Touchable';
import { ContentPicture } from './ContentPicture';

type PageStripProps = {
  /** Addresses of pictures; one may be missing. */
  pages: (string | undefined)[];
  /** The page on show. */
  index: number;
  onIndex: (index: number) => void;
  onPress?: () => void;
  /** Has to give it a height. */
  style: StyleProp<ViewStyle>;
  pageStyle?: StyleProp<ViewStyle>;
};

/** Pictures side by side, each as wide as the strip; a swipe leads to the next. */
export const PageStrip = ({ pages, index, onIndex, onPress, style, pageStyle }: PageStripProps) => (
  <Pager
    count={pages.length}
    index={index}
    onIndex={onIndex}
    style={style}
    renderPage={(position) => {
      const picture = (
        <ContentPicture address={pages[position]} whole glyph="PDF" style={[styles.picture, pageStyle]} />
      );
      if (!onPress) return picture;
      return (
        <Touchable
          accessibilityLabel={`Page ${position + 1} of ${pages.length}`}
          tabIndex={position === index ? 0 : -1}
          onPress={onPress}
          style={styles.button}
        >
          {picture}
        </Touchable>
      );
    }}
  />
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', height: '100%', justifyContent: 'center', width: '100%' },
  picture: { height: '100%', width: '100%' },
});
