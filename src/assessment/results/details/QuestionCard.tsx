/*
 * Shows one question with its number and text, and unfolds to the options when the parent says so.
 * It keeps no state: View while closed and Close while open call the same `onToggle`, and the
 * answer comes back as `open`. The radio buttons serve for reading here, since a press on them
 * changes nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CustomRadioButton } from '@/ui/CustomRadioButton';
import { cardLook } from '@/ui/cardLook';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { RoundAction } from '@/ui/RoundAction';
import { SmallButton } from '@/ui/SmallButton';
import type { StoredQuestion } from '../../form/records';

type QuestionCardProps = {
  question: StoredQuestion;
  /** Its place in the assessment, counted from 1. */
  number: number;
  /**
   * The parent works this out by comparing the question's id with the one it holds.
   */
  open: boolean;
  /** Opens it, or closes it again. */
  onToggle: () => void;
  /**
   * Offered while the card is open, and only for a question with a comment or an attachment.
   */
  onViewAnswer: () => void;
};

/** A question of an assessment; open, it shows the options with the right one marked. */
export function QuestionCard({ question, number, open, onToggle, onViewAnswer }: QuestionCardProps) {
  // Where no right option is stored, 0 goes to the radio buttons in its place.
  const { questionText, options, correctOption, attachment, comment } = question;
  const title = `Question ${number}`;

  // The number is part of the label of the round button, as in "View Question 2", so that a screen
  // reader can tell one card's button from another's.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.question}>{questionText}</Text>
        </View>
        {!open && <RoundAction glyph="View" label={`View ${title}`} onPress={onToggle} />}
      </View>
      {open && (
        <>
          <HorizontalLine />
          <Text style={styles.title}>Options</Text>
          <CustomRadioButton
            label="Options"
            options={options.map((option) => option.question)}
            index={number - 1}
            correctOption={correctOption ?? 0}
            onSelect={ignorePress}
          />
          <View style={styles.actions}>
            {Boolean(attachment || comment) && <SmallButton label="View Answer" onPress={onViewAnswer} />}
            <SmallButton label="Close" onPress={onToggle} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Stands outside the component, so it is the same function on each render.
 */
const ignorePress = () => {};

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 12, padding: moderateScale(14) },
  head: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  question: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  actions: { flexDirection: 'row', gap: 12, justifyContent: 'flex-end' },
});
