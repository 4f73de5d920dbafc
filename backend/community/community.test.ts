/*
 * Runs the community routes from outside, as several signed-in accounts, against a backend opened
 * anew by each test. The first test follows one post through upload, approval, reactions and
 * comments, each step using ids from the one before. The others cover paging, the rights that come
 * from a sign-in, a table of refused requests, reports and edits, and documents turned into
 * pictures. Requests with something to send reach the POST routes, those without it the GET
 * routes.
 */
import { readFileSync } from 'node:fs';
import { type Account, formOf, openBackend, type Sent } from './openBackend';

/**
 * A valid post by a student. The tests spread it and change single fields, so that a refusal comes
 * from the changed field.
 */
const post = {
  userId: 'user-mira',
  instituteId: 'school-riverbend',
  category: 'FUN',
  communityCategory: 'ART_AND_CRAFT',
  description: 'Two paper owls',
  postType: 'POST',
  postVisibility: 'ANYONE',
};
const feed = (userId: string, fields: object = {}) => {
  // The given fields come last and so replace the defaults, such as page or instituteId. "null" is
  // sent as plain text.
  const asked = { newsFeedType: 'LATEST', communityCategory: 'all', category: 'all', instituteId: 'null', ...fields };
  return `/post/getNewsFeed?${new URLSearchParams({ postRequestingUserId: userId, page: '0', size: '10', ...asked })}`;
};
/**
 * The route for new comments reads its fields as JSON from the form part "data".
 */
const comment = (fields: object) => formOf({ data: JSON.stringify(fields) });

test('a post goes from its author over the school to everybody, who react and answer', async () => {
  const { ask } = openBackend();
  const photo = new File(['photo'], 'owls.png', { type: 'image/png' });
  const upload = formOf({ file: photo, attachmentType: 'IMAGE', userId: 'user-mira' });
  const { id: fileId } = (await ask('candidate', '/backend/file/uploadAttachment', upload)).body;
  const sent = { ...post, attachmentIds: [fileId], attachmentType: 'IMAGE' };
  // Creating a post answers with its slug only; the id needed for approval, reactions and comments
  // comes from the details further down.
  const { status, body: slug } = await ask('candidate', '/post/createUpdated', sent);
  expect(status).toBe('201 CREATED');

  const details = (userId: string) => `/post/getDetailsBySlug?postRequestingUserId=${userId}&slug=${slug}`;
  // Until the post is approved, others get the same 404 as for a post that does not exist.
  expect((await ask('reader', details('user-noor'))).statusCode).toBe(404);
  const { body: pending } = await ask('candidate', details('user-mira'));
  // The author asked for ANYONE, but the school has to decide first.
  expect(pending).toMatchObject({ postVisibility: 'PENDING_APPROVAL', canEdit: true, attachmentIds: [{ id: fileId }] });
  const own = '/post/candidate/pending_approval?postRequestingUserId=user-mira&newsFeedType=LATEST&page=0&size=1';
  // With a page size of 1, the array must hold exactly this post.
  expect((await ask('candidate', own)).body.content).toMatchObject([{ slug }]);

  // The approver is given by a member id, and the account "faculty" has to be able to act as that
  // member.
  const approval = { postId: pending.id, postVisibility: 'ANYONE', approverId: 'user-tomas-faculty' };
  expect((await ask('faculty', '/backend/post/update/status', approval)).status).toBe('202 ACCEPTED');
  expect((await ask('reader', feed('user-noor'))).body.content[0]).toMatchObject({
    slug,
    canEdit: false,
    canReport: true,
  });

  const reaction = { userId: 'user-noor', entityId: pending.id, liked: true, likeEvent: 'CELEBRATE' };
  expect((await ask('reader', '/backend/like/create', reaction)).status).toBe('202 ACCEPTED');
  const question = { activityId: pending.id, userId: 'user-noor', userComment: 'How?' };
  expect((await ask('reader', '/backend/comment/create', comment(question))).status).toBe('201 CREATED');
  const commentsFor = (userId: string) =>
    `/comment/getCommentsByActivityId/${pending.id}?userId=${userId}&page=0&size=10`;
  // The author reads the list to learn the id of the question, which is then the activityId of the
  // answer.
  const [{ id: activityId }] = (await ask('candidate', commentsFor('user-mira'))).body.content;
  const answer = { activityId, userId: 'user-mira', userComment: 'With glue', commentType: 'REPLY' };
  await ask('candidate', '/backend/comment/create', comment(answer));

  // One entry, not two: the answer lies inside the question. The edit flag is worked out for the
  // reader, so it is true for the question and false for the answer.
  expect((await ask('reader', commentsFor('user-noor'))).body.content).toMatchObject([
    {
      username: 'Noor Haddad',
      edit: true,
      replies: [{ userComment: 'With glue', username: 'Mira Solberg', edit: false }],
    },
  ]);
  // The count is 1 although two comments were written, so replies are not counted. The author sees
  // the like of the other person, but liked stays false for the author.
  expect((await ask('candidate', details('user-mira'))).body).toMatchObject({
    likesCount: 1,
    liked: false,
    commentCount: 1,
  });
  // Takes the reaction back, although the likeEvent is another one than before.
  await ask('reader', '/backend/like/create', { ...reaction, liked: false, likeEvent: 'LOVE' });
  expect((await ask('reader', details('user-noor'))).body).toMatchObject({ likesCount: 0, liked: false });
});

