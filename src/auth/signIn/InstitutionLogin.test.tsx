import { fireEvent, screen } from '@testing-library/react-native';
import { auth_service } from '@/core/session';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { accounts } from '../../../backend/data/accounts';
import { InstitutionLogin } from './InstitutionLogin';

const LOGIN = '/institute/login';
const EMAIL = 'office@riverbend.example';

const open = () => renderScreen('institutionLogin', InstitutionLogin);
const signIn = async (password = 'Riverbend1') => {
  fireEvent.changeText(screen.getByLabelText('Enter your Email ID'), ` ${EMAIL} `);
  fireEvent.changeText(screen.getByLabelText('Enter your Password'), password);
  await press('Sign In');
};

test.each([
  [false, 'InstitudeProfileEdit'],
  [true, 'Home'],
])('an institution whose profile is complete (%p) starts at "%s"', async (profileCompleted, start) => {
  jest.replaceProperty(accounts.institute.user, 'profileCompleted', profileCompleted);
  const { route } = await open();
  await signIn();
  expect(route().name).toBe(start);
  expect(await auth_service.getUserDetails()).toMatchObject({ type: 'INSTITUTE', email: EMAIL });
});

test('a sign-in that fails says why, and stores nothing', async () => {
  const { backend } = await open();
  await signIn('Riverbend2');
  expect(screen.getByText(/^That did not match/)).toBeOnTheScreen();
  for (const [how, shown] of [
    [{ status: 401, reply: {} }, 'Please enter valid password'],
    // A session needs its refresh token.
    [{ reply: { statusCode: 200, body: { id: '7' } } }, 'Something went wrong. Please try again.'],
  ] as const) {
    backend.misbehave(LOGIN, how);
    await press('Sign In');
    expect(screen.getByText(shown)).toBeOnTheScreen();
  }
  expect(await auth_service.getUserDetails()).toBeNull();
});

test('a code that was sent after "Cancel" asks for nothing', async () => {
  const { backend } = await open();
  const answer = backend.hold('/otp/password_change_otp_send_institute');
  await press('Forgot Password?');
  fireEvent.changeText(screen.getByLabelText('Enter Your Email'), EMAIL);
  await press('Continue');
  const [, cancelInDialog = screen.root] = screen.getAllByRole('button', { name: 'Cancel' });
  fireEvent.press(cancelInDialog);
  await answer();
  expect(backend.messages).toHaveLength(1);
  expect(screen.queryByLabelText('Code of 4 digits')).toBeNull();
});

test('who cancels is not signed in by a late reply', async () => {
  const { backend, route } = await open();
  const answer = backend.hold(LOGIN);
  await signIn();
  await press('Cancel');
  await answer();
  expect(route().name).toBe('entry');
  expect(await auth_service.getUserDetails()).toBeNull();
});

test('a code counts as sent only when HTTP says so, too', async () => {
  const { backend } = await open();
  const reply = { statusCode: 201, body: { transactionId: '7' } };
  backend.misbehave('/otp/password_change_otp_send_institute', { status: 200, reply });
  await press('Forgot Password?');
  fireEvent.changeText(screen.getByLabelText('Enter Your Email'), EMAIL);
  await press('Continue');
  screen.getByText('Something went wrong. Please try again.');
  expect(screen.queryByLabelText('Code of 4 digits')).toBeNull();
});
