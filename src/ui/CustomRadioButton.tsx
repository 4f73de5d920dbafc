import { useState } from 'react';
import { colors } from '@/core/theme';
import { RadioRows } from './quiz/RadioRows';

type CustomRadioButtonProps = {
  /** What a screen reader calls the options together. */
  label: string;
  options: readonly string[];
  /** Told the pressed option and `index`. */
  onSelect: (option: string, index: number) => void;
  /** Of the question that the options belong to. */
  index: number;
  /** Marks this option, counted from 1, whatever is pressed. */
  correctOption?: number;
};

/** The options of a question, one of which can be picked. */
export function CustomRadioButton({ label, options, onSelect, index, correctOption }: CustomRadioButtonProps) {
  const [pressed, setPressed] = useState<string>();

  return (
    <RadioRows
      label={label}
      options={options}
      isMarked={(place) => (correctOption === undefined ? options[place] === pressed : place + 1 === correctOption)}
      color={correctOption === undefined ? undefined : colors.dimGray}
      onPress={(place) => {
        const option = options[place] ?? '';
        setPressed(option);
        onSelect(option, index);
      }}
    />
  );
}
