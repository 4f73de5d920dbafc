import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store';
import { login } from '@/core/store/profile';
import { passTime, press } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { EditProfile } from './EditProfile';

const account = { id: 'user-noor', name: 'Noor Haddad', email: 'noor@example.com', profileImage: '' };

async function open(prepare?: (backend: Backend) => void) {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('EditProfile', EditProfile, {
    account: 'reader',
    prepare(backend) {
      store.dispatch(login(account));
      prepare?.(backend);
    },
  });
  jest.useFakeTimers();
  return {
    /** What was sent to the older backend, beyond the check of the address. */
    sent: () => backend.requestsTo('/legacy').filter(({ method, path }) => method !== 'POST' || path.includes('/otp/')),
    code: () => backend.messages.at(-1)?.text ?? '',
  };
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const saved = () => store.getState().auth.userData;

test.each([
  ['Username', '   ', 'Please enter your username'],
  ['Email ID', 'noor@riverbend.museum', 'Please enter a valid email address'],
  ['Email ID', 'erik@example.com', /^This email address is already registered/],
])('%s "%s" is refused', async (field, text, reason) => {
  const { sent } = await open();
  type(field, text);
  await press('UPDATE');
  expect(screen.getByText(reason)).toBeTruthy();
  expect(sent()).toEqual([]);
  await passTime(2000);
  expect(screen.queryByText(reason)).toBeNull();
});

test('a new name is saved with capitals, the letters after them as typed', async () => {
  const { sent } = await open();
  act(() => navigationRef.dispatch(StackActions.push('EditProfile')));
  type('Username', 'noor  mcHaddad ');
  await press('UPDATE');
  expect(sent()).toMatchObject([{ body: { name: 'Noor  McHaddad', email: account.email } }]);
  await passTime(500);
  expect(screen.getByText('Profile updated successfully.')).toBeTruthy();
  expect(navigationRef.canGoBack()).toBe(false);
});

test('a new address is saved once its code is right', async () => {
  const { code, sent } = await open();
  type('Email ID', 'New@example.com');
  await press('UPDATE');
  await press('Verify');
  expect(screen.getByText('OTP required')).toBeTruthy();

  const boxes = 'Code of 4 digits';
  type(boxes, code() === '0000' ? '1111' : '0000');
  await press('Verify');
  expect(screen.getByText('Please enter a valid OTP')).toBeTruthy();
  expect(screen.getByLabelText(boxes)).toHaveProp('value', '');
  expect(saved().email).toBe(account.email);

  expect(screen.queryByText('Resend OTP')).toBeNull();
  await passTime(30_000);
  await press('Resend OTP');
  type(boxes, code());
  await press('Verify');
  await passTime(500);
  expect(screen.getByText('OTP verified!')).toBeTruthy();
  expect(sent().at(-1)?.body).toEqual({ email: 'new@example.com' });
  expect(saved().email).toBe('new@example.com');
});

test('without a code on its way there is nothing to enter', async () => {
  await open((backend) => backend.misbehave('/legacy/v1/otp/send-verification-email', { status: 503 }));
  type('Email ID', 'new@example.com');
  await press('UPDATE');
  expect(screen.getByText(/Something went wrong/)).toBeTruthy();
  expect(screen.queryByText('Enter OTP For Email Verification')).toBeNull();
});
