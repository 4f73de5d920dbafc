import type { TopicOption } from './useTopicsForm';

/** The options that hold the typed text, and whether it is the name of none. */
export function matchOptions(options: readonly TopicOption[], typed: string) {
  const wanted = typed.toLowerCase();
  return {
    shown: options.filter(({ label }) => label.toLowerCase().includes(wanted)),
    isNew: wanted !== '' && !options.some(({ label }) => label.toLowerCase() === wanted),
  };
}
