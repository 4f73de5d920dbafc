import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useParams } from '@/core/navigation/useParams';
import { settings } from '@/core/settings';
import { colors } from '@/core/theme';
import { handleBackKey } from '@/device/backKey';
import { Notice } from '@/ui/Notice';
import { Pager } from '@/ui/Pager';
import { RoundButton } from '@/ui/RoundButton';
import { shareLink } from '@/ui/shareLink';
import { HorizontalSlider } from './HorizontalSlider';
import { useArrowKeys } from './useArrowKeys';
import { useCardPlace } from './useCardPlace';

/** Flash cards over the whole screen: one below the other, with the pages of each side by side. */
export function FlashcardDetails() {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const { cardIndex = 0, cardList: cards = [] } = useParams('FlashcardDetails');
  const place = useCardPlace(cards, cardIndex);
  const keyboard = useArrowKeys(place);
  const { card, page, playing, showCard, showPage, play } = place;
  const current = cards[card];

  useFocusEffect(useCallback(() => handleBackKey(navigation.goBack), [navigation]));

  return (
    <View role="group" aria-label={current?.title} {...keyboard} style={styles.screen}>
      {current ? (
        <Pager
          vertical
          count={cards.length}
          index={card}
          onIndex={showCard}
          style={styles.cards}
          renderPage={(position) => {
            const data = cards[position];
            const isCurrent = position === card;
            return (
              data && (
                <HorizontalSlider
                  data={data}
                  page={isCurrent ? page : 0}
                  onPage={(next) => showPage(position, next)}
                  playing={isCurrent && playing}
                  onPlay={play}
                />
              )
            );
          }}
        />
      ) : (
        <View style={styles.empty}>
          <Notice text="There are no records to display" />
        </View>
      )}
      <View style={[styles.buttons, { top: insets.top + 12 }]}>
        <RoundButton glyph="Previous" label="Back" onPress={navigation.goBack} />
        {current && (
          <RoundButton
            glyph="Share_Fill"
            label="Share"
            onPress={() => shareLink(`${settings.WEB_BASE_URL}flash-cards/${current.slug}`)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryBlack, flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  cards: { flex: 1 },
  empty: { backgroundColor: colors.lightGray, flex: 1, justifyContent: 'center' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: 16,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 16,
  },
});
