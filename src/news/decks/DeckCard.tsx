import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { showFailure } from '@/ui/snackbar';
import { Touchable } from '@/ui/Touchable';
import { useTask } from '@/ui/useTask';
import { useNewsNavigation } from '../useNewsNavigation';
import { type Deck, getDeckNewsList } from './api';
import { PictureStrip } from './PictureStrip';

export function DeckCard({ data: { name, Images } }: { data: Deck }) {
  const { open } = useNewsNavigation();
  const { busy, run } = useTask(() => showFailure('The deck could not be opened. Please try again.'), {
    quietOnceLeft: true,
  });

  const getDeckCardNews = () =>
    run(
      () => getDeckNewsList(name),
      (newsData) => {
        if (!newsData[0]) throw new Error('No articles in the deck');
        open({ screen: 'NewsDetails', params: { item: newsData[0], newsData, page: 'deck' } });
      },
    );

  return (
    <Touchable accessibilityLabel={name} aria-busy={busy} onPress={getDeckCardNews} style={styles.card}>
      <View style={styles.deck}>
        <PictureStrip images={Images} />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.arrow}>
        {busy ? (
          <ActivityIndicator accessibilityLabel="Loading" size="small" color={colors.primaryWhite} />
        ) : (
          <AppIcon name="Right-Angle-Arrow_Bold" size={16} color={colors.primaryWhite} />
        )}
      </View>
    </Touchable>
  );
}

export const cardFrame = {
  ...cardLook,
  borderRadius: 12,
  flexDirection: 'row',
  overflow: 'hidden',
} as const;

const styles = StyleSheet.create({
  card: cardFrame,
  deck: { flex: 1, gap: 8, paddingVertical: 12 },
  name: {
    color: colors.primaryBlack,
    fontFamily: fonts.bold,
    fontSize: size.title,
    paddingHorizontal: 12,
    textTransform: 'capitalize',
  },
  arrow: { alignItems: 'center', backgroundColor: colors.OldPink, justifyContent: 'center', width: 36 },
});
