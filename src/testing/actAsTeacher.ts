import { actAs } from '@/core/session/acting';
import { profiles } from '../../backend/data/accounts';

/** For a test that has signed in as "faculty": switches to that teacher's profile at the school. */
export async function actAsTeacher() {
  const teacher = profiles.faculty.find(({ id }) => id === 'faculty-tomas');
  const { id, userId, customUrl, instituteId } = teacher ?? {};
  await actAs({ type: 'FACULTY', id, userId, customUrl, instituteId });
}
