/*
 * Lets a student start an assessment and refuses a second start. The attempts are kept in memory,
 * and a start is recorded at once, before anything is handed in.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { People } from '../people';
import { refuse, reply } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';

/** A student takes an assessment once. */
export function addAttempts(app: Hono, people: People, { signedIn }: Sessions) {
  const attempts = new Set<string>();
  app.post('/assignment/submit/initiate', signedIn, async (context) => {
    const { assignmentId, instituteId, userId } = await readFields(context);
    const student = people.profiles.user.find((each) => each.userId === required(userId, 'userId'));
    // An unknown student has no school to match, and so gets the same 404 as one from another
    // school.
    if (student?.instituteId !== required(instituteId, 'instituteId')) refuse(404, 'No such student');
    const attempt = `${required(assignmentId, 'assignmentId')} ${userId}`;
    if (attempts.has(attempt)) refuse(409, 'Already attempted');
    // Nothing is awaited between the check and this line, so two requests at once cannot both get
    // through.
    attempts.add(attempt);
    return reply(context, 201, randomUUID());
  });
}
