import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { button } from './controls';
import { journey } from './harness';
import { tabTo } from './keyboard';
import { openEntry } from './landing';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

const tabsOpen = (page: Page) => page.getByRole('tab', { name: 'Community', selected: true }).waitFor();

/** A record that the app keeps in the browser. */
const stored = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null'), key);

/** The sign-in is not beneath the tabs: the browser's back button leaves the app. */
async function leave(page: Page) {
  await page.goBack();
  assert.equal(page.url(), 'about:blank');
}

journey(
  'somebody signs up as a reader, mistypes the code, then pastes the message it came in',
  async ({ page, backend, openApp, lastMessage }) => {
    await openApp();
    await openEntry(page);
    await button(page, 'Sign Up').click();
    await field(page, 'First Name').fill('Asha');
    await field(page, 'Last Name').fill('Rao');
    await field(page, 'Phone Number').fill('9876500001');
    await field(page, 'Email ID').fill('asha@rao.test');
    await field(page, 'Password').fill('Kites4all');
    await page.getByRole('checkbox').click();
    await button(page, 'Sign Up').click();

    const code = field(page, 'Code of 4 digits');
    await code.waitFor();
    const sent = lastMessage('asha@rao.test');
    await code.fill(sent === '0000' ? '1111' : '0000');
    await button(page, 'Continue').click();
    await page.getByRole('alert').waitFor();
    await checkAccessibility(page);

    await page.context().grantPermissions(['clipboard-write']);
    await page.evaluate(
      (text) => navigator.clipboard.writeText(text),
      `${sent} is your code. It is valid for 5 minutes.`,
    );
    await code.press('ControlOrMeta+V');
    await button(page, 'Continue').click();

    await tabsOpen(page);
    const { type, name, email } = await stored(page, 'userData');
    assert.deepEqual({ type, name, email }, { type: 'INDIVIDUAL', name: 'Asha Rao', email: 'asha@rao.test' });
    const checks = backend.requests.filter(({ path }) => path === '/otp/individual/signup');
    assert.deepEqual(
      checks.map(({ status }) => status),
      [404, 202],
    );
    await leave(page);
  },
  { expected: [/\/otp\/individual\/signup.* 404/, /status of 404 .*\/otp\/individual\/signup/] },
);

journey('an institution signs in', async ({ page, openApp }) => {
  const { user, password } = accounts.institute;
  await openApp();
  await openEntry(page);
  await button(page, 'Sign In').click();
  await button(page, 'Institution').click();
  await field(page, 'Email').fill(user.email);
  await field(page, 'Password').fill(password);
  await button(page, 'Sign In').click();

  await tabsOpen(page);
  const { type, id } = await stored(page, 'userData');
  assert.deepEqual({ type, id }, { type: 'INSTITUTE', id: user.id });
  await leave(page);
});

journey('a student signs in at the own school, at first with a wrong password', async ({ page, openApp }) => {
  const { user, password } = accounts.candidate;
  await openApp();
  await openEntry(page);
  await button(page, 'Sign In').click();
  await button(page, 'Student').click();
  await button(page, 'Institute: Enter Your School Name').click();
  await field(page, 'Search').fill('river');
  await button(page, 'Riverbend School (Riverbend)').click();
  await button(page, 'Continue').click();
  await field(page, 'Candidate ID').fill(user.candidateId);
  await field(page, 'Password').fill('Lakeside1');
  await button(page, 'Sign In').click();
  await page.getByText('Please enter valid password').waitFor();
  await checkAccessibility(page);
  assert.equal(await stored(page, 'userData'), null);

  await field(page, 'Password').fill(password);
  await button(page, 'Sign In').click();
  await tabsOpen(page);
  const { type, userId } = await stored(page, 'userData');
  assert.deepEqual({ type, userId }, { type: 'CANDIDATE', userId: user.userId });
  await leave(page);
});

journey('a parent starts as the first of two linked students', async ({ page, openApp }) => {
  const { user, password } = accounts.individual;
  await openApp();
  await openEntry(page);
  await button(page, 'Sign In').click();
  await button(page, 'Others').click();
  await field(page, 'Phone Number/Email').fill(user.mobile);
  await field(page, 'Password').fill(password);
  await button(page, 'SIGN IN').click();

  await tabsOpen(page);
  const student = await stored(page, 'userData');
  assert.deepEqual([student.type, student.userId], ['CANDIDATE', accounts.candidate.user.userId]);
  assert.equal((await stored(page, 'previousUserData')).userId, user.userId);
  // The store is written a moment later.
  await page.waitForFunction((userId) => localStorage.getItem('root/userCustomUrlData')?.includes(userId), user.userId);
  await leave(page);
});

journey('a forgotten password is replaced by keyboard alone', async ({ page, openApp, lastMessage }) => {
  const { user } = accounts.reader;
  const { keyboard } = page;
  const press = async (name: string) => {
    await tabTo(page, button(page, name));
    await keyboard.press('Enter');
  };
  const type = async (name: string, text: string) => {
    await tabTo(page, field(page, name));
    await keyboard.type(text);
  };

  await openApp();
  await page.getByRole('dialog').waitFor();
  await keyboard.press('Escape');
  await press('LOGIN');
  await press('Sign In');
  await press('Others');
  await press('Forgot Password?');
  await type('Email/Phone number', user.email);
  await keyboard.press('Enter');
  await field(page, 'Code of 4 digits').waitFor();
  await type('Code of 4 digits', lastMessage(user.email));
  await keyboard.press('Enter');
  await type('Password', 'Lighthouse7');
  await keyboard.press('Enter');
  await press('OK');

  await type('Phone Number/Email', user.email);
  await type('Password', 'Lighthouse7');
  await keyboard.press('Enter');
  await tabsOpen(page);
  assert.equal((await stored(page, 'userData')).userId, user.userId);
  await button(page, 'Science And Technology').waitFor();
});
