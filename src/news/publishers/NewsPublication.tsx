/*
 * Draws a publisher as a card with logo and title, and a press hands the publisher to the function
 * from useOpenPublisher.
 */
import { StyleSheet, Text } from 'react-native';
import type { Publication } from '@/core/records/articles';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import { Touchable } from '@/ui/Touchable';
import { useOpenPublisher } from './useOpenPublisher';

/** A publisher's card, which opens its news. */
export function NewsPublication({ item }: { item: Publication }) {
  const openPublisher = useOpenPublisher();
  const { title, imageUrl } = item;

  // A publisher whose image is null shows its title alone, centred in a card of the same size.
  return (
    <Touchable accessibilityLabel={title} onPress={() => openPublisher(item)} style={styles.card}>
      {imageUrl !== null && <Picture source={imageUrl} contentFit="contain" transition={150} style={styles.logo} />}
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * Spread into the card's style below and exported, so that a layout which needs the card's size
 * can use the same numbers.
 */
export const publicationSize = {
  height: moderateScale(isLargeScreen ? 60 : 100),
  width: moderateScale(isLargeScreen ? 70 : 150),
};

/**
 * Later keys win: `cardLook` could override the size, and the properties written after it override
 * both.
 */
const styles = StyleSheet.create({
  card: {
    ...publicationSize,
    ...cardLook,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 6,
  },
  logo: { height: moderateScale(isLargeScreen ? 30 : 60), width: '100%' },
  title: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title, maxWidth: '100%' },
});
