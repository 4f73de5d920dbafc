/*
 * Sets up the magazine of one school: picks the posts fit to print, marks some as saved for the
 * next issue and adds the routes. Posts already reported at this point are dropped first, so
 * neither the marks nor the issues contain them.
 */
import type { Hono } from 'hono';
import type { Community } from '../community/community';
import { accounts } from '../data/accounts';
import { savedPosts } from '../data/magazine';
import type { Files } from '../files';
import type { Sessions } from '../sessions';
import { addCompilers } from './compilers';
import { addMagazineIssues } from './issues';
import { addSavedPosts } from './savedPosts';

const school = accounts.institute.user.id;

/** A school's own magazine: who makes it, what is collected for it, and what has come out. */
export function addMagazine(app: Hono, community: Community, files: Files, sessions: Sessions) {
  const reported = new Set(community.reportedEntities.map(({ entityId }) => entityId));
  const printable = community.published(school).filter(({ id }) => !reported.has(id));
  // Places 1, 4, 7 and so on are taken, counted before posts with an entityId drop out.
  const waiting = printable.filter(({ entityId }, place) => !entityId && place % 3 === 1);
  // The saved posts are looked up by this same key: school, space, post id.
  for (const post of waiting.slice(0, savedPosts)) community.inMagazine.add(`${school} ${post.id}`);
  addCompilers(app, community, sessions);
  addSavedPosts(app, community, sessions);
  addMagazineIssues(app, community, printable, files, sessions);
}
