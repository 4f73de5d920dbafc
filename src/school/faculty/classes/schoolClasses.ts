import { getEnableClassList } from '@/community/feed/api';
import { Refusal } from '@/core/api/refusal';
import type { UserDetails } from '@/core/session';
import type { Choice } from '@/ui/form/ChoiceField';
import { getCaricullamList } from '../../curriculum/api';
import { getBoardId } from '../../getBoardId';

/** What a school has for its faculty to teach. */
export type SchoolClasses = { instituteId: string; boardId: string; classes: readonly Choice[] };

export async function loadSchoolClasses(
  user: UserDetails | null | undefined,
  instituteId: string | undefined,
): Promise<SchoolClasses> {
  if (!user || !instituteId) throw new Refusal();
  const [boardId, curriculum, enabled] = await Promise.all([
    getBoardId(user),
    getCaricullamList(instituteId),
    getEnableClassList(),
  ]);
  const classes = curriculum.flatMap(({ studentClass }) =>
    enabled
      .filter(({ name }) => name === studentClass)
      .map(({ name, description = name }) => ({ value: name, label: description })),
  );
  return { instituteId, boardId, classes };
}
