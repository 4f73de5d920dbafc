import { StyleSheet, View } from 'react-native';
import { OptionRows } from '@/assessment/results/OptionRows';
import type { AttemptedQuestion } from '@/assessment/results/records';
import { colors, moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { formatNumber } from '@/ui/quiz/formatNumber';
import { QuestionHead } from '@/ui/quiz/QuestionHead';
import { RadioRows } from '@/ui/quiz/RadioRows';
import { reviewBorder, reviewColors } from './reviewLook';

type QuizQuestionProps = {
  question: AttemptedQuestion;
  /** Among the questions, from 1. */
  number: number;
  open: boolean;
  onToggle: () => void;
  /** Takes an answer; without it the question is read, with its right option. */
  answering?: { chosen: number | undefined; locked: boolean; choose: (option: number) => void };
  /** Teachers see no right options. */
  forFaculty: boolean;
};

export function QuizQuestion({ question, number, open, onToggle, answering, forFaculty }: QuizQuestionProps) {
  const { questionText, options, userOption, correctOption } = question;

  return (
    <View style={[styles.card, { borderColor: answering ? colors.dimGray : reviewBorder(question) }]}>
      <QuestionHead title={`Question ${formatNumber(number)}`} question={questionText} open={open} onPress={onToggle} />
      {open &&
        (answering ? (
          <RadioRows
            label={questionText}
            options={options.map((option) => option.question)}
            isMarked={(place) => options[place]?.id === answering.chosen}
            onPress={(place) => options[place] && answering.choose(options[place].id)}
            color={colors.dimGray}
            dotColor={colors.Highlight}
            locked={answering.locked}
          />
        ) : (
          <OptionRows
            options={options}
            chosen={userOption}
            // Screen readers would say which it is.
            correct={forFaculty && userOption !== correctOption ? undefined : correctOption}
            colorsOf={(option) => reviewColors(option, forFaculty)}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, borderWidth: 1, gap: 12, padding: moderateScale(14) },
});
