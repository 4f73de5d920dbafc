import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';

type AnswerRowProps = {
  text: string;
  /** Counts from 0, and gives the letter. */
  place: number;
  correct: boolean;
};

export const AnswerRow = ({ text, place, correct }: AnswerRowProps) => (
  <View style={[styles.row, correct && styles.correct]}>
    <View {...(correct ? { role: 'img', 'aria-label': 'Correct option' } : { 'aria-hidden': true })}>
      <AppIcon name="Logo-Tick" size={moderateScale(16)} color={correct ? RIGHT : colors.lavenderGray} />
    </View>
    <Text style={styles.text}>{`${String.fromCharCode(FIRST_LETTER + place)}) ${text}`}</Text>
  </View>
);

const RIGHT = '#aee249';
const FIRST_LETTER = 'a'.charCodeAt(0);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    borderRadius: 8,
    flexDirection: 'row',
    gap: 10,
    padding: 10,
  },
  correct: { backgroundColor: '#f1f9df' },
  text: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.title },
});
