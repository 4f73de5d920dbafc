import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { journey } from './harness';
import { closePromotion, openEntry } from './landing';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** The news home with its promotion closed. */
async function openNews(page: Page) {
  await page.getByRole('tab', { name: 'News' }).click();
  await closePromotion(page);
}

const shownArticle = (page: Page) => page.getByRole('heading', { level: undefined }).first().innerText();

/** A new session has no access token yet, so what the news ask for first is refused until there is one. */
const expected = [/status of 401/];

journey('a visitor reads the latest news, and is asked to sign in for recommendations', async ({ page, openApp }) => {
  await openApp();
  await openEntry(page);
  // The platform's own pages lead to the tabs.
  await page.getByText('Company').click();
  await page.getByText('About US').click();
  await page.frameLocator('iframe').getByText('Community home').click();
  await page.getByRole('tab', { name: 'News' }).click();

  await button(page, 'Latest').click();
  const [first] = await page.getByRole('button', { name: /\w+ \w+ \w+/ }).all();
  assert(first);
  await button(page, 'Back').click();
  await button(page, 'For You').click();
  await button(page, 'Sign In').waitFor();
});
