import type { Context, Hono } from 'hono';
import { isGiven } from '../community/lists';
import { accounts } from '../data/accounts';
import { libraryData } from '../data/assessments/library';
import { answer, paged } from '../news/replies';
import { required } from '../requests';
import { type Boards, subjects } from '../school/boards';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import type { Question } from './assessment';

export type LibraryQuestion = Question & { subject: string; topic: string };

/** The place of the right answer differs from question to question. */
function fromLine(line: string, index: number) {
  const [questionText = '', right = '', ...others] = line.split(' | ');
  const wrong = others.slice(0, -1);
  const place = (index * 3 + 1) % (wrong.length + 1);
  const texts = [...wrong.slice(0, place), right, ...wrong.slice(place)];
  return {
    questionText,
    options: texts.map((question, position) => ({ id: position + 1, question })),
    correctOption: place + 1,
    comment: others.at(-1),
  };
}

export const libraryQuestions: LibraryQuestion[] = Object.entries(libraryData).flatMap(([key, chapters]) => {
  const subject = subjects.find(({ id }) => id === `subject-${key}`)?.name ?? key;
  return Object.entries(chapters)
    .flatMap(([topic, lines]) => lines.map((line) => ({ topic, line })))
    .map(({ topic, line }, index) => ({
      ...fromLine(line, index),
      id: `library-${key}-${index + 1}`,
      subject,
      topic,
    }));
});

const namesIn = (text: string | undefined) => (isGiven(text) ? text.split(',').filter(isGiven) : []);

/** Ready-made questions, which teachers put into their assessments. */
export function addLibrary(app: Hono, boards: Boards, schools: Schools, { signedIn }: Sessions) {
  app.get('/recommend/questionbank/get-institute-adoption-status', signedIn, (context) => {
    const school = schools.find(context.req.query('instituteId'));
    return answer(context, school === accounts.institute.user.id);
  });

  /** The topics that the board gives the classes in this subject. */
  function topicsOf(classes: string[], subject: string) {
    return classes
      .flatMap((studentClass) => boards.offersFor('board-national', studentClass))
      .filter((offer) => offer.subject.name === subject)
      .flatMap((offer) => boards.chaptersOf(offer).map(({ name }) => name));
  }

  /** Names may hold a comma themselves, as in "Numbers up to 10,000". */
  const isAsked = (context: Context, topic: string) => {
    const asked = context.req.query('topicName');
    return !isGiven(asked) || `,${asked},`.includes(`,${topic},`);
  };

  app.get('/recommend/questionbank/get-question-bank-library-suggestion', signedIn, (context) => {
    schools.find(context.req.query('instituteId'));
    const subject = required(context.req.query('subject'), 'subject');
    const known = topicsOf(namesIn(context.req.query('className')), subject);
    const fitting = libraryQuestions.filter(
      (question) => question.subject === subject && known.includes(question.topic) && isAsked(context, question.topic),
    );
    return answer(
      context,
      paged(context, fitting).map(({ id, options, topic, ...question }) => ({
        ...question,
        questionId: id,
        topicName: topic,
        options: options.map((option) => option.question),
        isSuggestion: true,
        isGlobalVisible: true,
        questionBankLevel: 'MEDIUM',
        createTime: Date.UTC(2026, 5, 1),
      })),
    );
  });
}
