import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { appWindow } from '@/device/window';
import { useMotionAllowed } from '@/ui/useMotionAllowed';

const TIME_PER_PICTURE = 3000;

/** Moves on by one picture at a time, and from the last back to the first. */
export function PictureStrip({ images }: { images: string[] }) {
  const strip = useRef<ScrollView>(null);
  const motionAllowed = useMotionAllowed();

  useEffect(() => {
    if (!motionAllowed || images.length === 0) return;
    let position = 0;
    const timer = setInterval(() => {
      position = (position + 1) % images.length;
      strip.current?.scrollTo({ x: position * STEP });
    }, TIME_PER_PICTURE);
    return () => clearInterval(timer);
  }, [motionAllowed, images.length]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={STEP}
      decelerationRate="fast"
      // The card around it is what the keyboard stops at, and screen readers name.
      tabIndex={-1}
      aria-hidden
      contentContainerStyle={styles.strip}
    >
      {images.map((address) => (
        <Picture key={address} source={address} transition={150} style={styles.picture} />
      ))}
    </ScrollView>
  );
}

const GAP = 8;
const width = Math.round(appWindow.width / 3);
export const PICTURE = { width, height: Math.round(width * 0.6) };
const STEP = PICTURE.width + GAP;

const styles = StyleSheet.create({
  strip: { gap: GAP, minHeight: PICTURE.height, paddingHorizontal: 12 },
  picture: { ...PICTURE, backgroundColor: colors.lavenderGray, borderRadius: 10 },
});
