/*
 * Plays whole project stories through the HTTP interface, from a new document to the finished
 * project and its summary. Each test begins with openProject, which opens a backend and picks a
 * project by its title from the list of the school. The account given to ask says who is signed
 * in, while the user id travels separately in the query or the body. Steps within a test build on
 * each other, because what one request changes is what the next one reads, so their order matters.
 */
import { readFileSync } from 'node:fs';
import { formOf, openBackend } from './openBackend';

type Row = { title: string; slug: string; projectId: string; canMarkAsCompleted: boolean; publishedStatus: string };

/**
 * The list comes as one page of 50, so a project further back would not be found by its title.
 */
const ownProjects = (userId: string) =>
  `/project/list?requestingUserId=${userId}&instituteId=school-riverbend&studentClass=undefined&page=0&size=50&communityCategory=all&category=all`;
const details = ({ slug }: { slug: string }, userId: string) =>
  `/project/getDetailsBySlug?slug=${slug}&postRequestingUserId=${userId}`;
const contributions = ({ projectId }: Row, type: string) =>
  `/post/unauth/getNewsFeed?newsFeedType=${type}&entityId=${projectId}&page=0&size=200`;

/**
 * The first project with exactly this title is taken. The rows come along for tests that compare
 * several projects.
 */
async function openProject(title: string) {
  const backend = openBackend();
  // Asked as the institute, whose list also holds the draft that a student's list leaves out.
  const { body } = await backend.ask('institute', ownProjects('user-riverbend'));
  const project: Row = body.content.find((each: Row) => each.title === title);
  return { ...backend, project, rows: body.content as Row[] };
}

test('a student adds a document to a project, and everybody sees it once a teacher has approved it', async () => {
  const { ask, project } = await openProject('Radio Riverbend');
  const data = readFileSync(`${__dirname}/../images/community/documents/exam-planner.pdf`);
  const file = new File([data], 'plan.pdf', { type: 'application/pdf' });
  const upload = formOf({ file, attachmentType: 'PDF', userId: 'user-mira' });
  // The answer is spread into fileUploadRequest below. Title and type follow the spread there, so
  // they win over fields of the same name.
  const { body: converted } = await ask('candidate', '/backend/file/convert-pdf-to-images', upload);
  const post = {
    userId: 'user-mira',
    instituteId: 'school-riverbend',
    category: 'JUNIOR_REPORTERS',
    communityCategory: 'DEBATE_AND_SPEAKING',
    description: 'The plan for our fifth programme',
    postType: 'POST',
    entityId: project.projectId,
    postVisibility: 'ANYONE',
    fileUploadRequest: { ...converted, title: 'Programme five', type: 'PDF' },
  };
  // Only the category differs from the post that goes through next, so the 400 can be put down to
  // it.
  expect((await ask('candidate', '/post/createUpdated', { ...post, category: 'FUN' })).statusCode).toBe(400);
  const { body: slug } = await ask('candidate', '/post/createUpdated', post);
  const documents = async () => (await ask('visitor', contributions(project, 'DOCUMENTS'))).body.content;
  // Read after the post was created but before its approval. Were a pending document already
  // visible, it would be in this list and the comparison below would find it twice.
  const before = await documents();

  const pending = `/post/institute/pending_approval?instituteId=school-riverbend&postRequestingUserId=user-tomas-faculty&newsFeedType=DOCUMENTS&page=0&size=100`;
  // Creating a post answers with its slug, but the approval needs its id, which the teacher's
  // pending list supplies.
  const found = (await ask('faculty', pending)).body.content.find((each: Row) => each.slug === slug);
  const approval = { postId: found.id, postVisibility: 'ANYONE', approverId: 'user-tomas-faculty' };
  expect((await ask('faculty', '/backend/post/update/status', approval)).status).toBe('202 ACCEPTED');
  // The same approval again is a conflict, since the post has already been decided on.
  expect((await ask('faculty', '/backend/post/update/status', approval)).status).toBe('409 CONFLICT');

  // The new document stands in front and the earlier ones keep their order. The length counts too,
  // so nothing else may have appeared.
  expect(await documents()).toMatchObject([{ slug, username: 'Mira Solberg' }, ...before]);
  const { body: counts } = await ask('visitor', `/backend/post/count_by_type?entityId=${project.projectId}`);
  expect(counts).toContainEqual({ type: 'PDF', postCount: before.length + 1 });
  // The figures of all types together have to equal the total in the project's details: 4 of type
  // PDF and 2 of another make 6.
  const total = counts.reduce((sum: number, { postCount }: { postCount: number }) => sum + postCount, 0);
  expect((await ask('candidate', details(project, 'user-mira'))).body).toMatchObject({ totalContribution: total });
});

