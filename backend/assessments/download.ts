import { once } from 'node:events';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Hono } from 'hono';
import { refuse } from '../replies';
import { required } from '../requests';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import type { Access } from './access';
import { secondsOf } from './assessment';
import type { Book } from './book';

/** The assessment on paper, with the answers if they are wanted. */
export function addDownload(app: Hono, book: Book, access: Access, schools: Schools, { signedIn }: Sessions) {
  app.get('/assignment/download', signedIn, async (context) => {
    const { assignmentId, userId, answerRequired } = context.req.query();
    required(userId, 'userId');
    const assessment = book.find(assignmentId);
    access.checkStaff(context, assessment.instituteId);
    if (!assessment.code) refuse(409, 'A draft cannot be downloaded');
    const workerData = {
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
    };
    const worker = new Worker(join(__dirname, 'paper.mjs'), { workerData });
    const [data]: Uint8Array<ArrayBuffer>[] = await once(worker, 'message');
    if (!data) refuse(500, 'There is no document');
    return context.body(data, 200, {
      'Content-Type': 'application/pdf',
      'Content-Disposition': `attachment; filename="${assessment.code}.pdf"`,
    });
  });
}
