import type { Context } from 'hono';
import { institutes } from '../data/accounts';
import { reviewingSchools } from '../data/community/members';
import type { People } from '../people';
import { refuse } from '../replies';
import type { Sessions } from '../sessions';
import { createCommittee } from './committee';
import { createDecisions } from './decisions';
import { createForums } from './forums';
import { createMembers, type Member, OPEN_COMMUNITY } from './members';
import { createProjectBook } from './projects';
import type { Post } from './records';
import { seed } from './seed';

export type Community = ReturnType<typeof createCommunity>;

export const reviewsFirst = (instituteId: string) => reviewingSchools.includes(instituteId);

export function createCommunity(people: People, sessions: Sessions) {
  const members = createMembers(people, sessions);
  const { posts, forums, comments, reactions, saved: savedAtFirst, projects, decisions, ...rest } = seed(Date.now());
  const committee = createCommittee(Date.now());
  const forumBook = createForums(forums, members, committee, { comments, reactions });
  /** "user post", for what each has saved; "school post" for a school's magazine. */
  const [saved, inMagazine] = [new Set(savedAtFirst), new Set<string>()];
  /** Their posts were reported too often. */
  const restricted = new Set(['user-jonas']);

  const isIn = (readers: Member[], instituteId: string) => readers.some((each) => each.instituteId === instituteId);
  const isStaff = ({ type, instituteId }: Member, school: string | undefined) =>
    ['FACULTY', 'INSTITUTE'].includes(type) && instituteId === school;
  const classOf = ({ studentClass, userId }: Post) => studentClass ?? members.find(userId)?.studentClass;
  /** The school decides on all posts, its committee on those of its classes, and nobody on the own ones. */
  const mayDecide = (actors: Member[], post: Post) =>
    actors.some(
      (actor) =>
        actor.userId !== post.userId &&
        committee.manages(actor, post.instituteId) &&
        committee.looksAfter(actor, classOf(post)),
    );

  /** Whether any of these accounts, all of one person, may see the post. */
  function isVisible(post: Post, readers: Member[]) {
    if (post.removed) return false;
    if (mayDecide(readers, post)) return true;
    if (readers.some((each) => each.userId === post.userId || isStaff(each, post.instituteId))) return true;
    return post.postVisibility === 'ANYONE' && (!post.schoolOnly || isIn(readers, post.instituteId));
  }

  /** Those who look after a school's posts can still read what was removed after a report. */
  const isEvidence = (post: Post, readers: Member[]) =>
    mayDecide(readers, post) &&
    rest.reportedEntities.some(({ entityId, status }) => entityId === post.id && status === 'ACTION_TAKEN_AND_DELETED');

  /** What somebody saves as a teacher is saved in the own name, too; a child's is not. */
  function isSaved(post: Post, reader: Member, actors: Member[]) {
    const selves = reader.type === 'CANDIDATE' ? [] : actors.filter(({ type }) => type !== 'CANDIDATE');
    return [reader, ...selves].some(({ userId }) => saved.has(`${userId} ${post.id}`));
  }

  const published = (instituteId?: string) => {
    const isMeant = (post: Post) => (instituteId ? post.instituteId === instituteId : !post.schoolOnly);
    return posts
      .filter((post) => post.postVisibility === 'ANYONE' && !post.removed && isMeant(post))
      .sort((one, other) => other.createTime - one.createTime);
  };
  const contributionsTo = (projectId: string) => published().filter(({ entityId }) => entityId === projectId);

  return {
    ...rest,
    decisions: createDecisions(decisions),
    projectBook: createProjectBook(projects, people, members, contributionsTo),
    contributionsTo,
    classOf,
    members,
    committee,
    posts,
    forumBook,
    comments,
    reactions,
    saved,
    inMagazine,
    restricted,
    isVisible,
    isEvidence,
    isSaved,
    isStaff,
    mayDecide,
    /** Newest first: those of one school, or all that the whole community sees. */
    published,
    findPost: (id: string | undefined) =>
      posts.find((post) => post.id === id && !post.removed) ?? refuse(404, 'No such post'),
    checkEligible(userId: string) {
      if (restricted.has(userId)) refuse(403, 'You cannot post or comment for the time being');
    },
    /** What can be reacted to and talked about. */
    checkEntity(id: string) {
      const post = posts.find((each) => each.id === id);
      if (post && (post.removed || post.postVisibility !== 'ANYONE')) refuse(409, 'This post is not published');
      if (!post && ![...forums, ...comments].some((each) => each.id === id)) refuse(404, 'There is no such entry');
      return id;
    },
    /** A forum may be for some kinds of account only. */
    checkMayTakePart(id: string, member: Member) {
      const forum = forums.find((each) => each.id === id);
      if (forum && !forumBook.mayTakePart(forum, member)) refuse(403, 'This account cannot take part in this forum');
    },
    isCommentAllowed: (id: string) =>
      posts.find((post) => post.id === id)?.commentAllowed ??
      forums.find((forum) => forum.id === id)?.status !== 'CLOSED',
    /** The post as the given reader finds it. */
    show(post: Post, reader: Member | undefined, context: Context) {
      const author = members.find(post.userId);
      const actors = reader ? members.actorsOf(context) : [];
      const isOwn = actors.some(({ userId }) => userId === post.userId);
      const { commentAllowed, schoolOnly, removed, ...record } = post;
      return {
        ...record,
        username: author?.name,
        profileImageurl: author?.profileImage,
        studentClass: classOf(post),
        instituteName: institutes.find(({ id }) => id === post.instituteId)?.name,
        ...reactions.figures(post.id, reader?.userId),
        commentCount: comments.filter(({ entityId, parentId }) => entityId === post.id && !parentId).length,
        commentAllolwed: commentAllowed,
        canEdit: isOwn,
        canDelete: isOwn,
        canReport: reader !== undefined && !isOwn,
        featuredPost: reader !== undefined && isSaved(post, reader, actors),
        applicableForSaveMagazine: actors.some((actor) => isStaff(actor, post.instituteId)),
        saveMagazineEntity: inMagazine.has(`${post.instituteId} ${post.id}`),
        globalvisibility: !schoolOnly && post.instituteId !== OPEN_COMMUNITY,
        appealAllowed: isOwn && post.postVisibility === 'BLOCKED',
      };
    },
  };
}
