/** Writes an assessment as a PDF to print. A worker: the libraries are large. */
import { parentPort, workerData } from 'node:worker_threads';
import { BLUE, createSheet, GREY } from '../sheet.mjs';

const GREEN = '#1e7e34';
const INDENT = 18;
/**
 * Places count from 0 here: 0 gives A, 3 gives D.
 */
const letterAt = (place) => String.fromCharCode(65 + place);

function write({ title, school, facts, questions, withAnswers }) {
  const { document, say, keepTogether, finish } = createSheet(title);
  say(school, 'SemiBold', 11, GREY);
  say(title, 'Bold', 20, BLUE);
  say(facts.join('   |   '), 'Regular', 10, GREY);
  document.y += 8;
  // Only a paper to be filled in has room for a name; the one with answers does not.
  if (!withAnswers) say('Name: ______________________________     Class: __________', 'Regular', 11);
  document.y += 10;

  for (const [index, { text, options, correct, comment }] of questions.entries()) {
    // Asks for the estimated height before anything of the question is written, so that it is not
    // torn apart by a page break. Four options need 30 + 76 = 106, and 126 with the answer line.
    keepTogether(30 + options.length * 19 + (withAnswers ? 20 : 0));
    say(`${index + 1}. ${text}`, 'SemiBold', 12);
    document.y += 2;
    for (const [place, option] of options.entries()) {
      // The correct place counts from 0 like the index of the options, unlike correctOption
      // elsewhere, which counts from 1.
      const look = withAnswers && place === correct ? ['SemiBold', 11, GREEN] : ['Regular', 11, undefined];
      say(`${letterAt(place)})  ${option}`, ...look, INDENT);
    }
    if (withAnswers) say(`Answer: ${letterAt(correct)}${comment ? `. ${comment}` : ''}`, 'Regular', 10, GREY, INDENT);
    document.y += 12;
  }
  return finish();
}

parentPort.postMessage(await write(workerData));
