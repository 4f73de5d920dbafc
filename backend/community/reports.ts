/*
 * Collects complaints about posts and forums and lets the school decide on them. All complaints
 * about one entry share a single record in reportedEntities, which starts as INITIATED. Removing
 * and ignoring both run through act, which checks the right and the status before it changes
 * anything. A further complaint from somebody else opens a decided record again, provided that the
 * entry is still there.
 */
import type { Context, Hono } from 'hono';
import { refuse, reply, success } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { openPageOf } from './lists';
import { type ReportedEntity, reportReasons } from './records';

/** Readers report, and the school removes or ignores. */
export function addReports(app: Hono, community: Community, { signedIn }: Sessions) {
  const { members, posts, forumBook, committee, reportedEntities } = community;

  /** A post or a forum, as long as it is there. */
  function findEntry({ entityId, entityType }: Pick<ReportedEntity, 'entityId' | 'entityType'>) {
    // A removed post stays among the posts with a mark, so it has to be left out here.
    return entityType === 'POST'
      ? posts.find(({ id, removed }) => id === entityId && !removed)
      : forumBook.all.find(({ id }) => id === entityId);
  }

  app.post('/backend/report/add', signedIn, async (context) => {
    const { reporterId, entityId, entityType = '', reason = '', description } = await readFields(context);
    const { userId } = members.actor(context, reporterId, 'reporterId');
    if (entityType !== 'POST' && entityType !== 'FORUM') refuse(400, 'No such entityType');
    if (!reportReasons.includes(reason)) refuse(400, 'No such reason');
    // The trimmed text serves this check only; the complaint keeps the description as it was sent.
    if (reason === 'OTHERS') required(description?.trim(), 'description');
    const id = community.checkEntity(required(entityId, 'entityId'));
    const entry = findEntry({ entityId: id, entityType }) ?? refuse(404, 'There is no such entry');
    let entity = reportedEntities.find((each) => each.entityId === id);
    // One complaint for each user and entry. Ignoring keeps the old complaints, so the same user
    // cannot open the case again.
    if (entity?.reports.some((report) => report.userId === userId)) {
      refuse(409, 'You have already reported this. We are looking into it.');
    }
    if (!entity) {
      // Slug, school and author are copied, because the record has to be readable without the
      // entry.
      const { slug, instituteId, userId: authorId } = entry;
      entity = { entityId: id, entityType, slug, instituteId, authorId, reports: [], status: 'INITIATED' };
      // The newest record goes to the top. A later complaint about the same entry does not move
      // it.
      reportedEntities.unshift(entity);
    }
    entity.reports.unshift({ userId, reason, description, createTime: Date.now() });
    // One more complaint is one more reason to look.
    Object.assign(entity, { status: 'INITIATED', actorId: undefined });
    return reply(context, 201);
  });

  /** Whether somebody may remove the entry or ignore its reports. */
  function mayAct(context: Context, userId: string, entity: ReportedEntity) {
    const selves = members.selvesOf(context, members.actor(context, userId));
    // Removed posts are found here as well. Whatever is not a post is decided by those who manage
    // the committee of its school, and the author does not count as one of them.
    const post = posts.find(({ id }) => id === entity.entityId);
    return post
      ? community.mayDecide(selves, post)
      : selves.some((self) => self.userId !== entity.authorId && committee.manages(self, entity.instituteId));
  }

  app.get('/report/list', signedIn, (context) => {
    const reader = members.actor(context, context.req.query('requestingUserId'), 'requestingUserId');
    const school = members.schoolOf(required(context.req.query('instituteId'), 'instituteId'));
    const isMeant = members
      .selvesOf(context, reader)
      .some((self) => community.isStaff(self, school) || (school && committee.manages(self, school)));
    if (!isMeant) refuse(403, 'Only those who look after the school’s posts see its reports');
    // An open record disappears from the list when its entry is gone, as there is nothing left to
    // decide. Decided ones stay.
    const list = reportedEntities.filter(
      (entity) => entity.instituteId === school && (entity.status !== 'INITIATED' || findEntry(entity)),
    );
    // Seeing the list does not imply the right to decide, so actionAllowed is worked out for each
    // record, and only while it is open.
    return context.json(
      success(
        openPageOf(context, list, (entity) => ({
          entityId: entity.entityId,
          entityType: entity.entityType,
          description: `/web-app/community/${entity.entityType === 'POST' ? 'details' : 'forum'}/${entity.slug}`,
          status: entity.status,
          actionAllowed: entity.status === 'INITIATED' && mayAct(context, reader.userId, entity),
          actionTakenByUserName: members.find(entity.actorId)?.name,
          reportCount: entity.reports.length,
        })),
      ),
    );
  });

  // Gives the stored record and not a copy, which is how the changes made in act last.
  const findReported = (entityId: string | undefined) =>
    reportedEntities.find((each) => each.entityId === required(entityId, 'entityId')) ??
    refuse(404, 'Nobody has reported this');

  app.get('/report/user/list', signedIn, (context) => {
    const entity = findReported(context.req.query('entityId'));
    // No user id is asked for here, so it is enough if one of the account's members looks after
    // the school.
    const isMeant = members
      .actorsOf(context)
      .some((actor) => community.isStaff(actor, entity.instituteId) || committee.manages(actor, entity.instituteId));
    if (!isMeant) refuse(403, 'Only those who look after the school’s posts see who has reported');
    return context.json(
      success(
        openPageOf(context, entity.reports, (report) => {
          // The complaint remains in the list when its member is not found, just without name and
          // picture.
          const { name, type, profileImage } = members.find(report.userId) ?? {};
          return { ...report, username: name, type, profileImage };
        }),
      ),
    );
  });

  // The steps common to both decisions; carryOut is what differs. The right is checked before the
  // status, so somebody who may not decide gets a 403 even on a decided record.
  async function act(context: Context, status: ReportedEntity['status'], carryOut: (entity: ReportedEntity) => void) {
    const { actionTakenByUserId, entityId } = await readFields(context);
    const actor = members.actor(context, actionTakenByUserId, 'actionTakenByUserId');
    const entity = findReported(entityId);
    if (!mayAct(context, actor.userId, entity)) refuse(403, 'This is not for you to decide');
    if (entity.status !== 'INITIATED') refuse(409, 'Somebody has decided on this already');
    // Comes before the new status: if carrying it out fails, the record stays INITIATED and can be
    // decided again.
    carryOut(entity);
    Object.assign(entity, { status, actorId: actor.userId });
    return reply(context, 202);
  }

  app.post('/backend/report/remove', signedIn, (context) =>
    act(context, 'ACTION_TAKEN_AND_DELETED', ({ entityId, entityType }) => {
      // A post is only marked and keeps its place among the posts, while a forum is handed to the
      // forum book together with the account's members.
      if (entityType === 'POST') community.findPost(entityId).removed = true;
      else forumBook.remove(forumBook.find(entityId), members.actorsOf(context));
    }),
  );

  // Nothing to carry out: the entry stays as it is, and only the record notes the decision and who
  // made it.
  app.post('/backend/report/ignore', signedIn, (context) => act(context, 'ACTION_TAKEN_AND_DECLINED', () => {}));
}
