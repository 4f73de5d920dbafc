/** Writes one issue of a newsletter. A worker: the libraries are large. */
import { parentPort, workerData } from 'node:worker_threads';
import { writeNewsletter } from './paper.mjs';

parentPort.postMessage(await writeNewsletter(workerData));
