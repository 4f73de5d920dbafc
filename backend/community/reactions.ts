/*
 * Lets signed-in accounts react to an entry, take the reaction back, and read the figures and
 * names. The routes share one map for each entry, from user id to kind, so a user has at most one
 * reaction there. The order of that map is the order in time, which the list of users relies on.
 */
import type { Hono } from 'hono';
import { refuse, reply, success } from '../replies';
import { readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { pageOf } from './lists';
import { reactionKinds } from './records';

export function addReactions(
  app: Hono,
  { members, reactions, checkEntity, checkMayTakePart }: Community,
  { signedIn }: Sessions,
) {
  app.post('/backend/like/create', signedIn, async (context) => {
    const { userId, entityId, liked, likeEvent } = await readRecord(context);
    const actor = members.actor(context, userId?.toString());
    const id = checkEntity(required(entityId?.toString(), 'entityId'));
    checkMayTakePart(id, actor);
    const kind = required(likeEvent?.toString(), 'likeEvent');
    if (!reactionKinds.includes(kind)) refuse(400, 'No such reaction');
    // Only a real boolean will do: the text "false" would count as true further down.
    if (typeof liked !== 'boolean') refuse(400, 'liked is missing');
    const given = reactions.of(id);
    // Setting a key that exists would leave it in its old place. After A, B and A again the order
    // is B, A.
    given.delete(actor.userId);
    if (liked) given.set(actor.userId, kind);
    return reply(context, 202);
  });

  app.get('/backend/like/check', signedIn, (context) => {
    const { userId } = members.actor(context, context.req.query('userId'));
    const { liked, likeEvent } = reactions.figures(
      checkEntity(required(context.req.query('activityId'), 'activityId')),
      userId,
    );
    return context.json(success(liked ? { liked, likeEvent } : {}));
  });

  app.get('/backend/like/likeEventCount/:id', signedIn, (context) => {
    const given = [...reactions.of(checkEntity(context.req.param('id'))).values()];
    // Kinds nobody chose are listed with 0. Two LIKE and one SAD give all 3, like 2, sad 1.
    const counts = reactionKinds.map((kind) => [kind.toLowerCase(), given.filter((each) => each === kind).length]);
    return context.json(success({ all: given.length, ...Object.fromEntries(counts) }));
  });

  app.get('/like/getUsers/:id', signedIn, (context) => {
    const type = required(context.req.query('type'), 'type');
    if (!['ALL', ...reactionKinds].includes(type)) refuse(400, 'No such reaction');
    // The spread makes a copy, so reversing it leaves the stored order alone.
    const given = [...reactions.of(checkEntity(context.req.param('id')))].reverse();
    const chosen = given.filter(([, kind]) => type === 'ALL' || kind === type);
    return context.json(
      success(
        pageOf(context, chosen, ([userId, likeEvent]) => {
          // A reaction whose member is not found stays in the list, without name or picture.
          const { name, type: userType, profileImage } = members.find(userId) ?? {};
          return { userId, username: name, userType, profileImage, likeEvent };
        }),
      ),
    );
  });
}
