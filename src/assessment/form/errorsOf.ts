import type {
  ClassRow,
  CommonValues,
  Marks,
  MarksErrors,
  Registration,
  RegistrationErrors,
  Schedule,
  ScheduleErrors,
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

function scheduleErrors({ startDay, endDay, startTime, duration }: Schedule, now: number): ScheduleErrors {
  const isPast = startDay && startTime && new Date(`${startDay}T${startTime}`).getTime() < now;
  return {
    startDay: startDay ? '' : 'Please select start date',
    endDay: endDay ? '' : 'Please select end date',
    startTime: startTime
      ? isPast
        ? 'Start time should be greater than current time'
        : ''
      : 'Please select start time',
    duration: numberError(duration, 'Please enter test duration', 'Test duration should be greater than 0'),
  };
}

const marksErrors = ({ correctAnswer, negative, wrongAnswer }: Marks): MarksErrors => ({
  correctAnswer: numberError(
    correctAnswer,
    'Please add right answer mark',
    'Right answer mark should be greater than 0',
  ),
  wrongAnswer: negative && !wrongAnswer ? 'Please add wrong answer mark' : '',
});

function registrationErrors(page: Registration): RegistrationErrors {
  if (!page.autoRegistration) return {};
  return {
    title: page.title ? '' : 'Please enter title',
    candidatePrefix: page.candidatePrefix ? '' : 'Please enter candidate prefix',
    description: page.description ? '' : 'Please enter description',
    banner: page.banner ? '' : 'Please upload banner attachment',
  };
}
