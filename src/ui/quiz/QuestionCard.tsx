import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { formatNumber } from './formatNumber';

type QuestionCardProps = {
  /** Among the questions, from 0. */
  place: number;
  question: string;
  /** A hidden card keeps its marked option. */
  visible: boolean;
  /** The options. */
  children: ReactNode;
};

export const QuestionCard = ({ place, question, visible, children }: QuestionCardProps) => (
  <View style={[styles.card, !visible && styles.hidden]}>
    <View style={styles.head}>
      <Text style={styles.number}>QUESTION {formatNumber(place + 1)}</Text>
      <Text accessibilityRole="header" aria-level={2} style={styles.question}>
        {question}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.primaryWhite, borderRadius: 20, gap: moderateScale(20), padding: moderateScale(16) },
  hidden: { display: 'none' },
  // Leaves room for the clock.
  head: { gap: 6, minHeight: moderateScale(60), paddingRight: moderateScale(66) },
  number: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.description },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.header },
});
