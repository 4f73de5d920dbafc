import { toProperCase } from '@/core/text/wording';
import type { Choice } from '@/ui/form/ChoiceField';
import type { Search } from '../SearchBar';
import type { CommitteeMember, InstituteUser } from './api';

export function statusOf({ deleted, status }: CommitteeMember) {
  if (deleted) return 'Deleted';
  return status === 'ENABLE' ? 'Active' : 'Inactive';
}

export function findMembers(members: readonly CommitteeMember[], { by, text }: Search) {
  if (!text.trim()) return members;
  return members.filter(({ username, studentClass }) =>
    by === 'name' ? username.toLowerCase().includes(text.toLowerCase()) : studentClass.includes(text),
  );
}

/** Who may still join the committee: administrators never do. */
export function newMemberChoices(users: readonly InstituteUser[], members: readonly CommitteeMember[]): Choice[] {
  const known = new Set(members.map(({ userId }) => userId));
  return users
    .filter(({ userId, type }) => type !== 'ADMIN' && !known.has(userId))
    .map(({ userId, username, type }) => ({ value: userId, label: username, note: toProperCase(type) }));
}

export type MemberValues = { user: Choice | null; studentClass: string[] };

export const memberErrors = ({ user, studentClass }: MemberValues) => ({
  user: user ? '' : 'Please select a user',
  studentClass: studentClass.length > 0 ? '' : 'Please select at least one class to proceed',
});
