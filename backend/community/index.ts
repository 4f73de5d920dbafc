import type { Hono } from 'hono';
import type { Files } from '../files';
import type { People } from '../people';
import type { Sessions } from '../sessions';
import { addAcceptance } from './acceptance';
import { addComments } from './comments';
import { createCommunity } from './community';
import { addFeeds } from './feeds';
import { addFigures } from './figures';
import { addReactions } from './reactions';
import { addRights } from './rights';
import { addWriting } from './writing';

/** Gives what a test or a demonstration can order. */
export function addCommunity(app: Hono, people: People, files: Files, sessions: Sessions) {
  const community = createCommunity(people, sessions);
  addFeeds(app, community, sessions);
  addReactions(app, community, sessions);
  addComments(app, community, sessions);
  addRights(app, community, sessions);
  addFigures(app, community, sessions);
  return { ...addWriting(app, community, files, sessions), ...addAcceptance(app, sessions) };
}
