/*
 * Adds the route that turns a project into a PDF and answers with its address. The request is
 * checked first, then the texts, names and contributions are gathered into plain data,
 * writeDocument makes the document from them, and files keeps the result.
 */
import type { Hono } from 'hono';
import { pictureAt, writeDocument } from '../documents';
import type { Files } from '../files';
import { createContributions } from '../magazine/contributions';
import { refuse } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Community } from './community';

/** What the recommendation service makes of a project: a document to keep. */
export function addProjectMagazine(app: Hono, community: Community, files: Files, { signedIn }: Sessions) {
  const { projectBook, members, contributionsTo } = community;
  const { toContribution } = createContributions(community, files);

  app.post('/recommend/recommended/generate-project-magazine', signedIn, async (context) => {
    const { entityId, entityType } = await readFields(context);
    if (entityType !== 'PROJECT') refuse(400, 'No such entityType');
    const project = projectBook.find(required(entityId, 'entityId'));
    // A draft is refused before any document is made.
    if (project.projectStatus === 'DRAFT') refuse(409, 'This project has not begun yet');
    // Participants whom members does not know are left out, since flatMap drops the empty list.
    // The name after "Begun by" has no such fallback and may be undefined.
    const workerData = {
      title: project.title,
      brief: project.shortBrief,
      cover: pictureAt(project.attachment.attachmentUrl, files),
      facts: [
        ['School', project.instituteName ?? 'Open community'],
        ['Academic year', project.session],
        ['Begun by', members.find(project.creatorId)?.name],
      ],
      participants: project.participantUserIds.flatMap((id) => members.find(id)?.name ?? []),
      contributions: contributionsTo(project.projectId).reverse().map(toContribution),
    };
    const data = await writeDocument('projectMagazine.mjs', workerData);
    const { attachmentUrl } = files.keep(data, { type: 'application/pdf', name: `${project.title}.pdf` }, 'PDF');
    // The client gets a list with one entry under data, not the form that success gives elsewhere.
    return context.json({ status: 200, data: [{ s3url: attachmentUrl }] });
  });
}
