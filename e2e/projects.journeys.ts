import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { actAsTeacher, button, dismissReminder, openFromAccount, tab } from './controls';
import { journey } from './harness';
import { drawn } from './keyboard';

const { candidate, faculty, institute } = accounts;

async function openProject(page: Page) {
  await button(page, 'Debate And Speaking').click();
  await tab(page, 'Projects').click();
  await button(page, 'Radio Riverbend').click();
  await tab(page, 'Contribution').click();
}

journey('a student contributes a document to a project, and a teacher lets it in', async ({ page, openApp }) => {
  const text = 'The script of our first show, with all the pauses.';
  await openApp(candidate);
  await dismissReminder(page);
  await openProject(page);
  await button(page, 'Add a contribution').click();
  await page.getByPlaceholder('Write something here...').fill(text);
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'PDF').click();
  await (await chooser).setFiles('backend/images/community/documents/exam-planner.pdf');
  await button(page, 'Remove exam-planner.pdf').waitFor();
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
  await page.getByPlaceholder('Add document title here...').fill('Script');
  await checkAccessibility(page);
  await button(page, 'Post').click();
  await button(page, 'Later').click();

  await openApp(faculty);
  await actAsTeacher(page);
  await openFromAccount(page, 'Pending Approval', 'Manage Post');
  await tab(page, 'Documents').click();
  await page.getByText(text).click();
  await button(page, 'Post menu').click();
  await button(page, 'Accept').click();
  await button(page, 'Approve').click();
  await tab(page, 'Documents').waitFor();

  await openApp(candidate);
  await dismissReminder(page);
  await openProject(page);
  await page.getByRole('tab', { name: /^Documents/ }).click();
  await page.getByText('Script', { exact: true }).waitFor();
});

journey('a reported post that the school removes is gone from its community', async ({ page, openApp }) => {
  const post = page.getByRole('article').filter({ hasText: 'Who reads poems in the break has no friends.' });
  const openCommunity = async () => {
    await openFromAccount(page, 'Community', 'Murmo');
    await button(page, 'All').click();
    await button(page, 'Comment').first().waitFor();
    await page.mouse.move(200, 500);
  };
  const readOn = async () => {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(150);
    await drawn(page);
  };
  await openApp(institute);
  await openCommunity();
  let steps = 0;
  for (; !(await post.isVisible()) && steps < 40; steps += 1) await readOn();
  await post.waitFor();

  await page.reload();
  await openFromAccount(page, 'Reported Posts', 'Manage Post');
  const row = page.getByRole('row').filter({ has: button(page, 'Reports: 23') });
  await row.getByRole('button', { name: 'Action' }).click();
  await checkAccessibility(page);
  await button(page, 'Remove').click();
  await row.getByText('Removed').waitFor();

  await page.reload();
  await openCommunity();
  for (let step = 0; step <= steps + 2; step += 1) {
    assert(!(await post.isVisible()), 'The removed post is still there');
    await readOn();
  }
});
