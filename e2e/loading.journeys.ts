import { journey } from './harness';
import { loginTab } from './landing';

journey(
  'a page whose code does not arrive can be tried again',
  async ({ page, openApp }) => {
    await page.route('**/__common*', (route) => route.abort());
    await openApp();
    await page.getByText('This page could not be loaded.').waitFor();
    await page.unroute('**/__common*');
    await page.getByRole('button', { name: 'Try again' }).click();
    await loginTab(page).waitFor();
  },
  { expected: [/ERR_FAILED .*__common/, /Screen not loaded/] },
);
