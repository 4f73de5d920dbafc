import { useEnabledClasses } from './useEnabledClasses';

/** The classes a school may have, for a `ChoiceField` or a `ChipsField`. */
export function useClassChoices() {
  const { data, failed, reload } = useEnabledClasses();
  return {
    choices: data?.map(({ name, description }) => ({ value: name, label: description ?? name })) ?? null,
    notice: failed ? { text: 'The classes could not be loaded.', onRetry: reload } : undefined,
  };
}
