import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { journey } from './harness';
import { loginTab, openEntry } from './landing';

journey(
  'three pages that are refused at once renew the access token once, and each gets its answer',
  async ({ page, backend, openApp, signInElsewhere }) => {
    const renewals: Route[] = [];
    await page.route('**/user/renew/token', (route) => void renewals.push(route));

    await openApp();
    await openEntry(page);
    await signInElsewhere(accounts.candidate);

    // Each of these pages asks who is signed in. The renewal is held back until all three have been refused.
    await page.getByText('Company').click();
    for (const title of ['About US', 'Why Us', 'CSR']) {
      if (title !== 'About US') await page.getByRole('button', { name: 'Back' }).click();
      const refusal = page.waitForResponse(/get-by-customurl/);
      await page.getByText(title).click();
      await refusal;
    }
    assert.equal(renewals.length, 1);
    await renewals[0]?.continue();

    await page.frameLocator('iframe').getByText('mira-solberg').waitFor();
    const lookups = backend.requests.filter(({ path }) => path === '/user/get-by-customurl');
    assert.deepEqual(
      lookups.map(({ status }) => status),
      [401, 401, 401, 200, 200, 200],
    );
    assert.equal(renewals.length, 1);
  },
);

journey(
  'an expired session ends on the landing page, and so does the next one',
  async ({ page, backend, openApp, signInElsewhere }) => {
    backend.expireSessions();
    await openApp(accounts.candidate);
    await loginTab(page).waitFor();
    assert.equal(await page.evaluate(() => localStorage.getItem('userData')), null);

    await openEntry(page);
    await signInElsewhere(accounts.candidate);
    await page.getByText('Company').click();
    await page.getByText('About US').click();
    await loginTab(page).waitFor();
    assert.equal(await page.evaluate(() => localStorage.getItem('userData')), null);

    // The browser's buttons lead to nothing that the user had open.
    await page.goForward();
    await openEntry(page);
    await page.goBack();
    await loginTab(page).waitFor();
    await page.goBack();
    assert.equal(page.url(), 'about:blank');
  },
  // What was asked for beside the request that met the end gets no answer.
  { expected: [/^Request failed: .* 401/] },
);
