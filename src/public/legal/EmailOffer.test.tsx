import { screen } from '@testing-library/react-native';
import { auth_service } from '@/core/session';
import { press, pressBackKey } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { EmailOffer } from './EmailOffer';

const OFFER = 'Email this Content';
const MAIL = '/privacy/policy/user/send-email';

/** As a school without a user id of its own. */
async function open() {
  const { backend } = await renderScreen('Privacy', EmailOffer, {
    account: 'institute',
    prepare: () => auth_service.updateUserData({ userId: '', id: 'school-riverbend' }),
  });
  await press(OFFER);
  return backend;
}

test('a copy is mailed once, and no second one offered', async () => {
  const { hold, requestsTo } = await open();
  const answer = hold(MAIL);
  await press('Yes, Send Email');
  expect(screen.getByRole('button', { name: OFFER })).toBeDisabled();
  await answer();
  expect(screen.getByText('Privacy Policy email delivered successfully.')).toBeOnTheScreen();
  expect(requestsTo(MAIL)).toMatchObject([{ query: { userId: 'school-riverbend' } }]);
  await press('OK');
  expect(screen.queryByRole('button', { name: OFFER })).toBeNull();
});

test('a copy that could not be sent can be asked for again', async () => {
  const { misbehave } = await open();
  misbehave(MAIL, { reply: { status: '500 INTERNAL_SERVER_ERROR' } });
  await press('Yes, Send Email');
  expect(screen.getByText('The Privacy Policy email could not be sent. Please try again.')).toBeOnTheScreen();
  await press('OK');
  expect(screen.getByRole('button', { name: OFFER })).toBeEnabled();
});

test('the back key closes the question and sends nothing', async () => {
  const { requestsTo } = await open();
  pressBackKey();
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(requestsTo(MAIL)).toEqual([]);
});
