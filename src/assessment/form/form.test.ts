import type { StoredSession } from '@/core/session';
import { errorsOf } from './errorsOf';
import { fromRecord, questionsOf } from './fromRecord';
import type { FormMode, StoredAssessment, StoredQuestion } from './records';
import { toRequest } from './toRequest';
import { type CommonValues, type EditorQuestion, emptyRow, emptyValues } from './values';

const at = (text: string) => new Date(text).getTime();

const teacher: StoredSession = {
  user: { type: 'FACULTY', id: 'entry', userId: 'account', instituteId: 'school' },
  previousUser: null,
};

const stored: StoredAssessment = {
  assignedClassSections: [{ studentClass: 'NINE', sectionType: ['A', 'C'] }],
  // As a school in India has set it, wherever it is opened.
  startDate: at('2026-03-05T00:00+05:30'),
  endDate: at('2026-03-06T23:59:59+05:30'),
  startTime: at('2026-03-05T09:30+05:30'),
  durationHours: { hours: 1, minutes: 2, seconds: 5 },
  marksConfiguration: {
    correctAnswer: 4,
    wrongAnswerConfiguration: true,
    skippedAnswerConfiguration: true,
    wrongAnswer: 1,
    skippedAnswer: 0,
  },
  questionResponseList: [
    {
      id: 'q1',
      questionText: 'Which gas do plants take in?',
      options: [
        { id: 1, question: 'Oxygen' },
        { id: 2, question: 'Carbon dioxide' },
      ],
      correctOption: 2,
      comment: 'For photosynthesis',
      attachment: { id: 'leaf', attachmentUrl: 'leaf.png' },
    },
  ],
  candidateConfig: {
    autoRegistration: true,
    email: false,
    studentClass: true,
    slug: 'plants',
    title: 'Plants',
    candidatePrefix: 'PL',
    description: 'A test',
    className: { value: 'Class 9' },
    bannerAttachment: { id: 'banner' },
    attachment: { id: 'unused' },
  },
};

const valuesFor = (mode: FormMode) => ({
  ...fromRecord(stored, mode, { autoRegistration: true, slug: 'settings' }),
  questions: questionsOf(stored),
});

test('an update that changes nothing sends what is stored', () => {
  expect(toRequest(valuesFor('SCHEDULE'), teacher, { mode: 'SCHEDULE', assessmentId: 'a1' })).toEqual({
    id: 'a1',
    facultyId: 'account',
    instituteId: 'school',
    assignedClassSections: stored.assignedClassSections,
    startDate: stored.startDate,
    endDate: stored.endDate,
    startTime: stored.startTime,
    sectionType: [],
    assignmentTime: stored.durationHours,
    marksConfiguration: {
      correctAnswer: '4',
      wrongAnswerConfiguration: true,
      skippedAnswerConfiguration: true,
      wrongAnswer: '1',
      skippedAnswer: '0',
    },
    questionList: [
      {
        id: 'q1',
        questionText: 'Which gas do plants take in?',
        options: stored.questionResponseList?.[0]?.options,
        correctOption: 2,
        comment: 'For photosynthesis',
        attachmentId: 'leaf',
      },
    ],
    candidateConfig: {
      autoRegistration: true,
      email: false,
      studentClass: true,
      viewResultTocandidate: true,
      candidateAutoRemoval: false,
      promotionAllowed: false,
      title: 'Plants',
      description: 'A test',
      candidatePrefix: 'PL',
      bannerAttachmentId: 'banner',
      slug: 'plants',
      className: { label: 'Class 9', value: 'Class 9' },
    },
  });
});

test('a copy is scheduled afresh; it and a draft do not register people by themselves', () => {
  expect(valuesFor('COPY').schedule).toEqual({ startDay: '', endDay: '', startTime: 0, duration: '3725' });
  expect(valuesFor('DRAFT').schedule).toMatchObject({ startTime: stored.startTime });
  for (const mode of ['COPY', 'DRAFT'] as const) {
    expect(valuesFor(mode).registration).toMatchObject({ autoRegistration: false, title: '', slug: 'settings' });
  }
});

test('questions that a draft has without an id stay, and stay apart', () => {
  const [question] = stored.questionResponseList ?? [];
  const questionList = ['One?', 'Two?'].map(
    (questionText) => ({ ...question, id: '', questionText }) as StoredQuestion,
  );
  const questions = questionsOf({ questionList });
  expect(new Set(questions.map(({ id }) => id)).size).toBe(2);
  expect(toRequest({ ...emptyValues, questions }, teacher, { mode: 'DRAFT' }).questionList).toMatchObject([
    { id: '', questionText: 'One?' },
    { id: '', questionText: 'Two?' },
  ]);
});

