/*
 * Lists the issues that have come out to the people of a school, and writes an issue as a PDF when
 * its address is opened. Which posts an issue holds is settled once, when the routes are added,
 * but the document is written anew for each request. The list hands out addresses whose last part
 * is the name that the second route looks for.
 */
import type { Hono } from 'hono';
import type { Community } from '../community/community';
import type { Post } from '../community/records';
import { accounts } from '../data/accounts';
import { magazineData } from '../data/magazine';
import { fileOf, writeDocument } from '../documents';
import type { Files } from '../files';
import { answer } from '../news/replies';
import { refuse } from '../replies';
import { required } from '../requests';
import type { Sessions } from '../sessions';
import { createContributions } from './contributions';

const DAY = 24 * 60 * 60 * 1000;
const school = accounts.institute.user;

/** The issues that have come out, made of posts that are fit to print. */
export function addMagazineIssues(
  app: Hono,
  community: Community,
  printable: Post[],
  files: Files,
  { signedIn }: Sessions,
) {
  const { members } = community;
  const { toContribution } = createContributions(community, files);
  const now = Date.now();
  // Numbers count down: of three issues the first is paper-kite-3.pdf and the last
  // paper-kite-1.pdf. An issue takes posts older than itself, so one post can appear in several
  // issues.
  const issues = magazineData.map((issue, index) => ({
    ...issue,
    name: `paper-kite-${magazineData.length - index}.pdf`,
    createTime: now - issue.age * DAY,
    posts: printable.filter(({ createTime }) => createTime < now - issue.age * DAY).slice(0, issue.posts),
  }));

  app.get('/recommend/magazine/get-school-magazine', signedIn, (context) => {
    const asked = members.schoolOf(required(context.req.query('instituteId'), 'instituteId'));
    // Any actor of the school will do here, whatever its type.
    if (!members.actorsOf(context).some(({ instituteId }) => instituteId === asked)) {
      refuse(403, 'You do not belong to this school');
    }
    // Members of another school get an empty list, not an error.
    const own = asked === school.id ? issues : [];
    return answer(
      context,
      own.map(({ createTime, compiler, name }) => ({
        createTime,
        userName: members.find(compiler)?.name,
        s3url: `/images/magazines/${name}`,
      })),
    );
  });

  /** Phones load files without a token. */
  app.get('/images/magazines/:name', async (context) => {
    // The name is just compared with those of the issues; no file is looked up by it.
    const issue = issues.find(({ name }) => name === context.req.param('name')) ?? refuse(404, 'No such magazine');
    const { title, cover, posts, compiler } = issue;
    // Among the participants, members who are not found are left out, and the author of several
    // posts is named once.
    const data = await writeDocument('projectMagazine.mjs', {
      title,
      brief: `What ${school.name} has seen, made and written.`,
      cover: fileOf(`images/${cover}.webp`),
      facts: [['Put together by', members.find(compiler)?.name]],
      participants: [...new Set(posts.flatMap(({ userId }) => members.find(userId)?.name ?? []))],
      contributions: posts.map(toContribution),
    });
    return context.body(data, 200, { 'Content-Type': 'application/pdf' });
  });
}
