import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { button, choose, openFromAccount, tab } from './controls';
import { journey } from './harness';

const { institute } = accounts;

const card = (page: Page, name: string) => page.getByRole('article', { name, exact: true });

async function addClass(page: Page, name: string, section: string, subject: string) {
  await button(page, '+ Class').click();
  await button(page, 'Class: Select Class').click();
  await button(page, name).click();
  await choose(page, 'Section: Select Section', section);
  await choose(page, 'Subject: Select Subject', subject);
  await button(page, 'Add').first().click();
}

journey(
  'a school adds a teacher with two classes, and finds them after a reload',
  async ({ page, openApp }) => {
    await openApp(institute);
    await openFromAccount(page, 'Team');
    await button(page, '+ Faculty').click();
    await page.getByRole('textbox', { name: 'Email' }).fill('ada.byron@riverbend.example');
    await page.getByRole('textbox', { name: 'First Name' }).fill('Ada');
    await page.getByRole('textbox', { name: 'Last Name' }).fill('Byron');
    await page.getByRole('textbox', { name: 'Phone Number' }).fill('9876543210');
    await addClass(page, 'Class 5', 'A', 'English');
    await addClass(page, 'Class 8', 'B', 'English');
    await checkAccessibility(page);
    await button(page, 'Add').click();
    await button(page, 'Yes').click();
    await card(page, 'Ada Byron').waitFor();

    await page.reload();
    await openFromAccount(page, 'Team');
    await button(page, 'Edit Ada Byron').click();
    await page.getByText('Class 5 - A').waitFor();
    await page.getByText('Class 8 - B').waitFor();
  },
  // Nobody has that address yet.
  { expected: [/status of 404/, /Request failed/] },
);

journey('a school sets up the subjects and topics of a class', async ({ page, openApp }) => {
  await openApp(institute);
  await openFromAccount(page, 'Curriculum', 'Configuration');
  await button(page, '+ Class & Subjects').click();
  await button(page, 'Class: Select Class').click();
  await button(page, 'Class 12').click();
  await choose(page, 'Subject: Select Subject', 'Physics', 'English');
  await button(page, 'Continue').click();
  await button(page, 'View topics of Class 12').click();
  await checkAccessibility(page);
  await button(page, 'Add topics to Physics').click();
  await button(page, '+ Topic').click();
  await page.getByRole('textbox', { name: 'Select Topic' }).fill('Why bridges hum');
  await button(page, 'Create "Why bridges hum"').click();
  await button(page, 'Continue').click();

  await page.reload();
  await openFromAccount(page, 'Curriculum', 'Configuration');
  await button(page, 'View topics of Class 12').click();
  await button(page, 'Topics of Physics').click();
  await page.getByText('Why bridges hum').waitFor();
});

journey(
  'a member joins the committee after a first try that failed',
  async ({ page, backend, openApp }) => {
    await openApp(institute);
    await openFromAccount(page, 'Team');
    await tab(page, 'Committee').click();
    await button(page, '+ Committee').click();
    await button(page, 'Select User: Select User').click();
    await button(page, /Mira Solberg/).click();
    await choose(page, 'Class: Select Class', 'Class 8');
    await button(page, 'Add').click();
    backend.misbehave('/backend/approval/commmittee/add', { status: 500 }, 1);
    await button(page, 'Yes').click();
    await button(page, 'OK').click();
    await button(page, 'Yes').click();
    await page.getByRole('textbox', { name: 'Search for name' }).fill('Mira');
    await card(page, 'Mira Solberg').waitFor();
    assert.equal(backend.requestsTo('/backend/approval/commmittee/add').length, 2);
  },
  { expected: [/status of 500/, /Request failed/] },
);
