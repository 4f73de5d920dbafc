/*
 * Makes the posts that wait for approval or have been reported, along with the records of what was
 * decided on them. Both kinds go through createPost, which starts each as published; the callers
 * then set visibility or removal. Known posts take part as well: blocked ones receive a decision,
 * and some published ones and forums are reported without being changed. Neither function adds to
 * the lists it is given, so the caller has to append the returned posts.
 */
import { pendingPosts, reportedPosts } from '../data/community/moderation';
import type { Decision } from './decisions';
import type { Forum } from './forums';
import { at, slugOf } from './lists';
import { neighbours, OPEN_COMMUNITY } from './members';
import { type Post, type ReportedEntity, reportReasons } from './records';
import { contentsOf } from './seedContents';
import { everybody } from './seedPeople';

const HOUR = 60 * 60 * 1000;

const schoolOf = (userId: string) => everybody.find((each) => each.userId === userId)?.instituteId ?? OPEN_COMMUNITY;
/**
 * Finds the school's own account, or undefined where there is none, so a decision can lack a
 * userId.
 */
const headOf = (instituteId: string) =>
  everybody.find((each) => each.type === 'INSTITUTE' && each.instituteId === instituteId)?.userId;

type Submitted = (typeof pendingPosts)[number] | (typeof reportedPosts)[number];

function createPost(id: string, index: number, written: Submitted, createTime: number): Post {
  const userId = `user-${written.by}`;
  // The slug ends in the first part of the id, so pending-1 and reported-1 differ even with the
  // same text and index.
  return {
    id,
    slug: `${slugOf(written.text, index)}-${id.split('-')[0]}`,
    userId,
    instituteId: schoolOf(userId),
    communityCategory: written.community,
    category: written.topic,
    postType: 'POST',
    attachmentIds: [],
    description: written.text,
    createTime,
    postVisibility: 'ANYONE',
    commentAllowed: true,
    ...contentsOf(id, written),
  };
}

export function createPendingPosts(now: number, known: Post[]) {
  // A post blocked beforehand gets a decline dated six minutes (HOUR / 10) after it was written.
  const decisions: Decision[] = known
    .filter(({ postVisibility }) => postVisibility === 'BLOCKED')
    .map(({ id, createTime, instituteId }) => ({
      id: `${id}-declined`,
      postId: id,
      updatedTime: createTime + HOUR / 10,
      postVisibility: 'BLOCKED',
      userId: headOf(instituteId),
    }));
  const posts = pendingPosts.map((written, index): Post => {
    const id = `pending-${index + 1}`;
    const createTime = now - (index * 5 + 1) * HOUR;
    const post = createPost(id, index, written, createTime);
    // Without an earlier decision the post simply waits and no record is made.
    if (!written.before) return { ...post, postVisibility: 'PENDING_APPROVAL' };
    const isDeclined = written.before === 'declinedByCheck';
    const declined = { id: `${id}-declined`, postId: id, updatedTime: createTime, postVisibility: 'BLOCKED' as const };
    if (isDeclined) decisions.push(declined);
    else {
      // Newer record first: the school declined the post 30 hours before createTime, and approval
      // was asked for again at createTime. A decline by the check, above, names no userId.
      decisions.push(
        { id: `${id}-again`, postId: id, updatedTime: createTime, postVisibility: 'PENDING_APPROVAL' },
        { ...declined, updatedTime: createTime - 30 * HOUR, userId: headOf(post.instituteId) },
      );
    }
    return { ...post, postVisibility: isDeclined ? 'BLOCKED' : 'PENDING_APPROVAL' };
  });
  return { posts, decisions };
}

const reporters = neighbours.filter(({ type }) => type !== 'INSTITUTE');

/** Besides the posts that deserve it, some harmless ones have been reported by a single reader. */
export function createReportedPosts(now: number, known: { posts: Post[]; forums: Forum[] }) {
  // Authors do not report their own posts. The span is divided by times + 2, so two reports fall
  // at 1/4 and 2/4 of it and none at now; reverse puts the newest first.
  const reports = (entity: { id: string; userId: string }, times: number, reason: string, since: number) =>
    reporters
      .filter(({ userId }) => userId !== entity.userId)
      .slice(0, times)
      .map(({ userId }, index) => ({
        userId,
        // Not everybody gives the same reason.
        reason: index % 4 === 3 ? at(reportReasons, index) : reason,
        createTime: Math.round(since + ((now - since) * (index + 1)) / (times + 2)),
      }))
      .reverse();

  const posts: Post[] = [];
  const entities = reportedPosts.map((written, index): ReportedEntity => {
    const id = `reported-${index + 1}`;
    const post = createPost(id, index, written, now - (index * 9 + 6) * HOUR);
    posts.push({ ...post, removed: written.outcome === 'removed' });
    return {
      ...entityOf('POST', post),
      reports: reports(post, written.times, written.reason, post.createTime),
      status: outcomes[written.outcome ?? 'none'],
      actorId: written.outcome && headOf(post.instituteId),
    };
  });

  const harmless = known.posts.filter(
    (post) => post.instituteId === 'school-riverbend' && post.postVisibility === 'ANYONE' && !post.removed,
  );
  // Positions count within the Riverbend records: forums 1 and 2, then posts 4 to 21, as far as
  // they exist. Each gets one or two reports, and every third, from index 2 on, is already settled
  // as ignored.
  const mistaken = [
    ...known.forums
      .filter(({ instituteId }) => instituteId === 'school-riverbend')
      .slice(1, 3)
      .map((forum) => ({ type: 'FORUM' as const, record: forum })),
    ...harmless.slice(4, 22).map((post) => ({ type: 'POST' as const, record: post })),
  ].map(({ type, record }, index): ReportedEntity => {
    const isDecided = index % 3 === 2;
    return {
      ...entityOf(type, record),
      reports: reports(record, 1 + (index % 2), at(reportReasons, index * 2), record.createTime),
      status: outcomes[isDecided ? 'ignored' : 'none'],
      actorId: isDecided ? headOf(record.instituteId) : undefined,
    };
  });
  return { posts, entities: [...entities, ...mistaken] };
}

const outcomes = {
  none: 'INITIATED',
  removed: 'ACTION_TAKEN_AND_DELETED',
  ignored: 'ACTION_TAKEN_AND_DECLINED',
} as const;

const entityOf = (entityType: ReportedEntity['entityType'], { id, slug, instituteId, userId }: Post | Forum) => ({
  entityId: id,
  entityType,
  slug,
  instituteId,
  authorId: userId,
});
