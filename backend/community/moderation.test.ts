/*
 * Runs reports, committee membership and approval through the routes, as several demo accounts and
 * a visitor. Each test opens a backend of its own, reads a list, makes a decision, and reads again
 * to see what changed. The entries come from the demo data and are picked by their properties, so
 * that data has to hold suitable ones: two open reports of each type, waiting posts for classes
 * five and ten, and a post that was declined once and waits again.
 */
import { type Account, openBackend } from './openBackend';

type Reported = { entityId: string; entityType: string; status: string; reportCount: number; actionAllowed: boolean };

/**
 * Names the school by its user id, while the paths that count posts and give the history below use
 * school-riverbend.
 */
const space = 'instituteId=user-riverbend';
const reports = (userId: string, page = 0) => `/report/list?${space}&requestingUserId=${userId}&page=${page}&size=20`;
const feed =
  '/post/getNewsFeed?newsFeedType=LATEST&communityCategory=all&category=all&page=0&size=1000&instituteId=null';
const everyForum = '/forum/unauth/global/list?communityCategory=all&category=all&page=0&size=200';

test.each([
  ['POST', feed],
  ['FORUM', everyForum],
])('a reported %s that the school removes is gone for its readers, one that it keeps is not', async (type, list) => {
  const { ask } = openBackend();
  const { content }: { content: Reported[] } = (await ask('institute', reports('user-riverbend'))).body;
  // Two open reports of the type are needed. If there were only one, second would be undefined,
  // the default of act would put first in its place, and the ignore below would meet a report
  // already decided.
  const [first, second] = content.filter((each) => each.entityType === type && each.actionAllowed);
  const act = (account: Account, actionTakenByUserId: string, what: string, entity = first) =>
    ask(account, `/backend/report/${what}`, { actionTakenByUserId, entityId: entity?.entityId });
  // The refused attempt comes first, while the report is still open, so the 403 is about who asks
  // and not about the state of the report.
  expect((await act('candidate', 'user-mira', 'remove')).statusCode).toBe(403);
  // She acts for the school.
  expect((await act('admin', 'user-riverbend', 'remove')).status).toBe('202 ACCEPTED');
  // A decision is final: once removed, the same entry cannot be ignored either, even by the
  // school's own account.
  expect((await act('institute', 'user-riverbend', 'ignore')).status).toBe('409 CONFLICT');
  expect((await act('institute', 'user-riverbend', 'ignore', second)).status).toBe('202 ACCEPTED');

  const ids = (await ask('visitor', list)).body.content.map(({ id }: { id: string }) => id);
  expect(ids).not.toContain(first?.entityId);
  expect(ids).toContain(second?.entityId);
  const decided = { actionAllowed: false, actionTakenByUserName: 'Riverbend School' };
  const after: Reported[] = (await ask('institute', reports('user-riverbend'))).body.content;
  // Decided reports stay in the school's list and keep their order; only the fields named in the
  // two checks below differ from before.
  expect(after.map(({ entityId }) => entityId)).toEqual(content.map(({ entityId }) => entityId));
  expect(after).toContainEqual({ ...first, ...decided, status: 'ACTION_TAKEN_AND_DELETED' });
  expect(after).toContainEqual({ ...second, ...decided, status: 'ACTION_TAKEN_AND_DECLINED' });
});

test('what a reader reports comes up at the school, with the reader and the reason', async () => {
  const { ask } = openBackend();
  const { body } = await ask('visitor', feed);
  const post = body.content.find((each: { instituteId: string }) => each.instituteId === 'school-riverbend');
  const report = { reporterId: 'user-noor', entityId: post.id, entityType: 'POST', reason: 'FAKE_SPAM_OR_SCAM' };
  await ask('reader', '/backend/report/add', report);
  const [newest] = (await ask('institute', reports('user-riverbend'))).body.content;
  expect(newest).toMatchObject({ entityId: post.id, status: 'INITIATED', reportCount: 1 });
  // The description ends in a link to the post, so its last part after a slash has to be the slug.
  expect(newest.description.split('/').pop()).toBe(post.slug);
  const reporters = `/report/user/list?entityId=${post.id}&page=0&size=20`;
  expect((await ask('institute', reporters)).body.content).toMatchObject([
    { username: 'Noor Haddad', type: 'INDIVIDUAL', reason: 'FAKE_SPAM_OR_SCAM' },
  ]);
  // A student of the school sees neither who reported nor the list of reports, even when asking
  // under her own id.
  expect((await ask('candidate', reporters)).statusCode).toBe(403);
  expect((await ask('candidate', reports('user-mira'))).statusCode).toBe(403);
});

