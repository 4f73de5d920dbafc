/*
 * Runs the magazine routes through a backend opened anew in each test, signed in as faculty,
 * institute or candidate. The tests follow a post, a configuration and a finished issue from one
 * request to the next, so the order of the calls within a test matters.
 */
import { openBackend } from '../community/openBackend';

const AT = 'instituteId=school-riverbend';

test('what teachers save waits for the magazine, by class', async () => {
  const { ask } = openBackend();
  const saved = async (studentClass = '') => {
    const query = `${AT}&userId=user-tomas-faculty&page=0&size=200&additionalDataRequired=false`;
    return (await ask('faculty', `/backend/post/saved-magazine-data?${query}&studentClass=${studentClass}`)).body
      .content;
  };
  const posts = await saved();
  expect(posts.length).toBeGreaterThan(3);
  const reported = (await ask('institute', `/report/list?${AT}&requestingUserId=user-riverbend&page=0&size=50`)).body;
  const reportedIds = reported.content.map(({ entityId }: { entityId: string }) => entityId);
  // Without a reported post, the loop below would prove nothing.
  expect(reportedIds).not.toHaveLength(0);
  for (const { id } of posts) expect(reportedIds).not.toContain(id);
  for (const post of await saved('TEN')) expect(post).toMatchObject({ studentClass: 'TEN', userType: 'CANDIDATE' });
  // One post is taken out again, so the list must be shorter by exactly one.
  const removal = { instituteId: 'school-riverbend', userId: 'user-tomas-faculty', postId: posts[0].id };
  await ask('faculty', '/magazine/post/add', { ...removal, markMagazineEntity: false });
  expect(await saved()).toHaveLength(posts.length - 1);
});

test('each class has one magazine, which the school switches on and off', async () => {
  const { ask } = openBackend();
  const list = async () => (await ask('institute', `/magazine/config/list?${AT}&page=0&size=10`)).body.content;
  const create = (userId: string, studentClass: string[]) =>
    ask('institute', '/magazine/config/create', { instituteId: 'school-riverbend', userId, studentClass });
  // The class is what clashes here: the same user gets a magazine for SIX in the next step.
  expect(await create('user-jonas', ['EIGHT'])).toMatchObject({ statusCode: 409 });
  expect(await create('user-jonas', ['SIX'])).toMatchObject({ statusCode: 200 });
  // New configurations are added at the end, so the last one listed is the one just made.
  const created = (await list()).at(-1);
  expect(created).toMatchObject({ userName: 'Jonas Solberg', studentClass: ['SIX'], magazineConfigStatus: 'ACTIVE' });
  // The id had to come from the list, as the reply to the creation does not carry it.
  await ask('institute', '/magazine/config/update-status', { id: created.id, status: 'INACTIVE' }, 'PUT');
  expect((await list()).at(-1).magazineConfigStatus).toBe('INACTIVE');
});

test('students read the magazines that have come out', async () => {
  const { ask, app } = openBackend();
  const { status, data } = await ask('candidate', `/recommend/magazine/get-school-magazine?${AT}`);
  expect(status).toBe(200);
  // This goes to the app directly, without signing in, as the route for the files allows.
  const response = await app.request(data[0].s3url);
  // A PDF starts with these five bytes.
  expect(
    Buffer.from(await response.arrayBuffer())
      .subarray(0, 5)
      .toString(),
  ).toBe('%PDF-');
});
