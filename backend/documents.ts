import { once } from 'node:events';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Files } from './files';
import { refuse } from './replies';

/** Has one of the scripts beside the backend write a file; the libraries it needs are large. */
export async function writeDocument(script: string, workerData: unknown) {
  const worker = new Worker(join(__dirname, script), { workerData });
  const [data]: Uint8Array<ArrayBuffer>[] = await once(worker, 'message');
  if (!data) throw new Error(`${script} has written nothing`);
  return data;
}

/** Pictures of the demonstration lie beside the backend. */
export const fileOf = (address: string) => join(__dirname, address);

/** What is at a picture's address, for a document: a file of the demonstration, or what was uploaded. */
export function pictureAt(address: string, files: Files) {
  // The app sends addresses back as it got them, with the backend's own before them.
  const { pathname } = new URL(address, 'http://localhost');
  const [, folder, id = ''] = pathname.split('/');
  if (folder === 'files') return files.read(id).data;
  return folder === 'images' ? fileOf(pathname) : refuse(400, 'No such picture');
}
