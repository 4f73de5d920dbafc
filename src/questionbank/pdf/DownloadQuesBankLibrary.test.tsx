import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { downloadFile } from '@/device/downloadFile';
import { actAsTeacher } from '@/testing/actAsTeacher';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { DownloadQuesBankLibrary } from './DownloadQuesBankLibrary';

jest.mock('@/device/downloadFile', () => ({ downloadFile: jest.fn(async () => 'opened') }));

const CANDIDATES = '/recommend/questionbank/get-download-question-options-list';
const YES = 'Are you sure you want to download question bank library?';

async function open() {
  const shown = await renderScreen('DownloadQuesBankLibrary', DownloadQuesBankLibrary, {
    account: 'faculty',
    prepare: actAsTeacher,
  });
  const routes = [{ name: 'FacultyQuestionBankSummary' }, { name: 'DownloadQuesBankLibrary' }];
  act(() => navigationRef.reset({ index: 1, routes }));
  await settled();
  await press('Class: Select Class');
  await press('Class 8');
  await press('Subject: Select Subject');
  await press('Science');
  await press('Topic: Select Topic');
  await press('Components of food', 'checkbox');
  await press('Separating mixtures', 'checkbox');
  await press('Done');
  return shown;
}

const type = (number: string) => fireEvent.changeText(screen.getByLabelText('Number of Questions'), number);

test('a file is made of as many questions as were asked for; one that fails can be asked for again', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.spyOn(console, 'warn').mockImplementation();
  const { route } = await open();
  type('1');
  screen.getByText(/^A minimum of 2/);
  type('21');
  screen.getByText(/^You can download a maximum of 20/);
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  type(' 3.');
  await press('Apply');
  await press('Select Top 3', 'checkbox');
  await press('Answer required', 'checkbox');

  jest.mocked(downloadFile).mockRejectedValue(new Error('503'));
  await press('Download');
  screen.getByText(YES);
  await press('Yes');
  screen.getByText('The file could not be downloaded. Please try again.');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(5);

  jest.mocked(downloadFile).mockResolvedValue('opened');
  await press('Download');
  await press('Yes');
  const [address = '', name] = jest.mocked(downloadFile).mock.lastCall ?? [];
  expect(name).toBe('QB_05-Mar-2026_EIGHT.pdf');
  const query = new URL(address).searchParams;
  expect(Object.fromEntries(query)).toMatchObject({
    userId: 'user-tomas-faculty',
    instituteId: 'school-riverbend',
    className: 'EIGHT',
    subject: 'Science',
    topic: 'Components of food,Separating mixtures',
    answerRequired: 'true',
  });
  expect(query.get('questionsIds')?.split(',')).toHaveLength(3);
  expect(route().name).toBe('FacultyQuestionBankSummary');
});

test('another subject has topics of its own, and other questions', async () => {
  await open();
  type('2');
  await press('Apply');
  screen.getByText('Select Top 2');
  await press('Subject: Science');
  await press('Mathematics');
  expect(screen.queryByRole('button', { name: /^Remove/ })).toBeNull();
  expect(screen.queryByText('Select Top 2')).toBeNull();
  expect(screen.getByRole('button', { name: 'Download' })).toBeDisabled();
  await press('Topic: Select Topic');
  expect(screen.queryByRole('checkbox', { name: 'Separating mixtures' })).toBeNull();
});

test.each<[string, object, string | RegExp]>([
  [
    'too few',
    { status: 200, count: 2, data: [{ _id: '1' }, { _id: '2' }] },
    'You only have 2 questions available to download. Please adjust your selection.',
  ],
  ['a failure', { status: 500 }, /^Something went wrong/],
])('%s: the user is told, and what was asked for stays', async (_, reply, message) => {
  const { backend } = await open();
  backend.misbehave(CANDIDATES, { reply });
  type('3');
  await press('Apply');
  screen.getByText(message);
  await press('OK');
  expect(screen.getByLabelText('Number of Questions')).toHaveDisplayValue('3');
  expect(screen.getByRole('button', { name: 'Download' })).toBeDisabled();
});