test('a filtered feed is paged to its end, each post once', async () => {
  const { ask } = openBackend();
  const filter = { customFilterType: 'studentClass', customFilter: 'EIGHT,FIVE' };
  const ids: string[] = [];
  let last = false;
  // Goes on until the backend says that this page is the last, and collects the ids on the way.
  for (let page = 0; !last; page += 1) {
    const { body } = await ask('candidate', feed('user-mira', { ...filter, page: String(page) }));
    ids.push(...body.content.map(({ id }: { id: string }) => id));
    last = body.last;
    // More than the page size of 10, so that the loop really needs a second page.
    expect(body.totalElements).toBeGreaterThan(10);
    // Together with the check for duplicates below, this shows that no post is skipped or repeated
    // between pages.
    if (last) expect(ids).toHaveLength(body.totalElements);
  }
  expect(new Set(ids).size).toBe(ids.length);
});

test('what one may do follows from the contact that signed in', async () => {
  const { ask } = openBackend();
  const entities = '/post/get/associated/entity?mobile=5550100106&email=erik%40riverbend.example';
  const { body } = await ask('linked', entities);
  // The order counts, and one name comes twice, as two separate entities.
  expect(body.map(({ name }: { name: string }) => name)).toEqual([
    'Erik Solberg',
    'Riverbend School',
    'Erik Solberg',
    'Mira Solberg',
    'Jonas Solberg',
  ]);
  // The same contact in the query gives nothing to another account: the sign-in decides, not the
  // parameters.
  expect((await ask('reader', entities)).body).toEqual([]);
});

