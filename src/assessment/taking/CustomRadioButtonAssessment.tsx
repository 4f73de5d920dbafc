import { RadioRows } from '@/ui/quiz/RadioRows';
import type { CandidateOption } from './records';

type CustomRadioButtonAssessmentProps = {
  /** The question. */
  label: string;
  options: CandidateOption[];
  /** The id of the chosen option. */
  selected: CandidateOption['id'] | undefined;
  onSelect: (option: CandidateOption) => void;
  locked: boolean;
};

export const CustomRadioButtonAssessment = ({
  label,
  options,
  selected,
  onSelect,
  locked,
}: CustomRadioButtonAssessmentProps) => (
  <RadioRows
    label={label}
    options={options.map(({ question }) => question)}
    isMarked={(place) => options[place]?.id === selected}
    onPress={(place) => {
      const option = options[place];
      if (option) onSelect(option);
    }}
    locked={locked}
  />
);
