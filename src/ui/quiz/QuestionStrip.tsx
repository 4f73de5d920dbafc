import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { ScrollRow } from '../ScrollRow';
import { Touchable } from '../Touchable';
import { formatNumber } from './formatNumber';

type QuestionStripProps = {
  count: number;
  /** The places of the answered questions. */
  answered: readonly number[];
  current: number;
  onOpen: (place: number) => void;
};

/** Where the reader is, and which questions are answered. */
export function QuestionStrip({ count, answered, current, onOpen }: QuestionStripProps) {
  const row = useRef<ScrollView>(null);
  // The box before it stays in sight.
  useEffect(() => row.current?.scrollTo({ x: (current - 1) * (BOX + GAP) }), [current]);

  return (
    <View style={styles.row}>
      <View accessible accessibilityLiveRegion="polite">
        <Text style={styles.label}>Question</Text>
        <Text style={styles.count}>
          {formatNumber(current + 1)}/{formatNumber(count)}
        </Text>
      </View>
      <View style={styles.strip}>
        <ScrollRow ref={row} contentContainerStyle={styles.boxes}>
          {Array.from({ length: count }, (_, place) => {
            const isCurrent = place === current;
            const isAnswered = answered.includes(place);
            return (
              <Touchable
                // biome-ignore lint/suspicious/noArrayIndexKey: a box stands for a place
                key={place}
                accessibilityLabel={`Question ${formatNumber(place + 1)}${isAnswered ? ', answered' : ''}`}
                aria-current={isCurrent}
                onPress={() => onOpen(place)}
                style={[styles.box, isCurrent && styles.current, isAnswered && styles.answered]}
              >
                {isAnswered ? (
                  <AppIcon name="Logo-Tick" size={moderateScale(18)} color={colors.darkBlue} />
                ) : (
                  <Text style={[styles.number, isCurrent && styles.currentNumber]}>{formatNumber(place + 1)}</Text>
                )}
              </Touchable>
            );
          })}
        </ScrollRow>
      </View>
    </View>
  );
}

const BOX = moderateScale(36);
const GAP = 8;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: moderateScale(16) },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  count: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  strip: { flex: 1 },
  boxes: { gap: GAP },
  box: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: 8,
    height: BOX,
    justifyContent: 'center',
    width: BOX,
  },
  current: { backgroundColor: colors.dimGray },
  answered: { backgroundColor: colors.Highlight },
  number: { color: colors.dimGray, fontFamily: fonts.medium, fontSize: size.title },
  currentNumber: { color: colors.primaryWhite },
});
