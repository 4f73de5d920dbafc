import { once } from 'node:events';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Hono } from 'hono';
import type { Files } from '../files';
import { refuse } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community, Post } from './community';
import { toPlainText } from './summaries';

/** What the recommendation service makes of a project: a document to keep. */
export function addProjectMagazine(app: Hono, community: Community, files: Files, { signedIn }: Sessions) {
  const { projectBook, members, contributionsTo } = community;

  /** Pictures of the demonstration lie beside the backend, others were uploaded. */
  function pictureAt(address: string) {
    const [, id] = address.match(/^\/files\/([^/]+)/) ?? [];
    return id ? files.read(id).data : join(__dirname, '..', address);
  }

  function pictureOf({ attachmentIds: [first], thumbnail }: Post) {
    const address = first?.attachmentType === 'VIDEO' ? thumbnail : (first?.relatedImages?.[0] ?? first?.attachmentUrl);
    return address && pictureAt(address);
  }

  app.post('/recommend/recommended/generate-project-magazine', signedIn, async (context) => {
    const { entityId, entityType } = await readFields(context);
    if (entityType !== 'PROJECT') refuse(400, 'No such entityType');
    const project = projectBook.find(required(entityId, 'entityId'));
    if (project.projectStatus === 'DRAFT') refuse(409, 'This project has not begun yet');
    const workerData = {
      title: project.title,
      brief: project.shortBrief,
      cover: pictureAt(project.attachment.attachmentUrl),
      facts: [
        ['School', project.instituteName ?? 'Open community'],
        ['Academic year', project.session],
        ['Begun by', members.find(project.creatorId)?.name],
      ],
      participants: project.participantUserIds.flatMap((id) => members.find(id)?.name ?? []),
      contributions: contributionsTo(project.projectId)
        .reverse()
        .map((post) => ({
          author: members.find(post.userId)?.name,
          headline: post.title ?? (post.attachmentIds[0]?.relatedImages && post.attachmentIds[0].title),
          text: toPlainText(post.description),
          picture: pictureOf(post),
        })),
    };
    const worker = new Worker(join(__dirname, '..', 'projectMagazine.mjs'), { workerData });
    const [data]: Uint8Array<ArrayBuffer>[] = await once(worker, 'message');
    if (!data) refuse(500, 'There is no document');
    const { attachmentUrl } = files.keep(data, { type: 'application/pdf', name: `${project.title}.pdf` }, 'PDF');
    return context.json({ status: 200, data: [{ s3url: attachmentUrl }] });
  });
}
