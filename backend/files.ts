import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { profiles } from './data/accounts';
import { refuse, reply } from './replies';
import { required } from './requests';
import type { Sessions } from './sessions';

export type Attachment = { id: string; attachmentUrl: string; attachmentType?: string; title?: string };
export type Files = ReturnType<typeof createFiles>;

/** The uploaded files, in memory. */
export function createFiles() {
  const contents = new Map<string, { data: Uint8Array<ArrayBuffer>; type: string }>();
  const schoolPictures: Attachment[] = profiles.institute.map(({ attachment }) => attachment);
  const attachments = new Map(schoolPictures.map((each) => [each.id, each]));

  return {
    find: (id: string) => attachments.get(id) ?? refuse(404, 'No such file'),
    read: (id: string) => contents.get(id) ?? refuse(404, 'No such file'),
    async keep(file: File, attachmentType: string) {
      const id = randomUUID();
      contents.set(id, { data: new Uint8Array(await file.arrayBuffer()), type: file.type });
      // Phones send the name encoded.
      const attachment = { id, attachmentUrl: `/files/${id}`, attachmentType, title: decodeURIComponent(file.name) };
      attachments.set(id, attachment);
      return attachment;
    },
  };
}

export function addFiles(app: Hono, files: Files, { signedIn }: Sessions) {
  app.post('/backend/file/uploadAttachment', signedIn, async (context) => {
    const { file, attachmentType, userId } = await context.req.parseBody();
    required(userId?.toString(), 'userId');
    if (!(file instanceof File) || file.size === 0) refuse(400, 'The file is missing');
    return reply(context, 201, await files.keep(file, required(attachmentType?.toString(), 'attachmentType')));
  });

  app.get('/files/:id', (context) => {
    const { data, type } = files.read(context.req.param('id'));
    return context.body(data, 200, { 'Content-Type': type, 'Cache-Control': 'max-age=3600' });
  });
}
