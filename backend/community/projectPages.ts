/*
 * Adds the routes for listing and showing projects, for asking who may begin or approve one, and
 * for sending one to a teacher for approval. The reading routes work for visitors and add more for
 * a known reader, while the others need a signed-in account. Projects come from projectBook and
 * names and pictures from members; the last route is the one that changes a project.
 */
import type { Context, Hono } from 'hono';
import { refuse, reply, success } from '../replies';
import { readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { countByType, customMatch, placeMatch } from './filters';
import { isGiven, pageOf } from './lists';
import { classes, type Member } from './members';
import type { Project } from './projects';

/** Projects from their lists to the teacher who approves them. Visitors may look, too. */
export function addProjects(app: Hono, community: Community, { signedIn }: Sessions) {
  const { projectBook, members } = community;

  // The list must be filtered before it comes here, because pageOf counts its totals from what it
  // is given.
  const sendPage = (context: Context, list: Project[], reader?: Member) =>
    context.json(
      success(
        pageOf(context, list, (project) => ({
          ...projectBook.show(project, reader, context),
          userList: project.participantUserIds.map((id) => ({ profileImage: members.find(id)?.profileImage })),
        })),
      ),
    );

  app.get('/project/unauth/list', (context) => {
    const isChosen = customMatch(context, {
      studentClass: ({ studentclass }: Project) => [studentclass],
      institute: ({ instituteId }: Project) => [instituteId],
      country: ({ country }: Project) => country,
    });
    return sendPage(context, projectBook.published().filter(placeMatch(context)).filter(isChosen));
  });

  app.get('/project/list', (context) => {
    const reader = members.reader(context, 'requestingUserId');
    // Asking for a school's space is refused with 401 for a visitor and 403 for somebody from
    // elsewhere. Without a school this is undefined and the list is that of the whole community.
    const school = members.spaceOf(context);
    const { studentClass } = context.req.query();
    if (isGiven(studentClass) && !classes.includes(studentClass)) refuse(400, 'No such class');
    // Drafts need both a school and a reader. They are looked up for all the reader's selves, so a
    // teacher who reads under the own name is considered as a teacher, too.
    const drafts = school && reader ? projectBook.drafts(school, members.selvesOf(context, reader)) : [];
    // Drafts stand before the published projects, and both go through the same filters.
    const list = [...drafts, ...projectBook.published(school)]
      .filter(placeMatch(context))
      .filter(({ studentclass }) => !isGiven(studentClass) || studentclass === studentClass);
    return sendPage(context, list, reader);
  });

  app.get('/project/getDetailsBySlug', (context) => {
    const reader = members.reader(context, 'postRequestingUserId');
    const selves = reader ? members.selvesOf(context, reader) : [];
    const project = projectBook.findBySlug(required(context.req.query('slug'), 'slug'), selves);
    // A participant who is not found keeps a place in the list with empty fields, so its length
    // still equals the number of participants.
    const userList = project.participantUserIds.map((id) => {
      const { name, studentClass, profileImage } = members.find(id) ?? {};
      return { username: name, studentClass, attachment: profileImage ? { attachmentUrl: profileImage } : undefined };
    });
    return context.json(success({ ...projectBook.show(project, reader, context), userList }));
  });

  app.get('/backend/post/count_by_type', (context) => {
    const { projectId } = projectBook.find(context.req.query('entityId'));
    const counts = countByType(community.contributionsTo(projectId));
    // Types without a contribution are left out, so a project with two pictures and nothing else
    // gives one entry.
    return context.json(success(counts.filter(({ postCount }) => postCount > 0)));
  });

  /** Projects are begun by teachers and schools. */
  app.get('/project/check/permission', signedIn, (context) => {
    const actor = members.actor(context, context.req.query('userId'));
    const school = members.schoolOf(required(context.req.query('instituteId'), 'instituteId'));
    // Lacking the right is an answer of false here, not a refusal; only a wrong account or school
    // ends in an error.
    return context.json(success(community.isStaff(actor, school)));
  });

  app.get('/faculty/active-list', signedIn, (context) => {
    const { instituteId, studentClass } = context.req.query();
    const school = members.schoolOf(required(instituteId, 'instituteId')) ?? '';
    const approvers = projectBook.approversFor(school, required(studentClass, 'studentClass'));
    return context.json(success(approvers.map(({ userId, name }) => ({ id: userId, name }))));
  });

  app.post('/backend/project/send-for-approval', signedIn, async (context) => {
    const { projectId, facultyId, userId } = await readRecord(context);
    const sender = members.actor(context, userId?.toString());
    const project = projectBook.find(projectId?.toString());
    // The id comes in a list that must hold exactly one: an empty list, two ids or a bare string
    // are answered with 400.
    if (!Array.isArray(facultyId) || facultyId.length !== 1) refuse(400, 'One member of the faculty is expected');
    // This also stops a second sending, since the first one leaves the project COMPLETED.
    if (project.projectStatus !== 'PUBLISHED') refuse(409, 'Only a running project can be completed');
    if (!projectBook.canComplete(members.selvesOf(context, sender), project)) {
      refuse(403, 'This is not for you to complete');
    }
    // The chosen person must be among the approvers for the project's own school and class,
    // whatever the client offered for choice.
    const approver =
      projectBook
        .approversFor(project.instituteId, project.studentclass)
        .find((each) => each.userId === String(facultyId[0])) ?? refuse(404, 'Nobody who teaches this class');
    // All refusals come before this point, so a refused request leaves the project as it was. The
    // project counts as completed at once, while publishedStatus waits for the approver. The
    // editorId is the account named in the request, even if the right to complete came from
    // another of the sender's selves.
    Object.assign(project, {
      projectStatus: 'COMPLETED',
      publishedStatus: 'PENDING_APPROVAL',
      approverId: approver.userId,
      editorId: sender.userId,
    });
    return reply(context, 202);
  });
}
