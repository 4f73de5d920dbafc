/** Draws the first page of a newsletter with made-up news. A worker: the libraries are large. */
import { parentPort, workerData } from 'node:worker_threads';
import { drawPages } from '../drawing.mjs';
import { writeNewsletter } from './paper.mjs';

const { colour, articles } = workerData;
const paper = await writeNewsletter({
  school: 'Your school',
  days: '1 Jan 2027',
  layout: {
    colour,
    title: 'Your title',
    signature: 'Your signature',
    message: 'Your message to everybody who reads this newsletter.',
  },
  articles,
  announcements: [{ title: 'Sports day', message: 'On Friday at nine. Bring water, and somebody who cheers.' }],
  birthdays: [],
});
const [page] = await drawPages(paper, 'jpeg');
parentPort.postMessage(page);
