import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { Admins } from './Admins';

const LOOKUP = '/user/user-detail-by-email';
const ADD = '/institute/admin/add';

async function open() {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('Admins', Admins, { account: 'institute' });
  await press('+ Admin');
  return backend;
}

const field = (label: string) => screen.getByLabelText(label);
const shown = () => ['First Name', 'Last Name', 'Phone Number'].map((label) => field(label).props.value);

async function type(label: string, text: string) {
  fireEvent.changeText(field(label), text);
  await settled();
}

test('only the person whose address is in the field fills the form', async () => {
  const { hold } = await open();
  const late = hold(LOOKUP);
  await type('Email', 'noor@riverbend.example');
  await type('Email', ' Helena@riverbend.example');
  const helena = ['Helena', 'Solberg', '5550100101'];
  expect(shown()).toEqual(helena);
  await late();
  expect(shown()).toEqual(helena);
  expect(field('First Name').props.readOnly).toBe(true);

  await type('Email', 'nobody@riverbend.example');
  expect(shown()).toEqual(['', '', '']);
  expect(field('First Name').props.readOnly).toBe(false);

  // A slow answer for somebody unknown leaves what was typed meanwhile.
  const slow = hold(LOOKUP);
  await type('Email', 'new@riverbend.example');
  await type('First Name', 'Ada');
  await slow();
  expect(shown()).toEqual(['Ada', '', '']);
});

test('a failed request keeps what was typed, and the next one adds the administrator', async () => {
  const { misbehave, requestsTo } = await open();
  misbehave(ADD, { status: 503 }, 1);
  await type('Email', 'new@riverbend.example');
  await type('First Name', 'Ada');
  await type('Last Name', 'Lind');
  await type('Phone Number', '5550100199');

  for (const answer of ['No', 'Yes']) {
    await press('Add');
    screen.getByText('Are you sure you want to add Ada Lind as admin user?');
    await press(answer);
  }
  await press('OK');
  await press('Yes');
  expect(screen.getByText('Ada Lind')).toBeOnTheScreen();
  expect(requestsTo(ADD).at(-1)?.body).toEqual({
    instituteId: 'school-riverbend',
    instituteEmail: 'office@riverbend.example',
    email: 'new@riverbend.example',
    firstName: 'Ada',
    lastName: 'Lind',
    mobile: '5550100199',
  });
});
