import { bankRequest, emptyBank, subjectsOf, withLibrary } from './bankRules';
import type { BankQuestion } from './records';
import { topicError } from './topicError';

const written: BankQuestion = {
  id: '7',
  question: 'Which of them?',
  // One between them was taken out.
  options: [0, 2, 3].map((id) => ({ id, text: `Option ${id}`, selected: id === 3 })),
  attachment: null,
  isSuggestion: false,
  isGlobalVisible: false,
  questionBankLevel: null,
  referenceId: null,
};
const chosen = {
  questionId: 'l1',
  questionText: 'How many?',
  options: ['One', 'Two'],
  correctOption: 2,
  attachment: { id: 'f', attachmentUrl: '/f.png' },
};

test('what is sent of a written question and of one from the library', () => {
  const author = {
    user: { userId: '', id: 'entry', firstName: 'Tomas', lastName: 'Ferreira' },
    previousUser: { instituteId: 'school' },
  };
  expect(bankRequest({ ...emptyBank, questions: withLibrary([written], [chosen]) }, author)).toMatchObject({
    instituteId: 'school',
    userId: 'entry',
    userName: 'Tomas Ferreira',
    questionAnsConfig: [
      { answerKey: 'C', correctOption: 3, referenceId: null, questionBankLevel: null, attachmentUrl: null },
      { answerKey: 'B', correctOption: 2, referenceId: 'l1', options: ['One', 'Two'], attachmentUrl: '/f.png' },
    ],
  });
});

test('a class that is taught twice has the subjects of both, each once', () => {
  const subject = (id: string) => ({ id, name: id });
  const teaching = (studentClass: string, ...ids: string[]) => ({
    studentClass,
    sectionType: [],
    subjects: ids.map(subject),
  });
  const assignments = [teaching('SIX', 'art', 'maths'), teaching('TEN', 'music'), teaching('SIX', 'maths', 'sport')];
  expect(subjectsOf('SIX', assignments).map(({ id }) => id)).toEqual(['art', 'maths', 'sport']);
});

test.each([
  ['', /cannot be empty/],
  ['a', /select or enter a topic/],
  ['ab', /^$/],
  ['x'.repeat(25), /^$/],
  ['x'.repeat(26), /25 characters/],
])('the topic name "%s"', (name, expected) => {
  expect(topicError(name)).toMatch(expected);
});