test('a project is completed once, by those who run it, and evaluated by the teacher it was sent to', async () => {
  const { ask, approveProjects, project } = await openProject('A weather station from scrap');
  const { body: faculty } = await ask(
    'faculty',
    '/faculty/active-list?instituteId=school-riverbend&studentClass=EIGHT',
  );
  const erik = faculty.find(({ name }: { name: string }) => name === 'Erik Solberg');
  const request = { projectId: project.projectId, facultyId: [erik.id], userId: 'user-tomas-faculty' };
  // Both accounts send the same request except for the user id, so different answers come from who
  // asks.
  const send = (account: 'candidate' | 'faculty', userId: string) =>
    ask(account, '/backend/project/send-for-approval', { ...request, userId });
  // Tried while the project is still running. Later the refusal could just as well come from its
  // status.
  expect((await send('candidate', 'user-mira')).statusCode).toBe(403);
  expect((await send('faculty', 'user-tomas-faculty')).status).toBe('202 ACCEPTED');
  expect((await send('faculty', 'user-tomas-faculty')).status).toBe('409 CONFLICT');

  const state = { projectStatus: 'COMPLETED', assigneeName: 'Erik Solberg', canMarkAsCompleted: false, canEdit: false };
  // Nobody contributes to a completed project, and evaluationRequired is false here because the
  // approver is Erik, not the teacher who asks.
  expect((await ask('faculty', details(project, 'user-tomas-faculty'))).body).toMatchObject({
    ...state,
    publishedStatus: 'PENDING_APPROVAL',
    contributionAllowed: false,
    evaluationRequired: false,
  });
  // No request in this test approves the project; this call moves it on from PENDING_APPROVAL.
  approveProjects();
  // Both evaluation flags are true at once: one says that the reader is the approver, the other
  // that the project is approved.
  expect((await ask('linked', details(project, 'user-erik-faculty'))).body).toMatchObject({
    ...state,
    publishedStatus: 'APPROVED',
    evaluationRequired: true,
    evaluated: true,
  });
});

test('a draft is for its school, and who does not take part cannot contribute', async () => {
  const { ask, rows } = await openProject('Radio Riverbend');
  // One row at least for each of the four values of publishedStatus, so the list really mixes
  // drafts with the others.
  expect(new Set(rows.map(({ publishedStatus }) => publishedStatus)).size).toBe(4);
  const draft = rows.find(({ publishedStatus }) => publishedStatus === 'NOT_PUBLISHED') as Row;
  // A 404 and not a 403, as for a slug that does not exist.
  expect((await ask('candidate', details(draft, 'user-mira'))).statusCode).toBe(404);
  const visible: Row[] = (await ask('candidate', ownProjects('user-mira'))).body.content;
  expect(visible.map(({ title }) => title)).not.toContain(draft.title);
  expect(visible.filter(({ canMarkAsCompleted }) => canMarkAsCompleted)).toEqual([]);
  // Whichever project comes first. It has to be a running one, or the administrator below could
  // not contribute either.
  const [own] = visible;
  const contributionAllowed = async (account: 'reader' | 'individual' | 'admin', userId: string) =>
    (await ask(account, details(own as Row, userId))).body.contributionAllowed;
  expect(await contributionAllowed('reader', 'user-noor')).toBe(false);
  // A parent of two who take part, and an administrator of the school.
  expect(await contributionAllowed('individual', 'user-helena')).toBe(false);
  // This true also shows that the project is running, so the two refusals above are about the
  // people and not about its status.
  expect(await contributionAllowed('admin', 'user-ruth')).toBe(true);
});

test('the summary of a project is a document with its contributions', async () => {
  const { ask, app, project } = await openProject('Radio Riverbend');
  const request = { entityId: project.projectId, entityType: 'PROJECT' };
  const { status, data } = await ask('candidate', '/recommend/recommended/generate-project-magazine', request);
  expect(status).toBe(200);
  const document = await app.request(data[0].s3url);
  expect(document.headers.get('content-type')).toBe('application/pdf');
  // The summary goes back through the conversion to pictures, as a way to see that it has more
  // than one page.
  const file = new File([await document.arrayBuffer()], 'summary.pdf', { type: 'application/pdf' });
  const upload = formOf({ file, attachmentType: 'PDF', userId: 'user-mira' });
  expect((await ask('candidate', '/backend/file/convert-pdf-to-images', upload)).body.images.length).toBeGreaterThan(1);
});
