import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { actAsTeacher, addQuestion, button, choose, openFromAccount, tab } from './controls';
import { journey } from './harness';

const { faculty } = accounts;

async function openBank(page: Page) {
  await openFromAccount(page, 'Question Bank');
  await button(page, 'History').waitFor();
}

async function pick(page: Page, field: string, choice: string) {
  await button(page, field).click();
  await button(page, choice).click();
}

/** A teacher begins a bank about magnets, with one question. */
async function beginBank(page: Page) {
  await actAsTeacher(page);
  await openBank(page);
  await button(page, '+ Create').click();
  await pick(page, 'Select Class: Select Class', 'Class 8');
  await pick(page, 'Select Subject: Select Subject', 'Science');
  await button(page, 'Select Topic').click();
  await page.getByRole('radio', { name: 'Magnets' }).click();
  await button(page, 'Add').click();
  await addQuestion(page, 'What do two south poles do?', 'Push', 'Pull');
}

journey('a teacher writes two questions, takes one from the library, and finds them', async ({ page, openApp }) => {
  await openApp(faculty);
  await beginBank(page);
  await addQuestion(page, 'Which metal is a magnet fond of?', 'Iron', 'Gold');
  await button(page, 'Question Library').click();
  const fromLibrary = page.getByRole('checkbox').nth(1);
  const text = (await fromLibrary.getAttribute('aria-label')) ?? '';
  await fromLibrary.click();
  await checkAccessibility(page);
  await button(page, 'Add Selected Questions').click();
  await page.getByText(text).waitFor();
  await button(page, 'Create Question Bank').click();
  await button(page, 'Yes').click();
  await button(page, 'OK').click();
  await button(page, 'History').waitFor();

  await page.reload();
  await openBank(page);
  await page.getByRole('link', { name: /^Question Count of Science, class 8/ }).click();
  for (const question of ['What do two south poles do?', 'Which metal is a magnet fond of?', text]) {
    await page.getByText(question).first().waitFor();
  }
});

journey('a teacher makes a document of five questions', async ({ page, openApp }) => {
  await openApp(faculty);
  await actAsTeacher(page);
  await openBank(page);
  await button(page, 'Download').click();
  await pick(page, 'Class: Select Class', 'Class 8');
  await pick(page, 'Subject: Select Subject', 'Science');
  await choose(page, 'Topic: Select Topic', 'Components of food', 'Separating mixtures');
  await page.getByRole('textbox', { name: 'Number of Questions' }).fill('5');
  await button(page, 'Apply').click();
  await page.getByRole('checkbox', { name: 'Select Top 5' }).click();
  await checkAccessibility(page);
  await button(page, 'Download').click();
  const download = page.waitForEvent('download');
  await button(page, 'Yes').click();
  assert.match((await download).suggestedFilename(), /^QB_.*_EIGHT\.pdf$/);
});

journey(
  'a tab, and a page that does not arrive, cost a teacher no question that is being written',
  async ({ page, openApp }) => {
    const question = page.getByText('What do two south poles do?');
    await openApp(faculty);
    await beginBank(page);
    for (const name of ['Account', 'Community']) {
      await tab(page, name).click();
      await button(page, 'No').click();
      await question.waitFor();
    }

    const code = '**/*.js';
    await page.route(code, (route) => route.abort());
    await button(page, 'Question Library').click();
    await page.getByText('This page could not be loaded.').waitFor();
    await checkAccessibility(page);
    await button(page, 'Home').click();
    await button(page, 'No').click();
    await page.unroute(code);
    await button(page, 'Try again').click();
    await page.getByRole('checkbox').first().waitFor();
    await page.goBack();
    await question.waitFor();

    await tab(page, 'Community').click();
    await button(page, 'Yes').click();
    await page.getByRole('tab', { name: 'Community', selected: true }).waitFor();
    await openBank(page);
  },
  { expected: [/ERR_FAILED|Screen not loaded/] },
);
