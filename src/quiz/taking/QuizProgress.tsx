import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ScrollRow } from '@/ui/ScrollRow';
import { Touchable } from '@/ui/Touchable';
import type { QuizQuestion } from './records';
import { formatNumber, type Picks } from './rules';

type QuizProgressProps = {
  questions: QuizQuestion[];
  picks: Picks;
  current: number;
  onOpen: (place: number) => void;
};

/** Where the reader is, and which questions are answered. */
export function QuizProgress({ questions, picks, current, onOpen }: QuizProgressProps) {
  const row = useRef<ScrollView>(null);
  // The box before it stays in sight.
  useEffect(() => row.current?.scrollTo({ x: (current - 1) * (BOX + GAP) }), [current]);

  return (
    <View style={styles.row}>
      <View accessible accessibilityLiveRegion="polite">
        <Text style={styles.label}>Question</Text>
        <Text style={styles.count}>
          {formatNumber(current + 1)}/{formatNumber(questions.length)}
        </Text>
      </View>
      <View style={styles.strip}>
        <ScrollRow ref={row} contentContainerStyle={styles.boxes}>
          {questions.map(({ _id }, place) => (
            <Touchable
              key={_id}
              accessibilityLabel={`Question ${formatNumber(place + 1)}${picks[place] ? ', answered' : ''}`}
              aria-current={place === current}
              onPress={() => onOpen(place)}
              style={[styles.box, place === current && styles.current, picks[place] && styles.answered]}
            >
              {picks[place] ? (
                <AppIcon name="Logo-Tick" size={moderateScale(18)} color={colors.darkBlue} />
              ) : (
                <Text style={[styles.number, place === current && styles.currentNumber]}>
                  {formatNumber(place + 1)}
                </Text>
              )}
            </Touchable>
          ))}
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
