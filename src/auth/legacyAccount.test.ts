import { client } from '@/core/api/client';
import { login } from '@/core/store/profile';
import { UserLogin } from './legacyAccount';

const refusal = { message: 'Email is taken' };
const refused = Object.assign(new Error('Refused'), { response: { status: 400, data: refusal } });
const account = { id: '7', email: 'asha@school.in' };

const dispatch = jest.fn();
const update = () => UserLogin.postUserUpdate('7', { name: 'Asha' }, dispatch);
const check = () => UserLogin.checkForEmail('7', account);
const send = () => UserLogin.postSendEmail({ ...account, type: 'emailreset' });
const verify = () => UserLogin.verifyEmailData({ ...account, enteredOTP: '1234' });

beforeEach(() => dispatch.mockClear());

test.each([
  // operation, what it gives for a reply, and for a refusal
  ['update', update, true, refusal],
  ['check', check, true, refusal],
  ['send', send, true, { data: refusal, status: 400 }],
  ['verify', verify, account, refusal],
])('%s gives each outcome its own form', async (_, operation, success, failure) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest
    .spyOn(client, 'request')
    .mockResolvedValueOnce({ data: account })
    .mockResolvedValueOnce({ data: { error: 'No' } })
    .mockRejectedValueOnce(refused)
    .mockRejectedValueOnce(new Error('Network Error'));
  const outcomes = [await operation(), await operation(), await operation(), await operation()];
  expect(outcomes).toEqual([success, null, failure, undefined]);
  // Only a successful update reaches the store.
  expect(dispatch.mock.calls).toEqual(operation === update ? [[login(account)]] : []);
});
