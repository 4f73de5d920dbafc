/*
 * Sets up the whole question bank on the app: one bank in memory and one members object, shared by
 * all the groups of routes, so a question or try added by one is seen at once by the others.
 */
import type { Hono } from 'hono';
import { createMembers } from '../community/members';
import type { Files } from '../files';
import type { People } from '../people';
import type { School } from '../school';
import type { Sessions } from '../sessions';
import { createBank } from './bank';
import { addDownloads } from './downloads';
import { addLibrary } from './library';
import { addPractice } from './practice';
import { seed } from './seed';
import { addSummaries } from './summaries';
import { addWriting } from './writing';

type Surroundings = { people: People; files: Files; school: Omit<School, 'orders'> };

/** Writing multiple-choice questions, practising with them, and printing them. */
export function addQuestionBank(app: Hono, { people, files, school }: Surroundings, sessions: Sessions) {
  const { boards, faculty, schools } = school;
  const bank = createBank();
  const members = createMembers(people, sessions);
  // The bank starts empty, and the seed reads teachers and boards, so those must be filled before
  // this call.
  seed(bank, { people, members, faculty, boards, files });

  addLibrary(app, bank, schools, sessions);
  addWriting(app, { bank, members, faculty, boards, files }, sessions);
  addPractice(app, bank, members, sessions);
  addSummaries(app, { bank, members, faculty, schools }, sessions);
  addDownloads(app, bank, members, sessions);
}
