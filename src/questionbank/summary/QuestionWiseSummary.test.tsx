import { fireEvent, screen } from '@testing-library/react-native';
import { downloadFile } from '@/device/downloadFile';
import { press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { QuestionWiseSummary } from './QuestionWiseSummary';

jest.mock('@/device/downloadFile', () => ({ downloadFile: jest.fn(async () => 'opened') }));

const QUESTIONS = '/recommend/questionbank/institute-faculty-question-details';
const tomas = { userId: 'user-tomas-faculty', userName: 'Tomas Ferreira' };
const erik = { userId: 'user-erik-faculty', userName: 'Erik Solberg' };

const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('QuestionWiseSummary', QuestionWiseSummary, {
    account: 'institute',
    params: {
      className: 'EIGHT',
      subject: 'Science',
      facultyDetailsSet: [tomas, erik],
      selectedFacultyId: tomas.userId,
    },
    prepare,
  });

test('it opens with the questions of one teacher; another class has all subjects and teachers', async () => {
  const { backend } = await open();
  const asked = () => backend.requestsTo(QUESTIONS).at(-1)?.query;
  screen.getByRole('button', { name: 'Faculty: Tomas Ferreira' });
  expect(asked()).toMatchObject({ className: 'EIGHT', subject: 'Science', facultyId: tomas.userId });

  await press('Class: 8');
  await press('5');
  screen.getByRole('button', { name: 'Faculty: All Faculties' });
  expect(asked()).toMatchObject({ className: 'FIVE', subject: 'ALL', facultyId: 'ALL' });
});

test('one question at a time is open, with the right option by its place', async () => {
  const attachment = 'https://files.example/v1.2/sheet.csv?v=2';
  const same = { className: 'EIGHT', options: ['Ice', '', 'Iron'], correctOption: 3 };
  await open(({ misbehave }) =>
    misbehave(QUESTIONS, {
      reply: {
        status: 200,
        data: [
          { ...same, questionText: 'What rusts?', attachment },
          { ...same, questionText: 'What melts last?', attemptCount: 0 },
        ],
      },
    }),
  );
  await press(/What rusts/);
  expect(screen.getByText('Iron').parent?.parent).toContainElement(screen.getByLabelText('Correct option'));
  await press('Download the attachment');
  expect(downloadFile).toHaveBeenCalledWith(
    attachment,
    expect.stringMatching(/^Question_Bank_Summary_Attachment_\d{8}_\d{6}\.csv$/),
  );

  fireEvent.press(screen.getByRole('button', { name: /What melts last/ }));
  await settled();
  expect(screen.getAllByLabelText('Correct option')).toHaveLength(1);
  expect(screen.queryByRole('button', { name: 'Download the attachment' })).toBeNull();
});
