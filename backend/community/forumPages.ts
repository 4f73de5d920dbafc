/*
 * Adds the routes that list forums, show one and delete one. The lists come from
 * `forumBook.published`, are narrowed or reordered here and leave through `sendPage`, where
 * `forumBook.show` shapes each forum for the reader. The rules on who may read, take part or
 * delete stay in `forumBook`, to which the handlers pass the accounts of the session.
 */
import type { Context, Hono } from 'hono';
import { reply, success } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { customMatch, placeMatch } from './filters';
import type { Forum } from './forums';
import { isGiven, pageOf } from './lists';
import { type Member, OPEN_COMMUNITY } from './members';

/** The lists of forums, and one of them. Visitors read what the whole community sees. */
export function addForumPages(app: Hono, community: Community, { signedIn }: Sessions) {
  const { members, forumBook, comments } = community;
  const readerOf = (context: Context) => members.reader(context, 'requestingUserId');
  // The reader is optional: the list for visitors and the related forums are shown without one.
  const sendPage = (context: Context, list: Forum[], reader?: Member) =>
    context.json(success(pageOf(context, list, (forum) => forumBook.show(forum, reader, context))));

  app.get('/forum/global/list', (context) => {
    const list = forumBook.published(members.spaceOf(context)).filter(placeMatch(context));
    return sendPage(context, list, readerOf(context));
  });

  app.get('/forum/unauth/global/list', (context) => {
    const isChosen = customMatch(context, { institute: ({ instituteId }: Forum) => [instituteId] });
    // Asks for `published` without a school and ignores any account in the request, so everybody
    // gets the same list.
    return sendPage(context, forumBook.published().filter(placeMatch(context)).filter(isChosen));
  });

  app.get('/forum/getBySlug', (context) => {
    const reader = readerOf(context);
    // `findBySlug` gets all accounts of the person, not just the one named in the request, so a
    // forum can open through a linked account. A visitor passes an empty list.
    const readers = reader ? [reader, ...members.actorsOf(context)] : [];
    const forum = forumBook.findBySlug(required(context.req.query('slug'), 'slug'), readers);
    return context.json(success(forumBook.show(forum, reader, context)));
  });

  app.get('/forum/top/rated', (context) => {
    // Counts replies as well as direct comments, since `parentId` is not looked at. A forum with 4
    // entries comes before one with 1.
    const liveliness = ({ id }: Forum) => comments.filter(({ entityId }) => entityId === id).length;
    const rated = forumBook.published(members.spaceOf(context)).filter(placeMatch(context));
    return sendPage(
      context,
      rated.sort((one, other) => liveliness(other) - liveliness(one)),
      readerOf(context),
    );
  });

  /** Those of the same community first, then those on the same topic. */
  app.get('/backend/forum/related/:id', (context) => {
    const { id, communityCategory, category } = forumBook.find(context.req.param('id'));
    // The forum itself would match on both community and topic, so it is taken out first.
    const others = forumBook.published(members.spaceOf(context)).filter((forum) => forum.id !== id);
    const near = others.filter((forum) => forum.communityCategory === communityCategory);
    // A forum that shares both the community and the topic is already in `near`; without the
    // second test it would be listed twice.
    const related = others.filter((forum) => forum.category === category && !near.includes(forum));
    return sendPage(context, [...near, ...related]);
  });

  app.get('/backend/forum/check/reaction', signedIn, (context) => {
    const { slug, requestingUserId } = context.req.query();
    // The first question comes before the app knows as whom it acts.
    if (!isGiven(requestingUserId)) return context.json(success(false));
    const actor = members.actor(context, requestingUserId, 'requestingUserId');
    const forum = forumBook.findBySlug(required(slug, 'slug'), members.actorsOf(context));
    // Access and taking part are separate questions: any of the person's accounts may open the
    // forum, but the answer is for the one account that acts.
    return context.json(success(forumBook.mayTakePart(forum, actor)));
  });

  /** All of somebody's school, named by the id of the school or of one of its people. */
  app.get('/forum/list/:id', signedIn, (context) => {
    const reader = members.actor(context, context.req.param('id'), 'instituteId');
    // The list follows the school of the account found, not the id in the path. An account without
    // a school gets the forums of `OPEN_COMMUNITY`.
    return sendPage(context, forumBook.published(reader.instituteId ?? OPEN_COMMUNITY), reader);
  });

  app.delete('/backend/forum/delete/:id', signedIn, (context) => {
    // `remove` gets every account of the session and decides whether one of them may delete; the
    // handler makes no check of its own beyond `signedIn`.
    forumBook.remove(forumBook.find(context.req.param('id')), members.actorsOf(context));
    return reply(context, 202);
  });
}
