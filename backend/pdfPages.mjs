/** Draws the pages of a PDF as WebP pictures. A worker: it takes a while, and the libraries are large. */
import { parentPort, workerData } from 'node:worker_threads';
import { drawPages } from './drawing.mjs';

/** None of a file that cannot be read. */
const pictures = await drawPages(workerData).catch((problem) => {
  if (['InvalidPDFException', 'PasswordException'].includes(problem.name)) return [];
  throw problem;
});
parentPort.postMessage(pictures);
