/*
 * Takes in new posts, edits, deletions, saves and magazine choices, and changes the community's
 * shared collections in place. Each route makes its checks before it writes, so a refused request
 * leaves nothing half done. A call to refuse ends the request, which is why it can stand where a
 * value is expected. New and edited texts share checkText, while edits and deletions share
 * ownPost.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { categories, topics } from '../data/community/categories';
import type { Files } from '../files';
import { refuse, reply } from '../replies';
import { readRecord, required } from '../requests';
import type { Sessions } from '../sessions';
import { type Community, reviewsFirst } from './community';
import { type Member, OPEN_COMMUNITY } from './members';
import type { Project } from './projects';
import type { Post } from './records';

const LONGEST_TEXT = 450;

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

function checkText(text: string | undefined) {
  const description = required(text?.trim(), 'description');
  // Counted after trimming and in UTF-16 units, so many emoji take two or more. Exactly 450 still
  // passes.
  return description.length > LONGEST_TEXT ? refuse(400, 'The text is too long') : description;
}

/**
 * Takes up to six runs of Latin letters and digits, then six random characters to keep equal texts
 * apart. A text without such runs, say one in Hindi, starts with "post".
 */
const slugOf = (text: string) =>
  [...(text.toLowerCase().match(/[a-z0-9]+/g) ?? ['post']).slice(0, 6), randomUUID().slice(0, 6)].join('-');

