import type { Hono } from 'hono';
import { institutes } from '../data/accounts';
import { categories } from '../data/community/categories';
import { success } from '../replies';
import type { Sessions } from '../sessions';
import type { Community } from './community';
import { mostFrequent, pageOf } from './lists';
import type { Member } from './members';

/** Who has contributed how much, and where. */
export function addFigures(app: Hono, { members, published }: Community, { signedIn }: Sessions) {
  const inSchool = (instituteId: string | undefined) => published(members.schoolOf(instituteId));

  const contributors = (instituteId?: string) =>
    mostFrequent(inSchool(instituteId).map(({ userId }) => userId)).flatMap((id) => members.find(id) ?? []);
  const person = ({ userId, name, type, profileImage }: Member) => ({
    userId,
    name,
    type: type.toLowerCase(),
    profileImageurl: profileImage,
  });

  /** Visitors see these, too. */
  app.get('/backend/post/community/stats', (context) => {
    const posts = inSchool(context.req.query('instituteId'));
    return context.json(
      success(
        categories.map(({ key, ...data }) => {
          const inCategory = posts.filter(({ communityCategory }) => communityCategory === key);
          const uniqueUserCount = new Set(inCategory.map(({ userId }) => userId)).size;
          return { communityCategory: key, postCount: inCategory.length, uniqueUserCount, data };
        }),
      ),
    );
  });

  app.get('/backend/post/stats', signedIn, (context) => {
    const { instituteId } = context.req.query();
    return context.json(
      success({ collaborations: inSchool(instituteId).length, members: contributors(instituteId).length }),
    );
  });

  app.get('/post/top/institute', signedIn, (context) => {
    const ids = mostFrequent(published().map(({ instituteId }) => instituteId));
    const schools = ids.flatMap((id) => institutes.find((each) => each.id === id) ?? []);
    return context.json(
      success(
        schools.slice(0, 5).map(({ id, name, city }) => ({
          instituteId: id,
          name,
          profileImageurl: members.find(id)?.profileImage,
          addressDetail: { city },
        })),
      ),
    );
  });

  app.get('/post/top/users', signedIn, (context) =>
    context.json(
      success(
        contributors()
          .slice(0, Number(context.req.query('limit') ?? 5))
          .map(person),
      ),
    ),
  );

  app.get('/post/members', signedIn, (context) => {
    const { content, totalPages } = pageOf(context, contributors(context.req.query('instituteId')), person);
    return context.json(success({ content, page: { totalPages } }));
  });
}
