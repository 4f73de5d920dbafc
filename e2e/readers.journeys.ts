import assert from 'node:assert/strict';
import { accounts } from '../backend/data/accounts';
import { journey } from './harness';

journey('a reader changes name, picture and birthday, and finds them after a reload', async ({ page, openApp }) => {
  const openProfile = async () => {
    await page.getByRole('tab', { name: 'Account' }).click();
    await page.getByRole('button', { name: 'Profile', exact: true }).click();
  };

  await openApp(accounts.reader);
  await openProfile();
  // A promotion, which comes once.
  await page.getByRole('button', { name: 'Close' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Choose a photo' }).click();
  await (await chooser).setFiles('backend/images/school.png');
  await page.getByRole('button', { name: 'Use photo' }).click();
  await page.getByRole('button', { name: 'Remove the photo' }).waitFor();
  await page.getByLabel('First Name').fill('Nora');
  await page.getByLabel('Date of Birth').fill('1991-02-28');
  await page.getByRole('button', { name: 'UPDATE' }).click();
  await page.getByText('Your profile has been updated').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Sign Out' }).waitFor();

  await page.reload();
  await openProfile();
  await page.getByText('28/02/1991').waitFor();
  assert.equal(await page.getByLabel('First Name').inputValue(), 'Nora');
  // It fades in over the empty one.
  await page.locator('img[alt="Profile photo"][src*="/files/"]').waitFor();
});
