import { StyleSheet, View } from 'react-native';
import { FormField } from '@/ui/form/FormField';
import type { EditorOption } from '../values';
import { LinedButton } from './LinedButton';
import { firstOption } from './questionRules';
import { TextInputWithButtons } from './TextInputWithButtons';

type OptionsFieldProps = {
  options: EditorOption[];
  onChange: (options: EditorOption[]) => void;
  error?: string;
  /** How many there can be. */
  most?: number;
};

/** The answers that a question offers, one of them the right one. */
export function OptionsField({ options, onChange, error, most = Number.POSITIVE_INFINITY }: OptionsFieldProps) {
  const add = () => onChange([...options, { ...firstOption, id: (options.at(-1)?.id ?? -1) + 1 }]);
  const remove = (id: number) => onChange(options.filter((option) => option.id !== id));
  const markCorrect = (id: number) => onChange(options.map((option) => ({ ...option, selected: option.id === id })));
  const write = (id: number, text: string) =>
    onChange(options.map((option) => (option.id === id ? { ...option, text } : option)));

  return (
    <>
      <FormField label="Options" error={error}>
        <View style={styles.options}>
          {options.map(({ id, text, selected }, index) => (
            <TextInputWithButtons
              key={id}
              id={id}
              option={index + 1}
              optionTxt={text}
              selected={selected}
              onToggle={markCorrect}
              onChangeText={write}
              showRemoveButton={options.length > 2}
              onRemove={remove}
            />
          ))}
        </View>
      </FormField>
      {options.length < most && <LinedButton label="+ Option" onPress={add} />}
    </>
  );
}

const styles = StyleSheet.create({ options: { gap: 10 } });
