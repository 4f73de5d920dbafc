/*
 * Renders a centred title with a line of text below it, both worded by the caller, and keeps no
 * state of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

/**
 * Both are required, since the component has no default wording.
 */
type NoQuestionsProps = { title: string; text: string };

/** Stands in place of questions, and says what can be done about it. */
export const NoQuestions = ({ title, text }: NoQuestionsProps) => (
  <View style={styles.place}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * `gap` separates the two texts, so neither needs a margin.
 */
const styles = StyleSheet.create({
  place: { gap: 8, padding: moderateScale(30) },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title, textAlign: 'center' },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
});
