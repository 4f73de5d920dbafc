/*
 * Turns the library's lines of text into multiple-choice questions, each with its subject and
 * topic. Subjects are walked through one by one, and a question's running number within its
 * subject decides both its id and the place of its right answer, so moving a line changes both.
 */
import { libraryData } from '../data/assessments/library';
import { subjects } from '../school/boards';
import type { Question } from './assessment';

export type LibraryQuestion = Question & { subject: string; topic: string };

/** The place of the right answer differs from question to question. */
export function mixOptions(right: string, wrong: string[], index: number) {
  // With three wrong options, the indexes 0, 1, 2 and 3 give the places 1, 0, 3 and 2, so
  // correctOption is 2, 1, 4 and 3.
  const place = (index * 3 + 1) % (wrong.length + 1);
  return { options: [...wrong.slice(0, place), right, ...wrong.slice(place)], correctOption: place + 1 };
}

function fromLine(line: string, index: number) {
  // A line holds the question, the right answer, the wrong ones and, last, the comment.
  const [questionText = '', right = '', ...others] = line.split(' | ');
  const { options, correctOption } = mixOptions(right, others.slice(0, -1), index);
  return {
    questionText,
    options: options.map((question, position) => ({ id: position + 1, question })),
    correctOption,
    comment: others.at(-1),
  };
}

/** Ready-made questions of the platform. */
export const libraryQuestions: LibraryQuestion[] = Object.entries(libraryData).flatMap(([key, chapters]) => {
  const subject = subjects.find(({ id }) => id === `subject-${key}`)?.name ?? key;
  // The chapters are flattened before numbering, so the index runs on through the whole subject
  // and ids do not repeat from topic to topic.
  return Object.entries(chapters)
    .flatMap(([topic, lines]) => lines.map((line) => ({ topic, line })))
    .map(({ topic, line }, index) => ({
      ...fromLine(line, index),
      id: `library-${key}-${index + 1}`,
      subject,
      topic,
    }));
});