const members = `/approval/committee/list?${space}`;
const membership = { instituteId: 'user-riverbend', studentClass: ['TEN'], type: 'POST' };

test('a member of the committee decides on the posts of the own classes, from the first day to the last', async () => {
  const { ask } = openBackend();
  const count = async () =>
    (
      await ask(
        'candidate',
        `/backend/post/institute/count/pending_approval?instituteId=school-riverbend&postRequestingUserId=user-mira`,
      )
    ).body;
  // Each change repeats the membership for class ten, and the given fields replace parts of it, as
  // studentClass does in the update.
  const change = (what: string, fields: object) =>
    ask('institute', `/backend/approval/commmittee/${what}`, { ...membership, ...fields });
  expect(await count()).toBe(0);
  // The body is the one that the school sends successfully just after; only the account differs,
  // so the refusal is about the sender.
  expect(
    (await ask('candidate', '/backend/approval/commmittee/add', { ...membership, userId: 'user-mira' })).statusCode,
  ).toBe(403);
  expect((await change('add', { userId: 'user-mira' })).status).toBe('201 CREATED');
  expect((await change('add', { userId: 'user-mira' })).status).toBe('409 CONFLICT');
  const forTen = await count();
  expect(forTen).toBeGreaterThan(0);

  // The update and the change of status need the id of the membership, which is read from the list
  // of members.
  const { id } = (await ask('institute', members)).body.find((each: { userId: string }) => each.userId === 'user-mira');
  expect((await change('update', { id, userId: 'user-mira', studentClass: ['FIVE', 'TEN'] })).status).toBe(
    '202 ACCEPTED',
  );
  // Class five comes on top of ten, so the number must grow, not merely stay above zero.
  expect(await count()).toBeGreaterThan(forTen);
  expect((await change('update/status', { id, status: 'DISABLE' })).status).toBe('202 ACCEPTED');
  expect(await count()).toBe(0);
  const history = `/backend/approval/commmittee/history?instituteId=school-riverbend&userId=user-mira`;
  // The array must match in length, so there are exactly two entries, the latest first. The update
  // closed the one for class ten and began another, which DISABLE then closed; that is why both
  // have an endTime.
  expect((await ask('institute', history)).body).toMatchObject([
    { studentClass: ['FIVE', 'TEN'], endTime: expect.any(Number) },
    { studentClass: ['TEN'], endTime: expect.any(Number) },
  ]);
});

test('a declined post leaves the list, and its history tells by whom', async () => {
  const { ask } = openBackend();
  const list = `/post/institute/pending_approval?${space}&postRequestingUserId=user-riverbend&newsFeedType=QUOTE&page=0&size=100`;
  const { content } = (await ask('institute', list)).body;
  // Looks for a post that waits and already has a history, so that the decision below adds to
  // earlier entries instead of starting the list.
  const again = content.find(
    (each: { postVisibility: string; historyExists: boolean }) =>
      each.historyExists && each.postVisibility === 'PENDING_APPROVAL',
  );
  const decision = { postId: again.id, postVisibility: 'BLOCKED', approverId: 'user-riverbend' };
  await ask('institute', '/backend/post/update/status', decision);
  const left = (await ask('institute', list)).body.content.map(({ id }: { id: string }) => id);
  // The other posts must remain in their old order; only the declined one is missing.
  expect(left).toEqual(content.map(({ id }: { id: string }) => id).filter((id: string) => id !== again.id));
  const history = (await ask('institute', `/post/history/list?postId=${again.id}`)).body;
  // Read from the newest: declined now, handed in again before that, declined the first time. The
  // entry for waiting has no username, as nobody decided anything there.
  expect(history.map(({ postVisibility, username }: Record<string, string>) => [postVisibility, username])).toEqual([
    ['BLOCKED', 'Riverbend School'],
    ['PENDING_APPROVAL', undefined],
    ['BLOCKED', 'Riverbend School'],
  ]);
});
