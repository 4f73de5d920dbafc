import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { QuestionHead } from '@/ui/quiz/QuestionHead';
import { SmallButton } from '@/ui/SmallButton';
import type { AnswerView } from './answerViews';
import { OptionRows } from './OptionRows';
import type { AttemptedQuestion } from './records';

type AnsweredQuestionCardProps = {
  question: AttemptedQuestion;
  /** Its place in the assessment, counted from 1. */
  number: number;
  view: AnswerView;
  onViewAnswer: () => void;
};

/** What became of a question; a press shows its options. */
export function AnsweredQuestionCard({ question, number, view, onViewAnswer }: AnsweredQuestionCardProps) {
  const [open, setOpen] = useState(false);
  const { questionText, options, correctOption, userOption, attachment, comment } = question;
  const { sign, verdict, color, border } = view.outcomeOf(question);
  const hasVerdict = open ? userOption !== undefined : view.verdictWhenClosed;
  const isExplained = userOption !== undefined && userOption !== correctOption && Boolean(attachment || comment);

  return (
    <View style={[styles.card, { borderColor: border }]}>
      <QuestionHead title={view.titleOf(number)} question={questionText} open={open} onPress={() => setOpen(!open)} />
      {open && <OptionRows options={options} chosen={userOption} correct={correctOption} />}
      {hasVerdict && (
        <Text style={[styles.verdict, { color }]}>
          {sign && <Text style={styles.sign}>{sign}</Text>}
          {sign ? ` ${verdict}` : verdict}
        </Text>
      )}
      {open && isExplained && (
        <View style={styles.action}>
          <SmallButton label="View Answer" onPress={onViewAnswer} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, borderWidth: 1, gap: 12, padding: moderateScale(14) },
  verdict: { fontFamily: fonts.medium, fontSize: size.description },
  sign: { fontFamily: 'zentrovia' },
  action: { alignItems: 'flex-start' },
});
