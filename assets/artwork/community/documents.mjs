/** Makes the documents that schools share, each with its pages as pictures: `node` and this file. */

import { once } from 'node:events';
import { createWriteStream } from 'node:fs';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import PDFDocument from 'pdfkit';
import sharp from 'sharp';
import { ink } from '../news/parts.mjs';

/**
 * Three levels up from this folder. The result ends in a slash, so the paths below join on without
 * one.
 */
const root = fileURLToPath(new URL('../../../', import.meta.url));
/**
 * Its parent must already hold volcano.webp, kites.webp and notebook.webp, since write() reads
 * each document's cover from there.
 */
const folder = `${root}backend/images/community/documents`;
const font = (weight) => `${root}assets/fonts/Poppins-${weight}.ttf`;

/** A page is a heading and its lines; a list within it is a row of a table. */
const documents = {
  'science-fair': {
    colour: 'blue',
    picture: 'volcano',
    title: 'Science fair: how to take part',
    pages: [
      [
        'What we are looking for',
        'A question that you would really like to have answered. It need not be big: "Which paper plane stays up longest?" has won before.',
        'You may work alone or in teams of up to four. Every class from 3 to 12 can take part.',
        'Ask a teacher for a place in the lab. It is open on Tuesdays and Thursdays after the last lesson.',
      ],
      [
        'The plan',
        ['Week 1', 'Find a question, and write down what you expect'],
        ['Week 2', 'Plan the test: what do you change, what stays the same?'],
        ['Week 3', 'Measure. At least three times!'],
        ['Week 4', 'Draw your results, and make the poster'],
        ['Friday', 'Set up your table from 2 p.m.'],
      ],
      [
        'How the jury decides',
        ['Question', '20 points'],
        ['Test and measurements', '40 points'],
        ['Poster', '20 points'],
        ['Your answers', '20 points'],
        'A test that shows that you were wrong is as good as one that shows that you were right.',
        'Good luck, and wear old clothes.',
      ],
    ],
  },
  'school-magazine': {
    colour: 'brick',
    picture: 'kites',
    title: 'The Paper Kite: our school magazine',
    pages: [
      [
        'In this issue',
        ['2', 'A morning with the baker at the corner'],
        ['3', 'Poem: The umbrella on the bus'],
        ['4', 'Five games for a rainy break'],
        'Written, drawn and argued about by the students of the magazine club.',
      ],
      [
        'A morning with the baker',
        'It is four o’clock, and the street is dark but for one window. Inside it is warm and smells of bread.',
        '"People think that I get up early," says Mr Salim. "But I have never gone to bed late in my life."',
        'By six there are 240 rolls, 60 loaves and one very tired reporter. The first customer is the bus driver, who is always first.',
      ],
      [
        'The umbrella on the bus',
        'Somebody left you on seat twenty-three,',
        'folded and dripping, and next to me.',
        'You have seen the harbour, the hills and the fair,',
        'and nobody ever has paid your fare.',
        'छतरी बोली, "बारिश में मिलना!"',
      ],
      [
        'Five games for a rainy break',
        ['Paper football', 'Fold, flick, score'],
        ['Twenty questions', 'Only yes and no'],
        ['The silent queue', 'Line up by birthday, without a word'],
        ['Story ball', 'One sentence each'],
        ['Museum', 'Nobody moves while the guard looks'],
      ],
    ],
  },
  'exam-planner': {
    colour: 'forest',
    picture: 'notebook',
    title: 'Exam weeks: a calm plan',
    pages: [
      [
        'One day',
        ['7:00', 'Breakfast, without a book'],
        ['16:00', 'The hardest subject, 25 minutes'],
        ['16:25', 'Walk, water, window'],
        ['16:35', 'Explain it to somebody'],
        ['18:00', 'Done. Really'],
        ['21:30', 'Phone away, lights out'],
      ],
      [
        'If you are stuck',
        'Write down exactly what you do not understand. Often that is half of the answer.',
        'Ask: a friend, a teacher, the homework group in room 12.',
        'Nobody has ever learned anything by feeling bad about it.',
      ],
    ],
  },
};

/**
 * Makes one document in two stages: the PDF is streamed to disk, then read back and handed to a
 * worker that turns it into pictures. The name becomes the stem of each file, so science-fair
 * gives science-fair.pdf and science-fair-1.webp to science-fair-3.webp.
 */
async function write(name, { colour, picture, title, pages }) {
  // PDFKit would store the current time by default; a fixed date stops that from changing the file
  // on each run. Sizes are in points: an A5 page is about 420 wide and 595 high.
  const document = new PDFDocument({ size: 'A5', margin: 36, info: { Title: title, CreationDate: new Date(0) } });
  const output = document.pipe(createWriteStream(`${folder}/${name}.pdf`));
  // PDFKit embeds JPEG and PNG but not WebP, hence the conversion.
  const cover = await sharp(await readFile(`${folder}/../${picture}.webp`))
    .jpeg({ quality: 80 })
    .toBuffer();
  const { width, height } = document.page;
  pages.forEach(([heading, ...lines], index) => {
    // The constructor has already made the first page; adding one here too would leave it blank.
    if (index > 0) document.addPage();
    document.rect(0, 0, width, 64).fill(ink(colour));
    document.fill('#fff').font(font('SemiBold')).fontSize(13).text(title, 36, 24);
    document.fill(ink(colour)).font(font('Bold')).fontSize(20).text(heading, 36, 92).moveDown(0.4);
    for (const line of lines) {
      const top = document.y;
      // Set anew for every line, because a table row leaves the semibold font behind and the
      // heading a larger one.
      document.fill(ink('plum')).font(font('Regular')).fontSize(11);
      if (typeof line === 'string') document.text(line, 36, top, { lineGap: 3 });
      else {
        // The right cell runs from 150 to the right margin, as 186 is 150 plus 36. The left one
        // ends at 144, which leaves a gap of 6.
        document.text(line[1], 150, top, { width: width - 186 });
        const bottom = document.y;
        document.font(font('SemiBold')).text(line[0], 36, top, { width: 108 });
        // Either cell may wrap onto more lines, so the next line starts below the taller one.
        document.y = Math.max(bottom, document.y);
      }
      document.y += 8;
    }
    // The box ends 36 from the right edge and 46 from the bottom. The fit keeps the proportions: a
    // picture of 480 by 600 becomes 112 by 140.
    if (index === 0) document.image(cover, width - 156, height - 186, { fit: [120, 140] });
    // The number must stay above the bottom margin of 36, or PDFKit would begin a new page for it;
    // 56 leaves 20 points for a 9-point line.
    document
      .fill(ink(colour))
      .fontSize(9)
      .text(String(index + 1), 36, height - 56);
  });
  document.end();
  // Reading the file before its stream has finished could hand the worker a PDF that is cut short.
  await once(output, 'finish');

  const workerData = new Uint8Array(await readFile(`${folder}/${name}.pdf`));
  // The worker must answer with one message, a list of pictures in page order. once() gives the
  // event's arguments as an array, hence the brackets; an error event rejects instead.
  const [pictures] = await once(new Worker(`${root}backend/pdfPages.mjs`, { workerData }), 'message');
  for (const [index, picture] of pictures.entries()) await writeFile(`${folder}/${name}-${index + 1}.webp`, picture);
  console.log(`${name}: ${pictures.length} pages`);
}

await mkdir(folder, { recursive: true });
for (const [name, document] of Object.entries(documents)) await write(name, document);
