import { useLoad } from '@/core/api/useLoad';
import { getEnableClassList } from './api';

/** The classes a school may have, for a `ChoiceField` or a `ChipsField`. */
export function useClassChoices() {
  const { data, failed, reload } = useLoad(['enabled classes'], getEnableClassList);
  return {
    choices: data?.map(({ name, description }) => ({ value: name, label: description ?? name })) ?? null,
    notice: failed && !data ? { text: 'The classes could not be loaded.', onRetry: reload } : undefined,
  };
}
