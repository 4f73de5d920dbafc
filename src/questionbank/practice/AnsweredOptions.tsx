import { OptionRows } from '@/assessment/results/OptionRows';
import { colors } from '@/core/theme';
import { verdictColors } from './verdictColors';

type AnsweredOptionsProps = {
  options: readonly string[];
  /** Both count from 1. */
  chosen: number | undefined;
  correct: number | undefined;
};

/** The options of a question that has been answered. */
export const AnsweredOptions = ({ options, chosen, correct }: AnsweredOptionsProps) => (
  <OptionRows
    options={options.map((question, place) => ({ id: place + 1, question }))}
    chosen={chosen}
    correct={correct}
    colorsOf={({ isChosen, isCorrect }) => ({
      ring: colors.silver,
      text: isCorrect ? verdictColors.right : isChosen ? verdictColors.wrong : colors.primaryBlack,
    })}
  />
);
