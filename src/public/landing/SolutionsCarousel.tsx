import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { appWindow } from '@/device/window';
import { AppIcon } from '@/ui/icons/AppIcon';
import { landingSlideData } from './content';
import { CARD_HEIGHT, SlideCard } from './SlideCard';
import { useCarousel } from './useCarousel';

const { width } = appWindow;
const cardWidth = 0.8 * width;

export function SolutionsCarousel() {
  const [openSlide, setOpenSlide] = useState<string | null>(null);
  const { places, panHandlers, settled, step } = useCarousel({
    count: landingSlideData.length,
    cardWidth,
    onSettled: () => setOpenSlide(null),
  });

  const arrowKeys = {
    onKeyDown: ({ nativeEvent: { key } }: { nativeEvent: { key: string } }) => {
      if (key === 'ArrowLeft') step(-1);
      if (key === 'ArrowRight') step(1);
    },
  };

  return (
    <View {...arrowKeys} style={styles.section}>
      <View {...panHandlers} style={[styles.cards, takesSidewaysSwipes]}>
        {landingSlideData.map((slide, index) => (
          <Animated.View key={slide.id} style={[styles.card, places[index]]}>
            <SlideCard
              slide={slide}
              open={slide.id === openSlide}
              reachable={index === settled}
              onToggle={() => setOpenSlide(slide.id === openSlide ? null : slide.id)}
            />
          </Animated.View>
        ))}
      </View>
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

/** A browser leaves sideways swipes to the cards, and marks no text in a drag; the toolkit's types lack these styles. */
const takesSidewaysSwipes: object = { touchAction: 'pan-y', userSelect: 'none' };

const styles = StyleSheet.create({
  section: { marginBottom: moderateScale(24), marginTop: moderateScale(32) },
  cards: { height: CARD_HEIGHT, overflow: 'hidden', width },
  card: { left: (width - cardWidth) / 2, position: 'absolute', width: cardWidth },
  controls: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'center' },
  arrow: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  dot: { backgroundColor: colors.lowGrey, borderRadius: 4, height: 8, width: 8 },
  settledDot: { backgroundColor: colors.buttonColor, width: 20 },
});
