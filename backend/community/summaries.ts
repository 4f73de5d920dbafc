/*
 * Answers requests for a forum's summary and remembers who has rated one. The summary is put
 * together anew on each request from the description and the top-level comments. Ratings live in a
 * set in memory, so they are gone when the process ends.
 */
import type { Hono } from 'hono';
import { refuse } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';

const answer = (data: unknown) => ({ status: 200, data });
/**
 * Inline tags vanish so that a word partly in bold stays whole, while other tags become a space
 * and keep paragraphs apart. The \b matters: without it br would match as b and two lines would
 * run together.
 */
export const toPlainText = (html: string) =>
  html
    .replace(/<(script|style)[\s\S]*?<\/\1>/g, '')
    .replace(/<\/?(a|b|code|em|i|s|span|strong|u)\b[^>]*>/g, '')
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
const firstSentences = (text: string, count: number) =>
  text
    .split(/(?<=[.!?।])\s/)
    .slice(0, count)
    .join(' ');

/** What the recommendation service makes of a forum, and whether it was of use. */
export function addSummaries(
  app: Hono,
  { forumBook, members, comments, reactions }: Community,
  { signedIn }: Sessions,
) {
  /** "user forum", for each who has said so. */
  const rated = new Set<string>();

  app.post('/recommend/recommended/entity-summarize', signedIn, async (context) => {
    const { entityId, entityType } = await readFields(context);
    if (entityType !== 'FORUM') refuse(400, 'No such entityType');
    const { id, title, description } = forumBook.find(required(entityId, 'entityId'));
    const said = comments.filter((comment) => comment.entityId === id && !comment.parentId);
    // Sorting a copy leaves said in its order. Comments with equally many reactions stay in
    // comment order, as the sort is stable.
    const loudest = [...said].sort((one, other) => reactions.of(other.id).size - reactions.of(one.id).size).slice(0, 5);
    const people = new Set(said.map(({ userId }) => userId)).size;
    const talk = people === 0 ? 'Nobody has answered yet.' : `Answers so far: ${said.length}, by ${people} people.`;
    return context.json(
      answer([
        {
          title,
          description: `${firstSentences(toPlainText(description), 3)} ${talk}`,
          commentSummary: loudest.map(({ userId, userComment }) => ({
            userName: members.find(userId)?.name,
            content: firstSentences(userComment, 2),
          })),
        },
      ]),
    );
  });

  app.get('/recommend/recommended/summary-feedback-status', signedIn, (context) => {
    const { userId } = members.actor(context, context.req.query('userId'));
    // True means that the person has not rated yet. The key has to match the one that
    // summary-feedback adds.
    return context.json(answer(!rated.has(`${userId} ${required(context.req.query('activityId'), 'activityId')}`)));
  });

  app.post('/recommend/recommended/summary-feedback', signedIn, async (context) => {
    const { entityId, eventType = '', userId } = await readFields(context);
    const actor = members.actor(context, userId);
    if (!['LIKE', 'DISLIKE'].includes(eventType)) refuse(400, 'No such eventType');
    // Only the fact of rating is kept; LIKE and DISLIKE leave the same entry.
    rated.add(`${actor.userId} ${forumBook.find(required(entityId, 'entityId')).id}`);
    return context.json(answer(true));
  });
}
