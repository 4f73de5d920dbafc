/*
 * Creates one community and hands it to the functions that put the community's routes on the app,
 * so these work on the same object. The community has to exist before the first of them runs, and
 * Hono tries routes in the order they are added, which matters where two paths could match the
 * same request. What is returned is a set of functions for the caller, partly made here and partly
 * passed on from the approvals and the acceptance.
 */
import type { Hono } from 'hono';
import type { Files } from '../files';
import { addMagazine } from '../magazine';
import type { People } from '../people';
import type { Sessions } from '../sessions';
import { addAcceptance } from './acceptance';
import { addApprovals } from './approvals';
import { addCategoryMembers } from './categoryMembers';
import { addComments } from './comments';
import { addCommittee } from './committeePages';
import { createCommunity } from './community';
import { addFeeds } from './feeds';
import { addFigures } from './figures';
import { addForumPages } from './forumPages';
import { addLibrary } from './library';
import { addProjectMagazine } from './projectMagazine';
import { addProjects } from './projectPages';
import { addReactions } from './reactions';
import { addReports } from './reports';
import { addRights } from './rights';
import { addSummaries } from './summaries';
import { addWriting } from './writing';

/** Gives what a test or a demonstration can order. */
export function addCommunity(app: Hono, people: People, files: Files, sessions: Sessions) {
  const community = createCommunity(people, sessions);
  addFeeds(app, community, sessions);
  addReactions(app, community, sessions);
  addComments(app, community, sessions);
  addRights(app, community, sessions);
  addFigures(app, community, sessions);
  addCategoryMembers(app, community, sessions);
  addLibrary(app, community);
  addProjects(app, community, sessions);
  addProjectMagazine(app, community, files, sessions);
  addMagazine(app, community, files, sessions);
  addReports(app, community, sessions);
  addWriting(app, community, files, sessions);
  addForumPages(app, community, sessions);
  addSummaries(app, community, sessions);
  addCommittee(app, people, community, sessions);
  // The spreads come last, so a function of the same name in one of them would replace the one
  // written above it.
  return {
    // The students are collected at the time of the call, not when the routes are added. Teachers,
    // schools and individuals are left out and keep their place in the committee.
    suspendCommitteeStudents() {
      const students = community.members.everybody().filter(({ type }) => type === 'CANDIDATE');
      community.committee.suspend(students.map(({ userId }) => userId));
    },
    approveProjects: community.projectBook.approveAll,
    ...addApprovals(app, community, sessions),
    ...addAcceptance(app, sessions),
  };
}
