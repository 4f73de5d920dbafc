import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { appWindow } from '@/device/window';
import { AppIcon } from '@/ui/icons/AppIcon';
import { showSnackbar } from '@/ui/snackbar';
import { useMotionAllowed } from '@/ui/useMotionAllowed';
import { useTask } from '@/ui/useTask';
import { type Deck, getDeckNewsList } from './api';

export function DeckCard({ data: { name, Images } }: { data: Deck }) {
  const navigation = useNavigation();
  const { busy, run } = useTask(() =>
    showSnackbar('The deck could not be opened. Please try again.', { isFailure: true }),
  );

  const getDeckCardNews = () =>
    run(async () => {
      const reply = await getDeckNewsList(name);
      const newsData = (reply?.status === 200 && reply.data) || [];
      if (!newsData[0]) throw new Error('No articles in the deck');
      // Whoever has left meanwhile is not called back.
      if (!navigation.isFocused()) return;
      const params = { item: newsData[0], newsData, page: 'deck' };
      navigation.navigate('NewsNavigation', { screen: 'NewsDetails', params });
    });

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      aria-busy={busy}
      onPress={getDeckCardNews}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.deck}>
        <PictureStrip images={Images} />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.arrow}>
        {busy ? (
          <ActivityIndicator size="small" color={colors.primaryWhite} />
        ) : (
          <AppIcon name="Right-Angle-Arrow_Bold" size={16} color={colors.primaryWhite} />
        )}
      </View>
    </Pressable>
  );
}

const TIME_PER_PICTURE = 3000;

/** Moves on by one picture at a time, and from the last back to the first. */
function PictureStrip({ images }: { images: string[] }) {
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
      // The card around it is what the keyboard stops at.
      tabIndex={-1}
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

export const cardFrame = {
  backgroundColor: colors.primaryWhite,
  borderRadius: 12,
  boxShadow: '0 2px 6px #00000026',
  flexDirection: 'row',
  overflow: 'hidden',
} as const;

const styles = StyleSheet.create({
  card: cardFrame,
  pressed: { opacity: 0.8 },
  deck: { flex: 1, gap: 8, paddingVertical: 12 },
  strip: { gap: GAP, minHeight: PICTURE.height, paddingHorizontal: 12 },
  picture: { ...PICTURE, backgroundColor: colors.lavenderGray, borderRadius: 10 },
  name: {
    color: colors.primaryBlack,
    fontFamily: fonts.bold,
    fontSize: size.title,
    paddingHorizontal: 12,
    textTransform: 'capitalize',
  },
  arrow: { alignItems: 'center', backgroundColor: colors.OldPink, justifyContent: 'center', width: 36 },
});
