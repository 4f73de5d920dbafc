import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Context, Hono } from 'hono';
import { profiles } from './data/accounts';
import { refuse, success } from './replies';
import { required } from './requests';
import type { Sessions } from './sessions';

export type Attachment = {
  id: string;
  attachmentUrl: string;
  attachmentType?: string;
  title?: string;
  createTime?: number;
};
export type Files = ReturnType<typeof createFiles>;

const MEGABYTE = 1024 * 1024;

/** What each kind of attachment may be. */
const kinds: Partial<Record<string, { types: RegExp; megabytes: number }>> = {
  IMAGE: { types: /^image\/(?!webp)/, megabytes: 2 },
  VIDEO: { types: /^video\//, megabytes: 10 },
  PDF: { types: /^application\/pdf$/, megabytes: 2 },
  DOCUMENT: {
    // Assessments send pictures other than JPEG as documents, too.
    types: /^(application\/(msword|vnd\.(ms-excel|openxmlformats-officedocument\..+))|text\/csv|image\/.+)$/,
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
    keep(data: Uint8Array<ArrayBuffer>, { type, name }: { type: string; name: string }, attachmentType: string) {
      const id = randomUUID();
      contents.set(id, { data, type });
      const title = readName(name);
      // Addresses end with the name of the file, as far as an address can hold it.
      const attachmentUrl = `/files/${id}/${title.replace(/[^\w.-]+/g, '-')}`;
      const attachment = { id, attachmentUrl, attachmentType, title, createTime: Date.now() };
      attachments.set(id, attachment);
      return attachment;
    },
  };
}

async function readUpload(context: Context) {
  const sent = await context.req.parseBody();
  required(sent.userId?.toString(), 'userId');
  const attachmentType = required(sent.attachmentType?.toString(), 'attachmentType');
  const file = sent.file instanceof File ? sent.file : refuse(400, 'The file is missing');
  checkFile(file, attachmentType);
  return { file, attachmentType, data: new Uint8Array(await file.arrayBuffer()) };
}

export function addFiles(app: Hono, files: Files, { signedIn }: Sessions) {
  app.post('/backend/file/uploadAttachment', signedIn, async (context) => {
    const { file, attachmentType, data } = await readUpload(context);
    return context.json(success(files.keep(data, file, attachmentType)));
  });

  /** Gives the document and a picture of each page. */
  app.post('/backend/file/convert-pdf-to-images', signedIn, async (context) => {
    const { file, attachmentType, data } = await readUpload(context);
    if (attachmentType !== 'PDF') refuse(400, 'Only PDF files are converted');
    const worker = new Worker(join(__dirname, 'pdfPages.mjs'), { workerData: data });
    const [pages]: Uint8Array<ArrayBuffer>[][] = await once(worker, 'message');
    if (!pages?.length) refuse(422, 'This file is damaged, or it is no PDF');
    const images = pages.map((page, index) => files.keep(page, { type: 'image/webp', name: `${index + 1}` }, 'IMAGE'));
    return context.json(success({ images, pdf: files.keep(data, file, 'PDF') }));
  });

  app.get('/files/:id/:name', (context) => {
    const { data, type } = files.read(context.req.param('id'));
    const headers = { 'Content-Type': type, 'Cache-Control': 'max-age=3600', 'Accept-Ranges': 'bytes' };
    // Players fetch a video piece by piece.
    const [, from, to] = context.req.header('range')?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
    if (from === undefined) return context.body(data, 200, headers);
    const piece = data.slice(Number(from), to ? Number(to) + 1 : undefined);
    if (piece.length === 0) return context.body(null, 416, { 'Content-Range': `bytes */${data.length}` });
    const range = `bytes ${from}-${Number(from) + piece.length - 1}/${data.length}`;
    return context.body(piece, 206, { ...headers, 'Content-Range': range });
  });
}
