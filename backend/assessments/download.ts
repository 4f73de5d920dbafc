/*
 * Serves a published assessment as a PDF for staff of its school. The route gathers title, facts
 * and questions into a Paper and hands it to writePaper, which leaves the layout to the document
 * script.
 */
import type { Hono } from 'hono';
import { writeDocument } from '../documents';
import { refuse } from '../replies';
import { required } from '../requests';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import type { Access } from './access';
import { secondsOf } from './assessment';
import type { Book } from './book';

type Paper = {
  title: string;
  school: string;
  /** What is said below the title. */
  facts: string[];
  questions: { text: string; options: string[] /** From 0 on. */; correct: number; comment?: string }[];
  withAnswers: boolean;
};

/** Questions as a PDF to print. */
export const writePaper = (paper: Paper) => writeDocument('assessments/paper.mjs', paper);

/** The assessment on paper, with the answers if they are wanted. */
export function addDownload(app: Hono, book: Book, access: Access, schools: Schools, { signedIn }: Sessions) {
  app.get('/assignment/download', signedIn, async (context) => {
    const { assignmentId, userId, answerRequired } = context.req.query();
    required(userId, 'userId');
    const assessment = book.find(assignmentId);
    access.checkStaff(context, assessment.instituteId);
    // The code is part of both the title and the file name, and a draft has none.
    if (!assessment.code) refuse(409, 'A draft cannot be downloaded');
    // Without a subject the title says Current Affairs, and without topics the categories are
    // listed. The paper counts options from 0, so correctOption 2 becomes 1. The correct option
    // and the comment are passed on in either case; withAnswers, true only for the word 'true',
    // tells the script whether to print them.
    const data = await writePaper({
      title: `${assessment.subject?.name ?? 'Current Affairs'} ${assessment.code}`,
      school: schools.profile(assessment.instituteId).name,
      facts: [
        assessment.topics.map(({ name }) => name).join(', ') || assessment.categories.join(', '),
        `${assessment.questions.length} questions`,
        `${secondsOf(assessment.duration)} seconds`,
      ],
      questions: assessment.questions.map(({ questionText, options, correctOption, comment }) => ({
        text: questionText,
        options: options.map(({ question }) => question),
        correct: correctOption - 1,
        comment,
      })),
      withAnswers: answerRequired === 'true',
    });
    return context.body(data, 200, {
      'Content-Type': 'application/pdf',
      'Content-Disposition': `attachment; filename="${assessment.code}.pdf"`,
    });
  });
}
