import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

type QuestionOptionsProps = {
  options: readonly string[];
  /** Counts from 1. */
  correct: number | undefined;
};

export const QuestionOptions = ({ options, correct }: QuestionOptionsProps) => (
  <View role="list" style={styles.options}>
    {options.map((text, place) => {
      const isCorrect = place + 1 === correct;
      return (
        <View key={String(place)} role="listitem" style={styles.option}>
          <View
            {...(isCorrect && { role: 'img', 'aria-label': 'Correct option' })}
            style={[styles.circle, isCorrect && styles.filled]}
          />
          <Text style={styles.text}>{text}</Text>
        </View>
      );
    })}
  </View>
);

const CIRCLE = moderateScale(14);

const styles = StyleSheet.create({
  options: { gap: 10 },
  option: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  circle: { borderColor: colors.silver, borderRadius: CIRCLE / 2, borderWidth: 1.5, height: CIRCLE, width: CIRCLE },
  filled: { backgroundColor: colors.Highlight, borderColor: colors.Highlight },
  text: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.title },
});
