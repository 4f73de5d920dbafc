import { classOption } from '@/core/text/classes';
import { toProperCase } from '@/core/text/wording';
import type { InstituteUser } from '@/school/committee/api';
import type { Choice } from '@/ui/form/ChoiceField';
import type { MagazineConfig } from './records';

/** Who may still get a magazine: everybody has one at most. */
export const freeUsers = (users: readonly InstituteUser[], configs: readonly MagazineConfig[]): Choice[] =>
  users
    .filter(({ userId, type }) => type !== 'ADMIN1' && !configs.some((config) => config.userId === userId))
    .map(({ userId, username, type }) => ({ value: userId, label: username, note: toProperCase(type) }));

/** The classes without a magazine. */
export const freeClasses = (classes: readonly string[], configs: readonly MagazineConfig[]): Choice[] =>
  classes
    .filter((name) => !configs.some(({ studentClass }) => studentClass.includes(name)))
    .map((name) => ({ value: name, label: classOption(name) }));
