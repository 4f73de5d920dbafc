/*
 * Builds the parts of the school backend, registers their routes on one app and hands the shared
 * objects back to the caller. The stores come first and are passed into the functions that add
 * routes, so all routes work on the same schools, boards and faculty.
 */
import type { Hono } from 'hono';
import type { Files } from '../files';
import { createConfigs } from '../newsletters/configs';
import type { People } from '../people';
import type { Sessions } from '../sessions';
import { addAdmins } from './admins';
import { addBoards, createBoards } from './boards';
import { addClasses } from './classes';
import { addCurriculum } from './curriculum';
import { createFaculty } from './faculty';
import { addFaculty } from './facultyPages';
import { addLookups } from './lookups';
import { createSchools } from './schools';
import { seedFaculty } from './seedFaculty';
import { addTax } from './tax';

export type School = ReturnType<typeof addSchool>;

/** Everything by which a school is run. Gives what a test or a demonstration can order. */
export function addSchool(app: Hono, people: People, files: Files, sessions: Sessions) {
  const schools = createSchools(people, sessions);
  const boards = createBoards();
  // This needs schools to exist already: createFaculty makes profiles for the active seeded
  // teachers at once and reads their school's profile for it.
  const faculty = createFaculty(people, schools, seedFaculty());
  addLookups(app, people, sessions);
  const newsletters = createConfigs();
  addClasses(app, schools, newsletters, sessions);
  addBoards(app, boards, schools, sessions);
  const curriculum = addCurriculum(app, boards, schools, people, sessions);
  addFaculty(app, faculty, schools, sessions);
  const admins = addAdmins(app, people, schools, sessions);
  // These are actions without a route in this function. One acceptance covers teachers and
  // administrators together, since both kinds of invitation may be open.
  const orders = {
    ...addTax(app, schools, files, sessions),
    forgetPrefixes: curriculum.forgetPrefixes,
    /** Everybody who has been asked to work for a school says yes. */
    acceptInvitations() {
      faculty.acceptInvitations();
      admins.acceptInvitations();
    },
  };
  return { boards, curriculum, faculty, newsletters, schools, orders };
}