/** Posts are written, changed and kept. */
export function addWriting(app: Hono, community: Community, files: Files, { signedIn }: Sessions) {
  const { members, posts, saved, inMagazine, projectBook, decisions } = community;

  function attachmentsOf(sent: Record<string, unknown>): Partial<Post> {
    const document = sent.fileUploadRequest;
    // A document takes precedence: attachmentIds is not looked at then. Its page images are looked
    // up as files of their own, but just their addresses reach the post.
    if (isRecord(document)) {
      const fileOf = (value: unknown) => files.find(required(isRecord(value) ? String(value.id) : undefined, 'pdf'));
      const pdf = fileOf(document.pdf);
      const pages = Array.isArray(document.images) ? document.images.map(fileOf) : refuse(400, 'images is missing');
      const title = required(document.title?.toString().trim(), 'title');
      const relatedImages = pages.map(({ attachmentUrl }) => attachmentUrl);
      const attachment = {
        ...pdf,
        attachmentType: 'PDF',
        title,
        relatedImages,
        pdfDownloadableImage: pdf.attachmentUrl,
      };
      return { attachmentType: 'PDF', attachmentIds: [attachment] };
    }
    // Returning no fields leaves the empty attachmentIds of the new post in place.
    if (!Array.isArray(sent.attachmentIds) || sent.attachmentIds.length === 0) return {};
    const attachmentIds = sent.attachmentIds.map((id) => files.find(String(id)));
    const attachmentType = required(sent.attachmentType?.toString(), 'attachmentType');
    if (attachmentIds.some((each) => each.attachmentType !== attachmentType))
      refuse(400, 'One file is of another kind');
    const thumbnail = sent.thumbnail ? files.find(String(sent.thumbnail)).attachmentUrl : undefined;
    return { attachmentType, attachmentIds, thumbnail };
  }

  const schoolNamed = (id: unknown) => members.schoolOf(required(id?.toString(), 'instituteId')) ?? OPEN_COMMUNITY;
  const contributorTo = (project: Project, sender: Member, context: Context) =>
    projectBook.contributorOf(members.selvesOf(context, sender), project) ??
    refuse(403, 'You cannot contribute to this project');

  app.post('/post/createUpdated', signedIn, async (context) => {
    const sent = await readRecord(context);
    const project = sent.entityId ? projectBook.find(sent.entityId.toString()) : undefined;
    const sender = members.actor(context, sent.userId?.toString());
    // In a project the author can be another account than the sender, so the checks from here on
    // use author.
    const author = project ? contributorTo(project, sender, context) : sender;
    community.checkEligible(author.userId);
    const ownSchool = author.instituteId ?? OPEN_COMMUNITY;
    // Somebody without a school names none in a project.
    const instituteId = project && !sent.instituteId ? ownSchool : schoolNamed(sent.instituteId);
    if (instituteId !== ownSchool) refuse(403, 'This account does not belong to the school');
    // Both values are compared as one joined string, so community and topic have to match the
    // project's exactly.
    if (
      project &&
      [sent.communityCategory, sent.category].join() !== [project.communityCategory, project.category].join()
    )
      refuse(400, 'The project belongs to another community or topic');
    // The visibility sent is merely checked; the one stored follows from isReviewed.
    if (sent.postType !== 'POST' || sent.postVisibility !== 'ANYONE') refuse(400, 'Only posts for anyone are taken');
    const description = checkText(sent.description?.toString());
    // Only what a school itself posts needs nobody's approval.
    const isReviewed = author.type !== 'INSTITUTE' || reviewsFirst(instituteId);
    // The lookups in this literal can still refuse, before the post is pushed. attachmentsOf has
    // to follow the empty attachmentIds in order to replace it.
    const post: Post = {
      id: randomUUID(),
      slug: slugOf(description),
      userId: author.userId,
      instituteId,
      communityCategory:
        categories.find(({ key }) => key === sent.communityCategory)?.key ?? refuse(400, 'No such community'),
      category: topics.find((topic) => topic === sent.category) ?? refuse(400, 'No such topic'),
      entityId: project?.projectId,
      postType: 'POST',
      attachmentIds: [],
      ...attachmentsOf(sent),
      description,
      createTime: Date.now(),
      postVisibility: isReviewed ? 'PENDING_APPROVAL' : 'ANYONE',
      commentAllowed: true,
    };
    posts.push(post);
    return reply(context, 201, post.slug);
  });

  /** A post that the account that signed in has written. */
  function ownPost(context: Context, id: string | undefined) {
    const post = community.findPost(id);
    members.actor(context, post.userId);
    return post;
  }

  app.post('/backend/post/edit', signedIn, async (context) => {
    const sent = await context.req.parseBody();
    const post = ownPost(context, required(sent.postId?.toString(), 'postId'));
    community.checkEligible(post.userId);
    const description = checkText(sent.description?.toString());
    // Form values arrive as strings, hence the comparison with 'true'.
    const isAppeal = sent.appeal === 'true';
    if (isAppeal && post.postVisibility === 'ANYONE') refuse(409, 'This post is published');
    const isDocument = post.attachmentType === 'PDF';
    const title = isDocument ? required(sent.attachmentTitle?.toString().trim(), 'attachmentTitle') : undefined;
    // Nothing is changed before this point, so a refused edit leaves the post as it was.
    post.description = description;
    if (title) post.attachmentIds = post.attachmentIds.map((each) => ({ ...each, title }));
    // A pending or blocked post edited without an appeal gets no new decision; a published one is
    // sent for approval again only where reviewsFirst holds.
    if (isAppeal || (post.postVisibility === 'ANYONE' && reviewsFirst(post.instituteId))) {
      decisions.record(post, 'PENDING_APPROVAL');
    }
    return reply(context, 202);
  });

  app.post('/backend/post/delete/:id', signedIn, (context) => {
    // The post stays in the list and is only flagged.
    ownPost(context, context.req.param('id')).removed = true;
    return reply(context, 202);
  });

  app.post('/featured/post/add', signedIn, async (context) => {
    const { userId, postId, markFeatured } = await readRecord(context);
    const actor = members.actor(context, userId?.toString());
    const post = community.findPost(postId?.toString());
    if (typeof markFeatured !== 'boolean') refuse(400, 'markFeatured is missing');
    // Saving concerns the acting account alone, while removing clears the post for each account
    // that actorsOf gives.
    if (markFeatured) saved.add(`${actor.userId} ${post.id}`);
    else for (const each of members.actorsOf(context)) saved.delete(`${each.userId} ${post.id}`);
    return reply(context, 201);
  });

  app.post('/magazine/post/add', signedIn, async (context) => {
    const { userId, instituteId, postId, markMagazineEntity } = await readRecord(context);
    const post = community.findPost(postId?.toString());
    members.actor(context, userId?.toString());
    // There is no fallback to the open community here, unlike in schoolNamed: without a school the
    // comparison below fails and the request is refused.
    const school = members.schoolOf(required(instituteId?.toString(), 'instituteId'));
    const mayChoose = members.actorsOf(context).some((actor) => community.isStaff(actor, post.instituteId));
    if (school !== post.instituteId || !mayChoose) refuse(403, 'This is not for you to choose');
    if (typeof markMagazineEntity !== 'boolean') refuse(400, 'markMagazineEntity is missing');
    // One call serves both ways. The key is "school post", so repeating a choice changes nothing.
    inMagazine[markMagazineEntity ? 'add' : 'delete'](`${school} ${post.id}`);
    return reply(context, 201);
  });
}
