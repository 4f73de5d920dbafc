import { refuse } from '../replies';

/** How somebody stands to a school that has asked them to work for it. */
export type Standing = 'Active' | 'Inactive' | 'Request Sent' | 'Request Denied' | 'Cancelled' | 'Deleted';

type Invited = { standing: Standing };

/** The app takes a deleted person from a mark of its own. */
export const showStanding = ({ standing }: Invited) => ({
  status: standing === 'Deleted' ? 'Inactive' : standing,
  deleted: standing === 'Deleted',
});

export function checkFree(person: Invited | undefined, role: string) {
  if (person?.standing === 'Active') refuse(409, `This person is ${role} already`);
  if (person?.standing === 'Request Sent') refuse(409, 'This person has been asked already');
}

/** An invitation is taken back; who works for the school leaves it. */
export function dismiss(person: Invited) {
  if (['Cancelled', 'Deleted'].includes(person.standing)) refuse(409, 'This person has been removed already');
  person.standing = person.standing.startsWith('Request') ? 'Cancelled' : 'Deleted';
}
