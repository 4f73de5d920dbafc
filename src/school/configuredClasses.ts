import { askForAny } from '@/core/api/ask';
import { readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { classLabel } from '@/core/text/classes';

/** The classes that a school has. */
export const getConfigClasses = askForAny(
  (instituteId: string | null | undefined) => ({ url: Apis.GetConfigClasses(instituteId), credentials: true }),
  readTexts,
);

/** Those that nothing has been set up for yet, to choose one from. */
export function classesLeft(classes: readonly string[], setUp: readonly { studentClass: string }[]) {
  const done = new Set(setUp.map(({ studentClass }) => studentClass.toUpperCase()));
  const left = classes.filter((name) => !done.has(name.toUpperCase()));
  return left.length > 0
    ? left.map((name) => ({ value: name, label: classLabel(name) }))
    : [{ value: '', label: 'No options' }];
}
