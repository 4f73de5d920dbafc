import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { profiles } from './data/accounts';
import { refuse, success } from './replies';
import { required } from './requests';
import type { Sessions } from './sessions';

export type Attachment = { id: string; attachmentUrl: string; attachmentType?: string; title?: string };
export type Files = ReturnType<typeof createFiles>;

const MEGABYTE = 1024 * 1024;

/** What each kind of attachment may be. */
const kinds: Partial<Record<string, { types: RegExp; megabytes: number }>> = {
  IMAGE: { types: /^image\/(?!webp)/, megabytes: 2 },
  VIDEO: { types: /^video\//, megabytes: 10 },
  PDF: { types: /^application\/pdf$/, megabytes: 2 },
  DOCUMENT: {
    types: /^application\/(msword|vnd\.openxmlformats-officedocument\.wordprocessingml\.document)$/,
    megabytes: 2,
  },
};

function checkFile({ type, size }: File, attachmentType: string) {
  const kind = kinds[attachmentType] ?? refuse(400, 'No such kind of attachment');
  if (size === 0) refuse(400, 'The file is empty');
  if (!kind.types.test(type)) refuse(415, `This is no ${attachmentType}: ${type}`);
  if (size > kind.megabytes * MEGABYTE) refuse(413, 'The file is too large');
}

/** Phones send the name encoded; a browser's may hold a percent sign of its own. */
function readName(name: string) {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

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
      const attachment = { id, attachmentUrl: `/files/${id}`, attachmentType, title: readName(file.name) };
      attachments.set(id, attachment);
      return attachment;
    },
  };
}

export function addFiles(app: Hono, files: Files, { signedIn }: Sessions) {
  app.post('/backend/file/uploadAttachment', signedIn, async (context) => {
    const sent = await context.req.parseBody();
    required(sent.userId?.toString(), 'userId');
    const attachmentType = required(sent.attachmentType?.toString(), 'attachmentType');
    const file = sent.file instanceof File ? sent.file : refuse(400, 'The file is missing');
    checkFile(file, attachmentType);
    return context.json(success(await files.keep(file, attachmentType)));
  });

  app.get('/files/:id', (context) => {
    const { data, type } = files.read(context.req.param('id'));
    return context.body(data, 200, { 'Content-Type': type, 'Cache-Control': 'max-age=3600' });
  });
}
