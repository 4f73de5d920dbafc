import { screen, within } from '@testing-library/react-native';
import { downloadFile } from '@/device/downloadFile';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { DownloadQueBankHistory } from './DownloadQueBankHistory';

jest.mock('@/device/downloadFile', () => ({ downloadFile: jest.fn(async () => 'opened') }));

const record = {
  id: 'file-1',
  createTime: Date.UTC(2025, 8, 5, 12),
  className: ['ELEVEN'],
  subject: 'Science',
  topic: ['Sound', 'Friction', 'Light'],
  questionIds: ['1', '2'],
};
const question = { questionText: 'What rusts?', options: ['Gold', 'Iron'], correctOption: 2 };

test('a file of before can be looked at, and comes again with the name of today', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await renderScreen('DownloadQueBankHistory', DownloadQueBankHistory, {
    account: 'institute',
    prepare({ misbehave }) {
      misbehave('/questionBank/history', { reply: { statusCode: 200, body: { content: [record], last: true } } });
      misbehave('/questionBank/history/view', { reply: { statusCode: 200, body: { data: [question] } } });
    },
  });
  for (const text of ['5 Sep 2025', '11', 'Friction', '+1', '2']) screen.getByText(text);

  await press('View the questions');
  const right = screen.getByText('b) Iron').parent?.parent;
  expect(right && within(right).getAllByLabelText('Correct option')).toHaveLength(1);
  await press('Close');

  await press('Download again');
  await press('Yes');
  expect(downloadFile).toHaveBeenCalledWith(
    expect.stringMatching(/questionBank\/history\/download\?id=file-1$/),
    'QB_05-Mar-2026_ELEVEN.pdf',
    expect.anything(),
  );
});
