import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { Touchable } from '../Touchable';

type QuestionHeadProps = {
  /** As "Question 01". */
  title: string;
  question: string;
  /** Its options show. */
  open: boolean;
  onPress: () => void;
};

/** The part of a question that always shows; a press opens the rest. */
export const QuestionHead = ({ title, question, open, onPress }: QuestionHeadProps) => (
  <Touchable aria-expanded={open} onPress={onPress} style={styles.head}>
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.question}>{question}</Text>
    </View>
    <AppIcon
      name={open ? 'Up-Angle-Arrow_Bold' : 'Down-Angle-Arrow_Bold'}
      size={moderateScale(14)}
      color={colors.dimGray}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  head: { alignItems: 'flex-start', flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 4 },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  question: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});
