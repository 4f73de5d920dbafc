import type { Context } from 'hono';
import { isGiven } from '../community/lists';
import { schoolClasses } from '../data/school/subjects';
import type { BankQuestion } from './bank';

/** Whether the query's field leaves the name in. Names may hold a comma themselves, as in "Numbers up to 10,000". */
export function isAsked(context: Context, field: string, name: string) {
  const asked = context.req.query(field);
  return !isGiven(asked) || asked.toUpperCase() === 'ALL' || `,${asked},`.includes(`,${name},`);
}

export const isClassAsked = (context: Context, { classNames }: Pick<BankQuestion, 'classNames'>) =>
  classNames.some((each) => isAsked(context, 'className', each));

/** Those of the classes and the subject that are asked for. */
export const fitting = (context: Context, questions: BankQuestion[], subjectField = 'subject') =>
  questions.filter((each) => isClassAsked(context, each) && isAsked(context, subjectField, each.subjectName));

export const classesOf = (questions: BankQuestion[]) =>
  schoolClasses.filter((name) => questions.some(({ classNames }) => classNames.includes(name)));

export const subjectsOf = (questions: BankQuestion[]) =>
  [...new Set(questions.map(({ subjectName }) => subjectName))].sort();

export const topicsOf = (questions: BankQuestion[]) => [...new Set(questions.map(({ topicName }) => topicName))];

/** Each class with each subject of which there are questions, in this order. */
export function groupsOf(questions: BankQuestion[]) {
  return classesOf(questions).flatMap((className) => {
    const ofClass = questions.filter(({ classNames }) => classNames.includes(className));
    return subjectsOf(ofClass).map((subjectName) => ({
      className,
      subjectName,
      questions: ofClass.filter((each) => each.subjectName === subjectName),
    }));
  });
}
