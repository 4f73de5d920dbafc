import { dayText } from '@/core/text/days';
import { dayError } from '@/ui/form/formRules';
import {
  type ClassRow,
  type CommonValues,
  type Marks,
  type MarksErrors,
  type Registration,
  type RegistrationErrors,
  type Schedule,
  type ScheduleErrors,
  shownStart,
} from './values';

// Each gives what is wrong, by field; an empty text is nothing.

export type ClassErrors = { studentClass: string; sections: string };

/** Before an assessment is created or updated, for what both forms have in common. */
export const errorsOf = ({ classes, schedule, marks, registration }: CommonValues, now = Date.now()) => ({
  classes: classErrors(classes),
  schedule: scheduleErrors(schedule, now),
  marks: marksErrors(marks),
  registration: registrationErrors(registration),
});

/** Before a draft is saved: it may lack all but a class, and takes nothing that would be stored as something else. */
export const draftErrorsOf = ({ classes, schedule, marks }: CommonValues, now = Date.now()) => ({
  classes: classErrors(classes),
  schedule: dayErrors(schedule, now),
  marks: numberErrors(marks),
});

/** A further row without a class is left out; one with a class would reach nobody without its sections. */
export const classErrors = ([first, ...others]: readonly ClassRow[]): ClassErrors => ({
  studentClass: first?.studentClass ? '' : 'Please select class',
  sections:
    first?.sections.length && others.every(({ studentClass, sections }) => !studentClass || sections.length > 0)
      ? ''
      : 'Please select section',
});

/** An empty text, or one that means 0. */
const numberError = (text: string, missing: string, zero: string) => {
  if (!text) return missing;
  return Number(text) === 0 ? zero : '';
};

/** Of days that were typed. */
function dayErrors(schedule: Schedule, now: number) {
  const startDay = dayError(schedule.startDay, { earliest: dayText(now) });
  return { startDay, endDay: startDay ? '' : dayError(schedule.endDay, { earliest: shownStart(schedule) }) };
}

function timeError(startTime: number, now: number) {
  if (!startTime) return 'Please select start time';
  return startTime < now ? 'Start time should be greater than current time' : '';
}

function scheduleErrors(schedule: Schedule, now: number): ScheduleErrors {
  const { startDay, endDay, startTime, duration } = schedule;
  const wrong = dayErrors(schedule, now);
  return {
    startDay: startDay ? wrong.startDay : 'Please select start date',
    endDay: endDay ? wrong.endDay : 'Please select end date',
    startTime: timeError(startTime, now),
    duration: numberError(duration, 'Please enter test duration', 'Test duration should be greater than 0'),
  };
}

const wrongNumber = (text: string) => (Number.isFinite(Number(text)) ? '' : 'Please enter a number');

const numberErrors = ({ correctAnswer, negative, wrongAnswer, skippedAnswer }: Marks) => ({
  correctAnswer: wrongNumber(correctAnswer),
  wrongAnswer: negative ? wrongNumber(wrongAnswer) : '',
  skippedAnswer: negative ? wrongNumber(skippedAnswer) : '',
});

function marksErrors(marks: Marks): MarksErrors {
  const wrong = numberErrors(marks);
  const { correctAnswer, negative, wrongAnswer } = marks;
  return {
    ...wrong,
    correctAnswer:
      wrong.correctAnswer ||
      numberError(correctAnswer, 'Please add right answer mark', 'Right answer mark should be greater than 0'),
    wrongAnswer: negative && !wrongAnswer ? 'Please add wrong answer mark' : wrong.wrongAnswer,
  };
}

function registrationErrors(page: Registration): RegistrationErrors {
  if (!page.autoRegistration) return {};
  return {
    title: page.title ? '' : 'Please enter title',
    candidatePrefix: page.candidatePrefix ? '' : 'Please enter candidate prefix',
    description: page.description ? '' : 'Please enter description',
    banner: page.banner ? '' : 'Please upload banner attachment',
  };
}
