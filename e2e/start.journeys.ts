import { accounts } from '../backend/data/accounts';
import { journey } from './harness';
import { loginTab } from './landing';

journey('a visitor sees the splash for two seconds, then the landing page', async ({ page, openApp }) => {
  await page.clock.install({ time: 0 });
  // Later than the clock can have got to by itself.
  await page.clock.pauseAt(60_000);
  await openApp();
  const splash = page.getByRole('img', { name: 'zentrovia' });
  await splash.waitFor();
  await page.clock.runFor(1900);
  await splash.waitFor();
  await page.clock.resume();
  await loginTab(page).waitFor();
});

journey('somebody who has signed in before starts on the tabs', async ({ page, openApp }) => {
  await openApp(accounts.individual);
  await page.getByRole('tab', { name: 'Community', selected: true }).waitFor();
});
