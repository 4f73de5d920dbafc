/*
 * Draws one tappable row of the card list: the thumbnail at the left, the title and the day from
 * `cardDate` beside it. It keeps no state; the caller decides through `onPress` where a tap leads.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { FlashCard } from '@/core/navigation/routes';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import { Touchable } from '@/ui/Touchable';
import { cardDate } from './records';

export const FlashcardRow = ({ card, onPress }: { card: FlashCard; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Picture
      source={card.thumbnail?.attachmentUrl}
      recyclingKey={card.id}
      contentFit="contain"
      transition={150}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <Text numberOfLines={5} style={styles.title}>
        {card.title}
      </Text>
      <Text style={styles.date}>{cardDate(card.date)}</Text>
    </View>
  </Touchable>
);

/**
 * Has to stand above `styles`, which reads it while the module loads.
 */
const PICTURE = moderateScale(isTablet ? 60 : 96);

/**
 * `flex: 1` on `texts` gives the title the width left of the row, so a long one wraps instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  row: { ...cardLook, alignItems: 'center', flexDirection: 'row', gap: moderateScale(12), padding: moderateScale(10) },
  picture: { backgroundColor: colors.lavenderGray, borderRadius: 8, height: PICTURE, width: PICTURE },
  texts: { flex: 1, gap: 4 },
  title: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  date: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
