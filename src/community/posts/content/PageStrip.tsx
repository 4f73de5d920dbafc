import { useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/Touchable';
import { useMotionAllowed } from '@/ui/useMotionAllowed';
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

/** Without a further move for this long, the strip has come to rest. */
const REST = 80;

/** Pages side by side, each as wide as the strip; a swipe leads to the next. */
export function PageStrip({ pages, index, onIndex, onPress, style, pageStyle }: PageStripProps) {
  const [width, setWidth] = useState(0);
  const strip = useRef<ScrollView>(null);
  const offset = useRef(0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const motionAllowed = useMotionAllowed();

  /** Where the strip rests, or is on its way to. */
  const place = useRef({ width, index: 0 });
  useEffect(() => {
    const { width: oldWidth, index: oldIndex } = place.current;
    if (!width || (oldWidth === width && oldIndex === index)) return;
    place.current = { width, index };
    const isNext = oldWidth === width && Math.abs(index - oldIndex) === 1;
    strip.current?.scrollTo({ x: index * width, animated: isNext && motionAllowed });
  }, [index, width, motionAllowed]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const settle = () => {
    const page = Math.min(Math.round(offset.current / width), pages.length - 1);
    place.current.index = page;
    if (page !== index) onIndex(page);
  };

  return (
    <View style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        tabIndex={-1}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.x;
          clearTimeout(settling.current);
          settling.current = setTimeout(settle, REST);
        }}
      >
        {pages.map((address, position) => {
          const picture = <ContentPicture address={address} whole glyph="PDF" style={[styles.picture, pageStyle]} />;
          return (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a document's pages keep their places
              key={position}
              aria-hidden={position !== index}
              style={[styles.page, { width }]}
            >
              {/* Only what a swipe can reach is loaded. */}
              {Math.abs(position - index) > 1 ? null : onPress ? (
                <Touchable
                  accessibilityLabel={`Page ${position + 1} of ${pages.length}`}
                  tabIndex={position === index ? 0 : -1}
                  onPress={onPress}
                  style={styles.button}
                >
                  {picture}
                </Touchable>
              ) : (
                picture
              )}
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', height: '100%', justifyContent: 'center' },
  button: { alignItems: 'center', height: '100%', justifyContent: 'center', width: '100%' },
  picture: { height: '100%', width: '100%' },
});
