import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { store } from '@/core/store';
import { passTime, press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { profiles } from '../../../backend/data/accounts';
import { IndividualProfileEdit } from './IndividualProfileEdit';

const SAVE = '/individual/update';
const LOOK_UP = '/individual/get-by-customurl';

const reader = profiles.individual.find(({ userId }) => userId === 'user-noor');
const found = (changes: object) => ({ reply: { statusCode: 200, status: '200 OK', body: { ...reader, ...changes } } });

const openProfile = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('IndividualProfileEdit', IndividualProfileEdit, { account: 'reader', prepare });

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('a reader of unknown age is asked before the save; the new name is known everywhere', async () => {
  const { backend, route } = await openProfile(({ misbehave }) =>
    misbehave(LOOK_UP, found({ profileUpdateTermAndCondition: false }), 1),
  );
  expect(screen.getByRole('button', { name: 'UPDATE' })).toBeDisabled();
  type('First Name', 'Nora-2');

  await press('UPDATE');
  await press('Continue');
  screen.getByText('Please select one option');
  await press('Cancel');
  expect(backend.requestsTo(SAVE)).toEqual([]);

  await press('UPDATE');
  await press('Below 18 years', 'radio');
  await press('Continue');
  screen.getByText('Please confirm');
  await press('Above 18 years', 'radio');
  await press('Continue');
  screen.getByText('Your profile has been updated');
  expect(backend.requestsTo(SAVE)).toMatchObject([{ body: { firstName: 'Nora' } }]);
  expect(store.getState().userCustomUrlData.data).toMatchObject({ firstName: 'Nora' });
  expect(await auth_service.getUserDetails()).toMatchObject({ name: 'Nora Haddad' });
  await press('OK');
  expect(route().name).toBe('Profile');
});

test('what is typed outlives a visit elsewhere and a refused save', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, goBack } = await openProfile(({ misbehave }) => misbehave(SAVE, { status: 500 }, 1));
  type('First Name', 'Nora');
  act(() => navigationRef.navigate('SavedItem'));
  await settled();
  backend.misbehave(LOOK_UP, found({ firstName: 'Changed' }), 1);
  await goBack();
  expect(screen.getByLabelText('First Name')).toHaveDisplayValue('Nora');

  await press('UPDATE');
  screen.getByText('Something went wrong');
  await press('OK');
  await press('UPDATE');
  screen.getByText('Your profile has been updated');
});

test('a verified phone number of another country is saved with its code', async () => {
  jest.useFakeTimers();
  const { backend } = await openProfile();
  await press('Edit Phone Number');
  await press(/^Country: .* \+/);
  type('Search your country', 'India');
  await press(/India \+91/);
  type('Phone number', '9876500009');
  await press('Continue');
  await passTime(100);
  const code = backend.messages.at(-1)?.text ?? '';
  type('Code of 4 digits', code);
  await press('Continue');
  await press('UPDATE');
  expect(backend.requestsTo(SAVE)).toMatchObject([{ status: 202, body: { mobile: '9876500009', countryCode: '91' } }]);
});

test('nothing can be changed before the profile is known', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await openProfile(({ misbehave }) => misbehave(LOOK_UP, { status: 500 }, 1));
  expect(screen.queryByText('UPDATE')).toBeNull();
  await press('Try again');
  expect(screen.getByLabelText('First Name')).toHaveDisplayValue('Noor');
});

test('a name that was put back is left without a question, also without a photo', async () => {
  const { route } = await openProfile(({ misbehave }) => misbehave(LOOK_UP, found({ attachment: undefined })));
  type('First Name', 'Nora');
  type('First Name', reader?.firstName ?? '');
  await press('Back');
  expect(route().name).toBe('Profile');
});
