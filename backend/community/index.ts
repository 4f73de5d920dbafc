import type { Hono } from 'hono';
import type { Files } from '../files';
import type { People } from '../people';
import type { Sessions } from '../sessions';
import { addAcceptance } from './acceptance';
import { addCategoryMembers } from './categoryMembers';
import { addComments } from './comments';
import { addCommittee } from './committee';
import { createCommunity } from './community';
import { addFeeds } from './feeds';
import { addFigures } from './figures';
import { addForumPages } from './forumPages';
import { addLibrary } from './library';
import { addProjects } from './projects';
import { addReactions } from './reactions';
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
  addProjects(app, community);
  addForumPages(app, community, sessions);
  addSummaries(app, community, sessions);
  addCommittee(app, community.committee, community.members, sessions);
  return {
    suspendCommitteeStudents: community.committee.suspendStudents,
    ...addWriting(app, community, files, sessions),
    ...addAcceptance(app, sessions),
  };
}
