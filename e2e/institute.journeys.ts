import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { button } from './controls';
import { journey } from './harness';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function openProfile(page: Page) {
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Profile').click();
  await field(page, 'Phone Number').waitFor();
}

journey(
  'an institution changes its phone number, with one wrong code, and finds it after a reload',
  async ({ page, openApp, lastMessage }) => {
    const mobile = '5550100199';
    await openApp(accounts.institute);
    await openProfile(page);
    // The promotion of this page.
    await button(page, 'Close').click();
    await checkAccessibility(page);

    await button(page, 'Edit Phone Number').click();
    await field(page, 'Phone number').fill(mobile);
    await button(page, 'Continue').click();
    const code = field(page, 'Code of 4 digits');
    await code.waitFor();
    const sent = lastMessage(mobile);
    await code.fill(sent === '0000' ? '1111' : '0000');
    await button(page, 'Continue').click();
    await page.getByText('This code is wrong or no longer valid').waitFor();
    await code.fill(sent);
    await button(page, 'Continue').click();
    await button(page, 'UPDATE').click();
    await button(page, 'OK').click();

    await page.reload();
    await openProfile(page);
    await page.waitForFunction(
      (number) => [...document.querySelectorAll('input')].some(({ value }) => value === number),
      mobile,
    );
  },
  // A session of a former visit has no access token yet, so what is asked for first is refused until there is one.
  { expected: [/\/otp\/verify.* 404/, /status of 404 .*\/otp\/verify/] },
);
