/*
 * Tests forums, and the library and community membership around them, through requests to the
 * backend. Each test calls `openBackend` and sends requests with `ask`, whose first argument names
 * the session, while the account that acts is named in the address or body. The tests lean on the
 * seeded data: they look up a fitting forum or person there and compare replies before and after a
 * change.
 */
import { categories } from '../data/community/categories';
import { openBackend } from './openBackend';

type Shown = { id: string; slug: string; title: string; userName?: string; redirectionUrl?: string };

/**
 * The large page size is there to get all forums in one reply, since several tests treat this list
 * as complete.
 */
const everyForum = '/forum/unauth/global/list?communityCategory=all&category=all&page=0&size=200';
const idsOf = (reply: { body: { content: Shown[] } }) => reply.body.content.map(({ id }) => id);
const schoolForums = (userId: string, page: number) =>
  `/forum/list/${userId}?instituteId=${userId}&page=${page}&size=5`;
/**
 * The path, the empty body and the method, in the order `ask` takes them. `as const` keeps it a
 * tuple, which TypeScript needs to spread it into the arguments.
 */
const remove = (id: string) => [`/backend/forum/delete/${id}`, undefined, 'DELETE'] as const;

test('a forum for schools takes a reaction from the second of the linked accounts only', async () => {
  const { ask } = openBackend();
  const { body } = await ask('visitor', everyForum);
  // Needs at least one seeded forum of this kind; without it the destructuring throws before
  // anything is tested.
  const { id, slug, likesCount } = body.content.find(
    (forum: { participationType: string }) => forum.participationType === 'SCHOOLS_ONLY',
  );
  const read = async (account: 'linked' | 'visitor', userId: string) =>
    (await ask(account, `/forum/getBySlug?requestingUserId=${userId}&slug=${slug}&instituteId=null`)).body;
  expect(await read('linked', 'user-erik-faculty')).toMatchObject({ canReact: false });
  const before = await read('linked', 'user-riverbend');
  expect(before).toMatchObject({ canReact: true, likesCount });

  // Picks a kind that differs from the present one, so that the later check on `likeEvent` proves
  // a change. A forum already marked `LOVE` gets `SAD`.
  const kind = before.likeEvent === 'LOVE' ? 'SAD' : 'LOVE';
  const reaction = { userId: 'user-erik-faculty', entityId: id, liked: true, likeEvent: kind };
  // Both accounts belong to the same session, so the refusal depends on the `userId` in the body
  // and not on who is signed in.
  expect((await ask('linked', '/backend/like/create', reaction)).statusCode).toBe(403);
  await ask('linked', '/backend/like/create', { ...reaction, userId: 'user-riverbend' });
  // An account has one reaction per forum. With 7 likes the count becomes 8 if there was none from
  // this account, and stays 7 if only the kind changes.
  const after = { likesCount: likesCount + (before.liked ? 0 : 1) };
  expect(await read('linked', 'user-riverbend')).toMatchObject({ ...after, likeEvent: kind });
  // The visitor shares the new count but has no reaction of their own.
  expect(await read('visitor', 'undefined')).toMatchObject({ ...after, liked: false, canReact: false });
});

test('a student on the committee deletes while paging, and the forum is gone everywhere', async () => {
  const { ask, suspendCommitteeStudents } = openBackend();
  const page = async (number: number) => (await ask('sibling', schoolForums('user-jonas', number))).body;
  const first = await page(0);
  // Keeps the second id as well: once the first forum is gone, it has to head the page.
  const [{ id }, { id: next }] = first.content;
  expect((await ask('candidate', ...remove(id))).statusCode).toBe(403);
  expect((await ask('sibling', ...remove(id))).status).toBe('202 ACCEPTED');

  // The page must still hold five forums: `next` moves up and one from the following page fills
  // the end. `toMatchObject` requires arrays of equal length, so the empty objects stand for
  // forums whose content does not matter.
  expect(await page(0)).toMatchObject({
    totalElements: first.totalElements - 1,
    content: [{ id: next }, {}, {}, {}, {}],
  });
  expect(idsOf(await ask('visitor', everyForum))).not.toContain(id);
  expect((await ask('reader', '/backend/report/add', { ...report, entityId: id })).statusCode).toBe(404);

  // Comes after the successful deletion, so the 403 below shows that the same session loses the
  // right at once.
  suspendCommitteeStudents();
  const state = '/approval/committee/get?instituteId=school-riverbend&userId=user-jonas';
  expect((await ask('sibling', state)).body).toEqual({ status: 'DISABLE' });
  expect((await ask('sibling', ...remove(next))).statusCode).toBe(403);
});

/**
 * Declared after the test that spreads it, which works because the body of a test runs only once
 * the whole module has been loaded.
 */