test('a draft that lacks everything can be opened and sent', () => {
  const values = { ...fromRecord({}, 'DRAFT', null), questions: questionsOf({}) };
  expect(values.classes).toEqual([emptyRow]);
  expect(toRequest(values, teacher, { mode: 'DRAFT', assessmentId: 'd1' })).toMatchObject({
    id: 'd1',
    assignedClassSections: [],
    startDate: null,
    endDate: null,
    startTime: null,
    assignmentTime: { hours: 0, minutes: 0, seconds: 0 },
    questionList: [],
  });
});

const question = (part: Partial<EditorQuestion>): EditorQuestion => ({
  id: 'known',
  isNew: false,
  question: 'Why?',
  options: [],
  comment: '',
  attachment: null,
  isSuggestion: false,
  ...part,
});

test.each<[string, FormMode, Partial<EditorQuestion>, object]>([
  ['a new assessment has only new questions', 'CREATE', {}, { id: '' }],
  ['a draft keeps the ids of its questions', 'DRAFT', {}, { id: 'known' }],
  ['an id of the form is not sent', 'DRAFT', { isNew: true }, { id: '' }],
  ['a question without a right option', 'DRAFT', {}, { correctOption: 0 }],
])('%s', (_, mode, part, expected) => {
  const values = { ...emptyValues, questions: [question({ ...part, attachment: { attachmentUrl: 'x.png' } })] };
  const [sent] = toRequest(values, teacher, { mode, assessmentId: 'a1' }).questionList;
  expect(sent).toMatchObject(expected);
  // The picture has no id to be sent.
  expect(sent).not.toHaveProperty('attachmentId');
});

const NOW = at('2026-03-05T09:00');
const complete: CommonValues = {
  ...emptyValues,
  classes: [{ studentClass: 'NINE', sections: ['A'] }, emptyRow],
  schedule: { startDay: '2026-03-05', endDay: '2026-03-05', startTime: at('2026-03-05T09:30'), duration: '60' },
};

test.each<[string, Partial<CommonValues>, object]>([
  ['everything is there', {}, {}],
  ['no class', { classes: [emptyRow] }, { classes: ['Please select class', 'Please select section'] }],
  [
    'a further class without sections',
    { classes: [...complete.classes, { studentClass: 'TEN', sections: [] }] },
    { classes: ['Please select section'] },
  ],
  [
    'no schedule',
    { schedule: emptyValues.schedule },
    {
      schedule: [
        'Please select start date',
        'Please select end date',
        'Please select start time',
        'Please enter test duration',
      ],
    },
  ],
  [
    'a start earlier today',
    { schedule: { ...complete.schedule, startTime: at('2026-03-05T08:59') } },
    { schedule: ['Start time should be greater than current time'] },
  ],
  [
    'a start on a past day, and no time to take it in',
    {
      schedule: {
        ...complete.schedule,
        startDay: at('2026-03-04T00:00'),
        startTime: at('2026-03-04T09:30'),
        duration: '0000',
      },
    },
    { schedule: ['Start time should be greater than current time', 'Test duration should be greater than 0'] },
  ],
  [
    'marks of 0, and none for a wrong answer',
    { marks: { correctAnswer: '0', negative: true, wrongAnswer: '', skippedAnswer: '' } },
    { marks: ['Right answer mark should be greater than 0', 'Please add wrong answer mark'] },
  ],
  [
    'a day that was typed, before the first that can be chosen',
    { schedule: { ...complete.schedule, endDay: '2026-03-04' } },
    { schedule: ['Please enter a date from 05/03/2026 on'] },
  ],
  [
    'marks that are no numbers',
    { marks: { correctAnswer: '1/2', negative: true, wrongAnswer: '-0.5', skippedAnswer: 'none' } },
    { marks: ['Please enter a number', 'Please enter a number'] },
  ],
  [
    'an empty registration page',
    { registration: { ...emptyValues.registration, autoRegistration: true } },
    {
      registration: [
        'Please enter title',
        'Please enter candidate prefix',
        'Please enter description',
        'Please upload banner attachment',
      ],
    },
  ],
])('%s', (_, part, expected) => {
  const found = Object.entries(errorsOf({ ...complete, ...part }, NOW)).map(
    ([card, errors]) => [card, Object.values(errors).filter(Boolean)] as const,
  );
  expect(Object.fromEntries(found.filter(([, errors]) => errors.length > 0))).toEqual(expected);
});
