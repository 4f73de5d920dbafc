import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { button, tab } from './controls';
import { journey } from './harness';
import { loginTab, openEntry } from './landing';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

const openAccount = async (page: Page) => {
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Sign Out').waitFor();
};

/** What the browser still keeps of the first user and the linked students. */
const tracesOfFirst = async (page: Page) => {
  const storage = await page.evaluate(() => JSON.stringify(localStorage));
  return new Set(storage.match(/\w+-erik|Solberg|user-(mira|jonas)|demo-session/g));
};

const idOf = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null')?.userId, key);

/** A browser that has just been opened, or signed in, has no access token yet. */
journey('somebody signs out, and the next one sees nothing of the first', async ({ page, openApp }) => {
  const { linked, reader } = accounts;
  await openApp(linked);
  await openAccount(page);
  await button(page, 'Switch profile').waitFor();
  assert.notEqual((await tracesOfFirst(page)).size, 0);

  await button(page, 'Sign Out').click();
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Sign Out').click();
  await button(page, 'Yes').click();
  await loginTab(page).waitFor();
  assert.deepEqual(await tracesOfFirst(page), new Set());

  await openEntry(page);
  await button(page, 'Sign In').click();
  await button(page, 'Others').click();
  await field(page, 'Email').fill(reader.user.email);
  await field(page, 'Password').fill(reader.password);
  await button(page, 'SIGN IN').click();
  await page.getByRole('tab', { name: 'Community', selected: true }).waitFor();
  await openAccount(page);
  await button(page, 'Delete My Account').waitFor();
  assert.equal(await button(page, 'Switch profile').count(), 0);
  assert.deepEqual(await tracesOfFirst(page), new Set());
});

journey('a parent acts as one of two students, and returns to the own account', async ({ page, openApp }) => {
  const { linked, sibling } = accounts;
  await openApp(linked);
  await openAccount(page);
  await button(page, 'Switch profile').click();
  const student = button(page, 'Jonas Solberg, Riverbend School');
  await student.waitFor();
  await checkAccessibility(page);
  await student.click();

  await button(page, 'Remind me Later').click();
  assert.equal(await idOf(page, 'userData'), sibling.user.userId);
  assert.equal(await idOf(page, 'previousUserData'), linked.user.userId);
  await openAccount(page);
  await button(page, 'Leaderboard').waitFor();
  assert.equal(await button(page, 'Delete My Account').count(), 0);

  await button(page, 'Go back to profile').click();
  await page.getByRole('tab', { name: 'Community', selected: true }).waitFor();
  assert.equal(await idOf(page, 'userData'), linked.user.userId);
  assert.equal(await idOf(page, 'previousUserData'), undefined);
  await openAccount(page);
  await button(page, 'Switch profile').waitFor();
});

journey('another tab of the browser follows who acts, and who has left', async ({ page, openApp }) => {
  await openApp(accounts.linked);
  const other = await page.context().newPage();
  await other.goto(page.url());
  await openAccount(other);
  await openAccount(page);
  await button(page, 'Switch profile').click();
  await button(page, 'Jonas Solberg, Riverbend School').click();
  for (const tab of [page, other]) await button(tab, 'Remind me Later').click();
  await openAccount(other);
  await button(other, 'Go back to profile').waitFor();

  await openAccount(page);
  await button(page, 'Sign Out').click();
  await button(page, 'Yes').click();
  for (const tab of [page, other]) await loginTab(tab).waitFor();
  assert.deepEqual(await tracesOfFirst(page), new Set());
});

journey(
  'an administrator who is removed is told so by the next page that refuses, and goes on as a reader',
  async (visit) => {
    const { page, backend, openApp } = visit;
    await openApp(accounts.linked);
    await tab(page, 'Account').click();
    await button(page, 'Switch profile').click();
    await button(page, 'Riverbend School').first().click();
    await page.getByRole('tab', { name: 'Community', selected: true }).waitFor();
    backend.misbehave('/institute/admin/getById', { reply: { status: '200 OK', body: { status: 'DISABLE' } } });
    backend.misbehave('/post/getNewsFeed', { status: 403 });
    await button(page, 'Art And Craft').click();
    await page.getByText(/^Your role at this school has ended/).waitFor();
    await button(page, 'OK').click();
    await tab(page, 'Account').click();
    await page.getByText('Delete My Account').waitFor();
  },
  { expected: [/\b403\b/] },
);
