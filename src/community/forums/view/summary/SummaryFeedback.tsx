import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { SmallButton } from '@/ui/SmallButton';

type SummaryFeedbackProps = {
  onRate: (answer: 'LIKE' | 'DISLIKE') => void;
};

/** Asks whether a summary was of use. */
export const SummaryFeedback = ({ onRate }: SummaryFeedbackProps) => (
  <View style={styles.place}>
    <Text style={styles.question}>Was this summary helpful?</Text>
    <View style={styles.buttons}>
      <SmallButton glyph="Like_Stroke" label="Like" onPress={() => onRate('LIKE')} />
      <SmallButton glyph="Dislike_Stroke" label="Dislike" onPress={() => onRate('DISLIKE')} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { borderTopColor: colors.lightGray, borderTopWidth: 1, gap: 10, paddingTop: 12 },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  buttons: { flexDirection: 'row', gap: 10 },
});
