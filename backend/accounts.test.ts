import type { Message } from './codes';
import { accounts } from './data/accounts';
import { createBackend } from './index';

function open() {
  const messages: Message[] = [];
  const { app, forms } = createBackend({ encrypt: false, onMessage: (message) => messages.push(message) });
  const get = async (path: string) => (await app.request(path)).json();
  const post = async (path: string, fields?: object) => {
    const headers = { 'Content-Type': 'application/json' };
    return (await app.request(path, { method: 'POST', headers, body: JSON.stringify(fields) })).json();
  };
  return { get, post, forms, messages, lastText: () => messages.at(-1)?.text ?? '' };
}

const { user, password } = accounts.individual;
const SEND = `/otp/individual_password_change_otp_send?email=${user.email}`;
const VERIFY = '/otp/individual/signup';
const CHANGE = '/individual/change_password';

const wrong = (code: string) => (code === '0000' ? '1111' : '0000');

test('a verified code changes the password once, and nothing else does', async () => {
  const { post, lastText } = open();
  const first = (await post(SEND)).body;
  const firstCode = lastText();
  const transactionId = (await post(`/otp/individual_password_change_otp_re_send?transactionId=${first}`)).body;
  const otp = lastText();

  const notFound = { statusCode: 404, status: '404 NOT_FOUND', message: expect.any(String) };
  expect(await post(VERIFY, { otp: firstCode, transactionId: first })).toEqual(notFound);
  expect(await post(VERIFY, { otp: wrong(otp), transactionId })).toEqual(notFound);
  expect(await post('/otp/verify', { otp, transactionId })).toEqual(notFound);
  expect(await post(CHANGE, { newPassword: 'Lighthouse7', transactionId })).toEqual(notFound);

  expect(await post(VERIFY, { otp, transactionId })).toMatchObject({ status: '202 ACCEPTED', message: 'Success!' });
  expect(await post(VERIFY, { otp, transactionId })).toEqual(notFound);
  expect(await post(CHANGE, { newPassword: password, transactionId })).toMatchObject({ status: '409 CONFLICT' });
  expect(await post(CHANGE, { newPassword: 'Lighthouse7', transactionId })).toMatchObject({ status: '202 ACCEPTED' });
  expect(await post(CHANGE, { newPassword: 'Lighthouse8', transactionId })).toEqual(notFound);

  const signIn = { email: user.mobile, password: 'Lighthouse7' };
  expect(await post('/individual/login', signIn)).toMatchObject({ statusCode: 200 });
  expect(await open().post('/individual/login', signIn)).toMatchObject({ statusCode: 401 });
});

test('a code runs out after five minutes, and can still be sent anew', async () => {
  const { post, lastText } = open();
  const { transactionId } = (await post('/otp/password_change_otp_send_institute?email=office@riverbend.example')).body;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * 60 * 1000 + 1);
  expect(await post('/otp/verify', { otp: lastText(), transactionId })).toMatchObject({ statusCode: 404 });
  await post(`/otp/password_change_otp_re_send?transactionId=${transactionId}`);
  expect(await post('/otp/verify', { otp: lastText(), transactionId })).toMatchObject({ message: 'Success!' });
  clock.mockRestore();
});

test('who signs up can sign in once the code is verified, and keeps the address', async () => {
  const { get, post, lastText, messages } = open();
  const fields = { firstName: 'Asha', lastName: 'Rao', mobile: '9876500001', countryCode: '91', password: 'Kites' };
  const signUp = (changes = {}) => post('/individual/signup', { email: '', ...fields, ...changes });

  for (const changes of [{ lastName: '' }, { mobile: '123' }, { email: 'asha' }, { countryCode: '1' }]) {
    expect(await signUp(changes)).toMatchObject({ statusCode: 400 });
  }
  expect(await signUp({ email: user.email.toUpperCase() })).toMatchObject({ status: '409 CONFLICT' });

  // Given up before the code, and begun again.
  await signUp({ firstName: 'Ash' });
  const { message, body } = await signUp();
  expect(message).toBe('Success!');
  expect(messages.at(-1)?.to).toEqual([fields.mobile]);

  const signIn = { email: fields.mobile, password: fields.password };
  const unverified = (await post('/individual/login', signIn)).body;
  expect(unverified).toMatchObject({ emailVerified: false, transactionId: expect.any(String) });
  await post(VERIFY, { otp: lastText(), transactionId: unverified.transactionId });

  const verified = (await post('/individual/login', signIn)).body;
  expect(verified).toMatchObject({ emailVerified: true, userId: body.userId });
  expect(verified).not.toHaveProperty('type');
  expect(await get(`/individual/get-by-customurl?customUrl=${body.customUrl}`)).toMatchObject({
    body: { type: 'INDIVIDUAL', name: 'Asha Rao', studentList: [] },
  });
  expect(await signUp()).toMatchObject({ statusCode: 409 });
});

test('a student signs in at the own school only, and is sent a new password', async () => {
  const { get, post, lastText } = open();
  const { candidateId, instituteId, mobile } = accounts.candidate.user;
  const lookUp = (school: string) => get(`/user/fetch-zentrovaId?candidateId=${candidateId}&instituteId=${school}`);
  expect(await lookUp('school-banyan')).toMatchObject({ status: '404 NOT_FOUND' });
  const zentRoviaId = (await lookUp(instituteId)).body;

  const transactionId = (await post(`/otp/student_password_change_otp_send?email=${mobile}`)).body;
  await post('/otp/verify', { otp: lastText(), transactionId });
  const signIn = { candidateId, instituteId, zentRoviaId, password: lastText(), deviceToken: '' };
  expect(await post('/user/login', { ...signIn, password })).toMatchObject({ statusCode: 401 });
  expect(await post('/user/login', { ...signIn, instituteId: 'school-banyan' })).toMatchObject({ statusCode: 401 });
  expect(await post('/user/login', signIn)).toMatchObject({ statusCode: 200 });
});

test.each([
  ['/institute/query/create', { instituteName: 'Green Valley School', message: '' }, 'instituteName'],
  ['/request/callback/create', { message: 'Please call', productType: 'SPRIGAL', type: 'SPRIGAL' }, 'productType'],
  ['/contactus/create', { message: 'Hello' }, 'email'],
])('%s keeps a complete form', async (path, extra, needed) => {
  const { post, forms } = open();
  const person = { firstName: 'Asha', lastName: 'Rao', email: 'asha@rao.example', mobile: '9876500001' };
  const form = { ...person, countryCode: '91', ...extra };
  expect(await post(path, { ...form, [needed]: '' })).toMatchObject({ statusCode: 400 });
  expect(await post(path, form)).toMatchObject({ statusCode: 201, status: '201 CREATED' });
  expect(forms).toEqual([{ path, fields: form }]);
});
