import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { colors, moderateScale } from '@/core/theme';
import { appWindow } from '@/device/window';
import { AppIcon } from '@/ui/icons/AppIcon';
import { landingSlideData } from './content';
import { CARD_HEIGHT, SlideCard } from './SlideCard';

const { width } = appWindow;
const cardWidth = 0.8 * width;
const SWIPE_DISTANCE = 40;

/** Centres the settled card; its neighbours stand back a little, their edges in sight. */
function place(progress: number) {
  'worklet';
  const distance = Math.min(Math.abs(progress), 1);
  return {
    transform: [{ translateX: (width - cardWidth) / 2 + progress * cardWidth }, { scale: 1 - 0.08 * distance }],
  };
}

export function SolutionsCarousel() {
  // How far the cards are moved to the right; it grows on and on, for the carousel loops.
  const offset = useSharedValue(0);
  const [settled, setSettled] = useState(0);
  const [dragged, setDragged] = useState(false);
  const [openSlide, setOpenSlide] = useState<string | null>(null);

  const settle = useCallback((card: number) => {
    const count = landingSlideData.length;
    setSettled(((card % count) + count) % count);
    setDragged(false);
    setOpenSlide(null);
  }, []);

  const moveTo = useCallback(
    (card: number) => {
      'worklet';
      offset.value = withTiming(-card * cardWidth, { duration: 350 }, (finished) => {
        if (finished) scheduleOnRN(settle, card);
      });
    },
    [offset, settle],
  );

  const configureDrag = useCallback(
    (gesture: CarouselPanGesture) => {
      // Leaves upward and downward swipes to the page.
      gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
      gesture.config.touchAction = 'pan-y';
      // By itself the carousel takes back every swipe that ends slowly, as most do with a mouse.
      gesture.onEnd(({ translationX }) => {
        'worklet';
        const start = Math.round((translationX - offset.value) / cardWidth);
        const far = Math.abs(translationX) > SWIPE_DISTANCE;
        moveTo(far ? start - Math.sign(translationX) : start);
      });
    },
    [offset, moveTo],
  );

  const step = (cards: number) => moveTo(Math.round(-offset.value / cardWidth) + cards);
  const arrowKeys = {
    onKeyDown: ({ nativeEvent: { key } }: { nativeEvent: { key: string } }) => {
      if (key === 'ArrowLeft') step(-1);
      if (key === 'ArrowRight') step(1);
    },
  };

  return (
    <View {...arrowKeys}>
      <Carousel
        data={landingSlideData}
        loop
        itemSize={cardWidth}
        itemAnimation={place}
        scrollOffsetValue={offset}
        onConfigurePanGesture={configureDrag}
        onScrollStart={() => setDragged(true)}
        renderItem={({ item, index }) => (
          <SlideCard
            slide={item}
            open={item.id === openSlide}
            reachable={index === settled}
            dragged={dragged}
            onToggle={() => setOpenSlide(item.id === openSlide ? null : item.id)}
          />
        )}
        style={styles.carousel}
      />
      <View style={styles.controls}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Previous solution"
          onPress={() => step(-1)}
          style={styles.arrow}
        >
          <AppIcon name="Previous" size={moderateScale(14)} color={colors.buttonColor} />
        </Pressable>
        {landingSlideData.map(({ id }, index) => (
          <View key={id} style={[styles.dot, index === settled && styles.settledDot]} />
        ))}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Next solution"
          onPress={() => step(1)}
          style={styles.arrow}
        >
          <AppIcon name="Next" size={moderateScale(14)} color={colors.buttonColor} />
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { height: CARD_HEIGHT, width },
  controls: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'center' },
  arrow: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  dot: { backgroundColor: colors.lowGrey, borderRadius: 4, height: 8, width: 8 },
  settledDot: { backgroundColor: colors.buttonColor, width: 20 },
});