const report = { reporterId: 'user-noor', entityType: 'FORUM', reason: 'FAKE_SPAM_OR_SCAM' };

test("a school's own forums are for its people", async () => {
  const { ask } = openBackend();
  const open = idsOf(await ask('visitor', everyForum));
  const all = '&communityCategory=all&category=all&page=0&size=100';
  const space = `/forum/global/list?requestingUserId=user-mira&instituteId=school-riverbend${all}`;
  // A forum that is in the school's space but absent from the public list must be for the school
  // only. The test needs the seed to hold one.
  const own = (await ask('candidate', space)).body.content.find(({ id }: Shown) => !open.includes(id));
  const address = `/forum/getBySlug?requestingUserId=undefined&slug=${own.slug}`;
  // The refusals differ: the visitor is told that the forum does not exist, needs to sign in for
  // the space itself, and somebody from elsewhere is signed in but not allowed.
  expect((await ask('visitor', address)).statusCode).toBe(404);
  expect((await ask('visitor', space.replace('user-mira', 'undefined'))).statusCode).toBe(401);
  expect((await ask('reader', space.replace('user-mira', 'user-noor'))).statusCode).toBe(403);
  const reaction = { userId: 'user-noor', entityId: own.id, liked: true, likeEvent: 'LIKE' };
  // Knowing the id is not enough to react; the right to take part is checked here as well.
  expect((await ask('reader', '/backend/like/create', reaction)).statusCode).toBe(403);
});

test('every forum has an author, and its article can be read', async () => {
  const { ask } = openBackend();
  const forums: Shown[] = (await ask('visitor', everyForum)).body.content;
  expect(forums.filter(({ userName }) => !userName)).toEqual([]);
  // The slug is the last part of the address. Forums without an address yield an empty array and
  // drop out.
  const articles = forums.flatMap(({ redirectionUrl }) => redirectionUrl?.split('/').pop() ?? []);
  // Without this check an empty list would skip the loop and the test would pass without reading
  // an article.
  expect(articles).not.toEqual([]);
  for (const slug of articles) {
    const { data } = await ask('visitor', `/recommend/users/get-article-by-slug?userId=null&slug=${slug}`);
    expect(data).toMatchObject({ slug });
  }
});

test('the library counts what its lists hold, in every community', async () => {
  const { ask } = openBackend();
  const feeds: Record<string, string> = { IMAGE: 'PHOTOS', VIDEO: 'VIDEOS', PDF: 'DOCUMENTS', COVER_IMAGE: 'ARTICLES' };
  for (const { slug } of categories) {
    const place = `communityCategory=${slug}&category=all&page=0&size=200`;
    const { body: counts } = await ask('visitor', `/backend/post/library/count_by_type?${place}`);
    for (const { type, postCount } of counts) {
      const lists: Record<string, string> = { FORUM: '/forum/unauth/global/list?', PROJECT: '/project/unauth/list?' };
      // Forums and projects have lists of their own; the other types are read from the library
      // under the name of their feed.
      const list = lists[type] ?? `/post/community/library?postRequestingUserId=undefined&newsFeedType=${feeds[type]}&`;
      const { body } = await ask('visitor', list + place);
      // The slug and type are compared along with the number so that a failure shows which list is
      // wrong.
      expect([slug, type, body.content.length]).toEqual([slug, type, postCount]);
      // Rules out that two empty results agree: each type needs at least one entry in every
      // community.
      expect([slug, type, postCount]).not.toEqual([slug, type, 0]);
    }
  }
});

test('the admin of a community lets in people of the own school, once', async () => {
  const { ask } = openBackend();
  const candidates = '/community-member/get-associated-user-list?memberType=USER&page=0&size=100&communityCategory=';
  const { body } = await ask('faculty', `${candidates}MATHS-AND-PUZZLES`);
  // The address names the community by its slug, with hyphens, and the body by its key, with
  // underscores.
  const joining = { communityCategory: 'MATHS_AND_PUZZLES', memberType: 'USER', userIds: [body[0].userId] };
  // The list of candidates is empty for somebody who is not the admin, while the attempt to add a
  // member is refused outright.
  expect((await ask('candidate', `${candidates}MATHS-AND-PUZZLES`)).body).toEqual([]);
  expect((await ask('candidate', '/community-member/create', joining)).statusCode).toBe(403);
  expect((await ask('faculty', '/community-member/create', joining)).status).toBe('201 CREATED');
  // The same request again has to conflict, so a person cannot be added twice.
  expect((await ask('faculty', '/community-member/create', joining)).statusCode).toBe(409);
  const list =
    '/community-member/public/get-community-member-list?memberType=USER&communityCategory=MATHS_AND_PUZZLES&page=0&size=100';
  expect((await ask('faculty', list)).body.content).toContainEqual(body[0]);
});
