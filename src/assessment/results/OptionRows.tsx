import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { RadioMark } from '@/ui/form/RadioMark';
import { outcomeColors } from './answerViews';
import type { Option } from './records';

type OptionRowsProps = {
  options: readonly Option[];
  /** The ids of the two. */
  chosen?: number;
  correct?: number;
  colorsOf?: (option: { isChosen: boolean; isCorrect: boolean }) => OptionColors;
};

/** The dot of the chosen option has the colour of its ring. */
type OptionColors = { ring: string; text: string };

const sheetColors: OptionRowsProps['colorsOf'] = ({ isChosen, isCorrect }) => ({
  ring: colors.silver,
  text: isCorrect ? outcomeColors.right : isChosen ? outcomeColors.wrong : colors.primaryBlack,
});

/** The options of an answered question. */
export const OptionRows = ({ options, chosen, correct, colorsOf = sheetColors }: OptionRowsProps) => (
  <View role="list" style={styles.options}>
    {options.map(({ id, question }) => {
      const isChosen = id === chosen;
      const isCorrect = id === correct;
      const { ring, text } = colorsOf({ isChosen, isCorrect });
      const marks = [isChosen && 'Your answer', isCorrect && 'Correct option'].filter(Boolean).join(', ');
      return (
        <View key={id} role="listitem" style={styles.option}>
          {/* Says what the colours show. */}
          <View {...(marks && { role: 'img', 'aria-label': marks })}>
            <RadioMark chosen={isChosen} color={ring} diameter={RING} />
          </View>
          <Text style={[styles.text, { color: text }]}>{question}</Text>
        </View>
      );
    })}
  </View>
);

const RING = moderateScale(18);

const styles = StyleSheet.create({
  options: { gap: 12 },
  option: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  text: { flex: 1, fontFamily: fonts.regular, fontSize: size.title },
});
