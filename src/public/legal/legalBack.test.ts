import { CommonActions } from '@react-navigation/native';
import { auth_service } from '@/core/session';
import { legalBack } from './legalBack';

const isAuthenticated = jest.spyOn(auth_service, 'isAuthenticated');

const previous = CommonActions.goBack();
const profile = { name: 'HomeBase', params: { screen: 'Account', params: { screen: 'Profile' } }, pop: true };
const entry = { name: 'entry', pop: true };
const signup = { name: 'Signup', params: { cards: false, screen: 'terms' }, pop: true };

test.each([
  ['entryScreen', true, profile],
  ['entryScreen', false, entry],
  [undefined, true, profile],
  [undefined, false, signup],
  ['community', false, signup],
])('from %p, signed in: %p', async (from, signedIn, payload) => {
  isAuthenticated.mockResolvedValue(signedIn);
  expect(await legalBack(from)).toMatchObject({ type: 'NAVIGATE', payload });
});

test('the community is returned to without a look at the session', async () => {
  isAuthenticated.mockRejectedValue(new Error('Storage is locked'));
  expect(await legalBack('Community')).toEqual(previous);
});
