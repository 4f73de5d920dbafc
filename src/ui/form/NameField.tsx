import { useState } from 'react';
import { lettersOnly } from './formRules';
import { TextField, type TextFieldProps } from './TextField';

type NameFieldProps = TextFieldProps & {
  /** What it takes of a text. */
  clean?: (text: string) => string;
};

/** A name, of letters from A to Z only. What it leaves out is told until the field is emptied or filled in otherwise. */
export function NameField({ clean = lettersOnly, onChangeText, error, ...field }: NameFieldProps) {
  const [entered, setEntered] = useState({ name: '', leftOut: '' });
  const notice =
    entered.leftOut && entered.name === field.value?.trim()
      ? `Only the letters A to Z can be entered here. Left out: ${entered.leftOut}`
      : '';

  return (
    <TextField
      {...field}
      onChangeText={(text) => {
        const name = clean(text);
        const missing = [...text].filter((sign) => !clean(sign)).map((sign) => (sign.trim() ? sign : 'blank'));
        setEntered({
          name: name.trim(),
          leftOut: missing.length > 0 ? [...new Set(missing)].join(' ') : text && entered.leftOut,
        });
        onChangeText?.(name);
      }}
      error={error || notice}
    />
  );
}
