import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { FormError } from '@/ui/form/FormField';
import { SmallButton } from '@/ui/SmallButton';

type SummaryFeedbackProps = {
  onRate: (answer: 'LIKE' | 'DISLIKE') => void;
  /** Why the last answer was not taken. */
  failure: string;
};

/** Asks whether a summary was of use. */
export const SummaryFeedback = ({ onRate, failure }: SummaryFeedbackProps) => (
  <View style={styles.place}>
    <Text style={styles.question}>Was this summary helpful?</Text>
    <View style={styles.buttons}>
      <SmallButton glyph="Like_Stroke" label="Like" onPress={() => onRate('LIKE')} />
      <SmallButton glyph="Dislike_Stroke" label="Dislike" onPress={() => onRate('DISLIKE')} />
    </View>
    <FormError>{failure}</FormError>
  </View>
);

const styles = StyleSheet.create({
  place: { borderTopColor: colors.lightGray, borderTopWidth: 1, gap: 10, paddingTop: 12 },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  buttons: { flexDirection: 'row', gap: 10 },
});
