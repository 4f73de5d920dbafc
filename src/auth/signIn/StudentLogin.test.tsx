import { fireEvent, screen } from '@testing-library/react-native';
import { TIME_LIMIT } from '@/core/constants';
import { passTime, press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { StudentLogin } from './StudentLogin';

const LOOKUP = '/user/fetch-zentrovaId';
const LOGIN = '/user/login';

const params = { institudeId: 'school-riverbend', institudeName: 'Riverbend School' };
const open = () => renderScreen('studentLogin', StudentLogin, { params });
const type = async (label: string, text: string) => {
  fireEvent.changeText(screen.getByLabelText(label), text);
  await settled();
};

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

test('a late lookup changes nothing, and a failed one keeps the id that is known', async () => {
  const { backend, route } = await open();
  const answerLate = backend.hold(LOOKUP);
  await type('Candidate ID', 'RB214');
  await type('Candidate ID', 'RB108 ');
  await answerLate();
  expect(screen.getByLabelText('Zentrovia ID')).toHaveDisplayValue('ZEN1001');

  backend.misbehave(LOOKUP, { status: 503 });
  await type('Password', 'Riverbend1');
  // Nobody is let in without the right id.
  await press('Sign In');
  expect(route().name).toBe('Home');
});

test('an unknown candidate id is still named after the refused sign-in', async () => {
  const { backend } = await open();
  await type('Candidate ID', 'A');
  await type('Password', 'Riverbend1');
  await press('Sign In');
  expect(backend.requestsTo(LOGIN)).toMatchObject([{ body: { candidateId: 'A', zentRoviaId: '' } }]);
  expect(screen.getByText('Please enter valid password')).toBeOnTheScreen();
  expect(screen.getByText('Please enter valid candidate id')).toBeOnTheScreen();
});

test('a silent backend is waited for once, not for each of the two requests', async () => {
  const { backend } = await open();
  for (const path of [LOOKUP, LOOKUP, LOGIN]) backend.hold(path);
  jest.useFakeTimers();
  await type('Candidate ID', 'RB108');
  await type('Password', 'Riverbend1');
  await press('Sign In');
  await passTime(TIME_LIMIT);
  expect(screen.getByText('Something went wrong. Please try again.')).toBeOnTheScreen();
});
