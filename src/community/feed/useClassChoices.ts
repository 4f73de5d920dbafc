import { notLoaded } from '@/ui/form/notLoaded';
import { useEnabledClasses } from './useEnabledClasses';

/** The classes a school may have, for a `ChoiceField` or a `ChipsField`. */
export function useClassChoices() {
  const classes = useEnabledClasses();
  return {
    choices: classes.data?.map(({ name, description }) => ({ value: name, label: description ?? name })) ?? null,
    notice: notLoaded(classes, 'classes'),
  };
}