const elsewhere = { ...post, instituteId: 'school-banyan' };
const restricted = { ...post, userId: 'user-jonas' };
const report = { reporterId: 'user-noor', entityId: 'post-1', entityType: 'POST', reason: 'FAKE_SPAM_OR_SCAM' };
// Each row holds what is tried, the account, the path, what is sent and the expected status.
// Deleting sends an empty object so that it goes out as a POST; rows with undefined only read.
test.each<[string, Account, string, Sent | undefined, number]>([
  ['posting as somebody else', 'reader', '/post/createUpdated', post, 403],
  ['posting in another school', 'candidate', '/post/createUpdated', elsewhere, 403],
  ['posting while restricted', 'sibling', '/post/createUpdated', restricted, 403],
  ['a post without text', 'candidate', '/post/createUpdated', { ...post, description: ' ' }, 400],
  ['deleting the post of another', 'candidate', '/backend/post/delete/post-1', {}, 403],
  [
    'approving without the right',
    'candidate',
    '/backend/post/update/status',
    { postId: 'post-1', postVisibility: 'ANYONE', approverId: 'user-mira' },
    403,
  ],
  [
    'editing the comment of another',
    'reader',
    '/backend/comment/edit',
    { commentId: 'comment-1', description: 'x' },
    403,
  ],
  ['the space of another school', 'candidate', feed('user-mira', { instituteId: 'school-banyan' }), undefined, 403],
  ['reading as somebody else', 'reader', feed('user-mira'), undefined, 403],
  ['an unknown post', 'reader', '/backend/report/add', { ...report, entityId: 'post-0' }, 404],
])('%s is refused', async (_, account, path, sent, statusCode) => {
  // A new backend for each row keeps the rows independent of their order.
  expect((await openBackend().ask(account, path, sent)).statusCode).toBe(statusCode);
});

test('a second report is refused, and a reviewing school looks at an edit again', async () => {
  const { ask, approvePosts } = openBackend();
  expect((await ask('reader', '/backend/report/add', report)).status).toBe('201 CREATED');
  // Same reporter and same post: the second report is a conflict, not a second entry.
  expect((await ask('reader', '/backend/report/add', report)).status).toBe('409 CONFLICT');

  const author = { userId: 'user-anika-lakeside-faculty', instituteId: 'school-lakeside' };
  // The author's fields come last, so they replace the student and the school of the sample post.
  const { body: slug } = await ask('guestTeacher', '/post/createUpdated', { ...post, ...author });
  // Releases the waiting post without an approver, so that the edit below starts from a visible
  // one.
  approvePosts();
  // A function, because the post is read once before the edit and once after it. It asks under
  // another id of the same account than the one that wrote the post.
  const read = async () =>
    (await ask('guestTeacher', `/post/getDetailsBySlug?postRequestingUserId=user-anika&slug=${slug}`)).body;
  const { id: postId, postVisibility } = await read();
  expect(postVisibility).toBe('ANYONE');
  await ask(
    'guestTeacher',
    '/backend/post/edit',
    formOf({ postId, description: 'Three owls', attachmentTitle: '', hashTags: '' }),
  );
  // The edit is kept, but the earlier approval no longer holds for the new text.
  expect(await read()).toMatchObject({ description: 'Three owls', postVisibility: 'PENDING_APPROVAL' });
});

test('an uploaded document is shown by pictures of its pages', async () => {
  const { ask } = openBackend();
  const data = readFileSync(`${__dirname}/../images/community/documents/exam-planner.pdf`);
  const upload = (contents: BlobPart) =>
    formOf({
      file: new File([contents], 'plan.pdf', { type: 'application/pdf' }),
      attachmentType: 'PDF',
      userId: 'user-riverbend',
    });
  const convert = (contents: BlobPart) => ask('institute', '/backend/file/convert-pdf-to-images', upload(contents));
  // The name and type still say PDF here, so the refusal comes from the contents.
  expect((await convert('no PDF')).statusCode).toBe(422);
  const { body } = await convert(data);
  // The answer of the conversion goes back with the post, with a title and type added.
  const fileUploadRequest = { ...body, title: 'Our plan', type: 'PDF' };
  const sent = { ...post, userId: 'user-riverbend', fileUploadRequest };
  const { body: slug } = await ask('institute', '/post/createUpdated', sent);
  const { content } = (await ask('institute', feed('user-riverbend'))).body;
  expect(content[0]).toMatchObject({ slug, attachmentType: 'PDF', attachmentIds: [{ title: 'Our plan' }] });
  // The sample document is expected to give two pictures.
  expect(content[0].attachmentIds[0].relatedImages).toHaveLength(2);
});
