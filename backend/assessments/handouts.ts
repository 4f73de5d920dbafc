/*
 * Puts the teaching material that explains answers into the file store. It gives back a lookup
 * from a question's text to its kept file. Handouts listed with lines of text are built in memory
 * as a small PDF or a CSV; the other names are read as pictures from the images folder.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { explainedBy, handouts } from '../data/assessments/handouts';
import type { Files } from '../files';

/** The smallest PDF that shows some lines of text on a page. */
function plainPdf(lines: string[]) {
  // Backslashes and brackets are escaped because brackets delimit a PDF string. The ' operator
  // moves down by the 22 points set with TL before it shows a line, so the first one stands at 786
  // - 22 = 764.
  const text = lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) '`).join('\n');
  const content = `BT /F1 13 Tf 22 TL 56 786 Td\n${text}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  // Each place is the offset at which an object begins, taken before the object is appended. The
  // header has 9 characters, so the first entry is 0000000009.
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // One more than the five objects, because entry 0 heads the list of free ones.
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return `${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

function upload(files: Files, name: string) {
  const lines = handouts[name];
  if (!lines) {
    const picture = new Uint8Array(readFileSync(join(__dirname, '..', 'images', name)));
    return files.keep(picture, { type: 'image/png', name }, 'IMAGE');
  }
  const isPdf = name.endsWith('.pdf');
  const text = new TextEncoder().encode(isPdf ? plainPdf(lines) : lines.join('\n'));
  return files.keep(text, { type: isPdf ? 'application/pdf' : 'text/csv', name }, isPdf ? 'PDF' : 'DOCUMENT');
}

/** Teachers have uploaded them: the file that explains the answer to a question. */
export function uploadHandouts(files: Files) {
  // Several questions can share a handout; the set makes sure that it is kept only once.
  const names = [...new Set(Object.values(explainedBy))];
  const uploaded = new Map(names.map((name) => [name, upload(files, name)]));
  return (questionText: string) => uploaded.get(explainedBy[questionText] ?? '');
}
