import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { passTime, press, pressBackKey, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { InstitudeProfileEdit } from './InstitudeProfileEdit';

const open = (prepare?: () => unknown) =>
  renderScreen('InstitudeProfileEdit', InstitudeProfileEdit, { account: 'institute', prepare });

const field = (name: string) => screen.getByLabelText(name);

test('a phone number is saved once its code was right', async () => {
  // The wrong code is refused.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { backend, route } = await open();
  expect(screen.getByRole('button', { name: 'UPDATE' })).toBeDisabled();

  jest.useFakeTimers();
  await press('Edit Phone Number');
  fireEvent.changeText(field('Phone number'), '');
  await press('Continue');
  expect(screen.getByText('Please enter your phone number')).toBeOnTheScreen();
  expect(backend.requestsTo('/otp/institute_phone')).toEqual([]);

  // The country that is picked here counts only with the number.
  await press(/^Country: Canada, /);
  fireEvent.changeText(field('Search your country'), 'india');
  await press(/India .91$/);
  fireEvent.changeText(field('Phone number'), '9876500001');
  await press('Continue');
  await passTime(500);
  const code = backend.messages.at(-1)?.text ?? '';
  fireEvent.changeText(field('Code of 4 digits'), code === '0000' ? '1111' : '0000');
  await press('Continue');
  expect(screen.getByText('This code is wrong or no longer valid')).toBeOnTheScreen();
  expect(screen.getByLabelText('Phone Number', { includeHiddenElements: true })).toHaveProp('value', '5550100100');

  fireEvent.changeText(field('Code of 4 digits'), code);
  await press('Continue');
  expect(field('Phone Number')).toHaveProp('value', '9876500001');

  await press('UPDATE');
  const [saved] = backend.requestsTo('/institute/update');
  expect(saved).toMatchObject({
    status: 202,
    body: { mobile: '9876500001', countryCode: '91', attachmentId: 'picture-riverbend' },
  });
  expect(await auth_service.getUserDetails()).toMatchObject({ name: 'Riverbend School', mobile: '9876500001' });
  await press('OK');
  expect(route().name).toBe('Profile');
});

test('what was typed outlasts a visit elsewhere and a refused save; another country empties state and city', async () => {
  const { backend, goBack } = await open();
  fireEvent.changeText(field('Institution Address Line 1'), '3 Mill Road');
  act(() => navigationRef.navigate('SavedItem'));
  await goBack();
  expect(backend.requestsTo('/institute/get-by-customurl')).toHaveLength(2);
  expect(field('Institution Address Line 1')).toHaveProp('value', '3 Mill Road');

  // Enter sends the form, but not from a window over it.
  await press(/^Country code/);
  fireEvent(field('Search country'), 'submitEditing');
  await settled();
  expect(backend.requestsTo('/institute/update')).toEqual([]);
  pressBackKey();

  backend.misbehave('/institute/update', { reply: { statusCode: 200, status: '200 OK', message: 'Not today' } }, 1);
  await press('UPDATE');
  expect(screen.getByText('Not today')).toBeOnTheScreen();
  await press('OK');
  expect(field('Institution Address Line 1')).toHaveProp('value', '3 Mill Road');

  await press('Country: Canada');
  await press('India');
  await press('UPDATE');
  expect(screen.getByText('Please select state')).toBeOnTheScreen();
  expect(screen.getByText('Please select city')).toBeOnTheScreen();
});

test('an administrator who acts for the school cannot change its contact, photo and address', async () => {
  await open(() => auth_service.setPreviousUserData({ userId: 'user-ruth', type: 'INDIVIDUAL' }));
  expect(screen.getByText('You are viewing as ADMIN of Riverbend School')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Edit Phone Number' })).toBeNull();
  for (const name of [/^Country code/, 'Country: Canada', 'State: Saskatchewan', 'City: Regina']) {
    expect(screen.getByRole('button', { name })).toBeDisabled();
  }
  expect(field('Institution Address Line 1')).toHaveProp('readOnly', true);
});
