/*
 * Keeps the list of forums and answers who may read, join, change or remove one. The array handed
 * in is the shared state: reading methods filter or search it, and remove takes entries out of it,
 * so other holders of the same array notice. Two tests carry the rules, one for being at home in a
 * forum and one for taking part, and show combines them with the member, committee and talk data
 * into what one reader gets.
 */
import type { Context } from 'hono';
import type { CategoryKey, TopicKey } from '../data/community/categories';
import { refuse } from '../replies';
import type { Committee } from './committee';
import type { Member, Members } from './members';
import type { Comment, Reactions } from './records';

/** Who may react and comment: the kinds of account. */
export const participants = {
  EVERYONE: ['CANDIDATE', 'FACULTY', 'INSTITUTE', 'INDIVIDUAL'],
  STUDENTS_ONLY: ['CANDIDATE'],
  TEACHERS_ONLY: ['FACULTY'],
  SCHOOLS_ONLY: ['INSTITUTE'],
};

export type Forum = {
  id: string;
  slug: string;
  title: string;
  /** HTML. */
  description: string;
  userId: string;
  instituteId: string;
  communityCategory: CategoryKey;
  category: TopicKey;
  participationType: keyof typeof participants;
  /** One of a school is read and talked about by its people only. */
  visibility: 'GLOBAL' | 'SCHOOL';
  /** In a closed one nobody comments any more. */
  status: 'PUBLISHED' | 'CLOSED';
  /** The news article it is about. */
  redirectionUrl?: string;
  createTime: number;
};

export function createForums(
  forums: Forum[],
  members: Members,
  committee: Committee,
  talk: { comments: Comment[]; reactions: Reactions },
) {
  // With no people at all, as for a visitor, some gives false, so only GLOBAL forums pass.
  const isAtHome = ({ visibility, instituteId }: Forum, people: Member[]) =>
    visibility === 'GLOBAL' || people.some((each) => each.instituteId === instituteId);
  // Looks at the kind of account and the school but not at the status, so a caller that accepts
  // comments has to check for CLOSED itself.
  const mayTakePart = (forum: Forum, member: Member) =>
    participants[forum.participationType].includes(member.type) && isAtHome(forum, [member]);

  return {
    all: forums,
    mayTakePart,
    /** Newest first: those of one school, or all that the whole community sees. */
    published: (instituteId?: string) =>
      forums
        .filter((forum) => (instituteId ? forum.instituteId === instituteId : forum.visibility === 'GLOBAL'))
        .sort((one, other) => other.createTime - one.createTime),
    find: (id: string | undefined) => forums.find((forum) => forum.id === id) ?? refuse(404, 'No such forum'),
    // A forum of a school where none of the readers belongs gets the same 404 as an unknown slug,
    // so the answer does not tell that it exists.
    findBySlug(slug: string, readers: Member[]) {
      const forum = forums.find((each) => each.slug === slug);
      return forum && isAtHome(forum, readers) ? forum : refuse(404, 'This forum is not there any more');
    },
    remove(forum: Forum, actors: Member[]) {
      const mayRemove = actors.some(
        (actor) => actor.userId === forum.userId || committee.manages(actor, forum.instituteId),
      );
      if (!mayRemove) refuse(403, 'This is not for you to delete');
      // The forum is found by identity, so it must be the object that find or findBySlug returned.
      // For a copy, such as the one show makes, indexOf gives -1 and splice would take out the
      // last forum instead.
      forums.splice(forums.indexOf(forum), 1);
    },
    /** The forum as the given reader finds it. */
    show(forum: Forum, reader: Member | undefined, context: Context) {
      const author = members.find(forum.userId);
      // Rights to edit and delete count for every identity of the signed-in account, while
      // canReact below is judged for the reader alone. Without a reader the list is empty and both
      // rights are false.
      const actors = reader ? members.actorsOf(context) : [];
      const isOwn = actors.some(({ userId }) => userId === forum.userId);
      return {
        ...forum,
        userName: author?.name,
        attachment: author?.profileImage ? { attachmentUrl: author.profileImage } : undefined,
        ...talk.reactions.figures(forum.id, reader?.userId),
        commentCount: talk.comments.filter(({ entityId, parentId }) => entityId === forum.id && !parentId).length,
        commentAllolwed: forum.status !== 'CLOSED',
        canReact: reader !== undefined && mayTakePart(forum, reader),
        canEdit: isOwn,
        canDelete: isOwn || actors.some((actor) => committee.manages(actor, forum.instituteId)),
        canReport: reader !== undefined && !isOwn,
      };
    },
  };
}
