import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { outcomeColors } from './answerViews';
import type { Option } from './records';

type OptionRowsProps = {
  options: readonly Option[];
  /** The ids of the two. */
  chosen?: number;
  correct: number;
};

/** The options of an answered question. */
export const OptionRows = ({ options, chosen, correct }: OptionRowsProps) => (
  <View role="list" style={styles.options}>
    {options.map(({ id, question }) => {
      const isChosen = id === chosen;
      const marks = [isChosen && 'Your answer', id === correct && 'Correct option'].filter(Boolean).join(', ');
      return (
        <View key={id} role="listitem" style={styles.option}>
          {/* Says what the colours show. */}
          <View {...(marks && { role: 'img', 'aria-label': marks })} style={styles.ring}>
            {isChosen && <View style={styles.dot} />}
          </View>
          <Text
            style={[
              styles.text,
              isChosen && { color: outcomeColors.wrong },
              id === correct && { color: outcomeColors.right },
            ]}
          >
            {question}
          </Text>
        </View>
      );
    })}
  </View>
);

const RING = moderateScale(18);
const DOT = RING / 2;

const styles = StyleSheet.create({
  options: { gap: 12 },
  option: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  ring: {
    alignItems: 'center',
    borderColor: colors.silver,
    borderRadius: RING / 2,
    borderWidth: 2,
    height: RING,
    justifyContent: 'center',
    width: RING,
  },
  dot: { backgroundColor: colors.silver, borderRadius: DOT / 2, height: DOT, width: DOT },
  text: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.title },
});
