import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { InstituteSummary } from './InstituteSummary';

const SUMMARY = '/recommend/questionbank/institute-wise-question-summary';

const open = async () => {
  const { backend, route } = await renderScreen('InstituteSummary', InstituteSummary, { account: 'institute' });
  return { backend, route, asked: () => backend.requestsTo(SUMMARY).map(({ query }) => query) };
};

const follow = async (name: RegExp) => {
  fireEvent.press(screen.getByRole('link', { name }));
  await settled();
};

test('a count leads on with the class as the backend knows it', async () => {
  const { route } = await open();
  await follow(/^Faculty Count of Science, class 8/);
  expect(route()).toMatchObject({ name: 'FacultyWiseSummary', params: { className: 'EIGHT', subject: 'Science' } });
  expect(route().params).toHaveProperty('facultyDetailsSet.1.userName');
});

test('the newest filter fills the table, whichever answer comes last', async () => {
  const { backend, asked } = await open();
  const answerFirst = backend.hold(SUMMARY);
  await press('Class: All Classes');
  await press('5');
  await press('Class: 5');
  await press('8');
  await answerFirst();
  expect(asked().at(-1)).toMatchObject({ className: 'EIGHT', subject: 'ALL', page: '0' });
  screen.getByRole('link', { name: /^Question Count of Science, class 8/ });
  expect(screen.queryByRole('link', { name: /class 5/ })).toBeNull();
});

test('a filter that leaves nothing can be changed again', async () => {
  const { backend } = await open();
  backend.misbehave(SUMMARY, { reply: { status: 200, data: [] } }, 1);
  await press('Class: All Classes');
  await press('5');
  screen.getByText('There are no records to display');
  await press('Class: 5');
  await press('8');
  screen.getByRole('link', { name: /^Question Count of Science, class 8/ });
  // There are no files any more, but new ones can be made.
  screen.getByRole('button', { name: 'Download' });
});
