import assert from 'node:assert/strict';
import { accounts } from '../backend/data/accounts';
import { createArticles } from '../backend/news/articles';
import { questionAbout } from '../backend/news/questions';
import { checkAccessibility } from './accessibility';
import { button, choose, dismissReminder, openFromAccount, tab } from './controls';
import { journey } from './harness';
import { openEntry } from './landing';

const { candidate, institute } = accounts;

journey(
  'a school sets up a weekly newsletter after a first try that failed, with nothing typed twice',
  async ({ page, backend, openApp }) => {
    const path = '/assembly/config/public/create';
    await openApp(institute);
    await tab(page, 'Account').click();
    await button(page, 'Configuration').click();
    // The other one leads to those that were issued.
    await button(page, 'Newsletter').first().click();
    await button(page, '+ Newsletter').click();
    await choose(page, 'Class: Select Class', 'Class 8');
    await choose(page, 'Category: Select Category', 'World', 'Science');
    await choose(page, 'Email: Select Emails', 'office@riverbend.example');
    await page.getByRole('textbox', { name: 'Article Count' }).fill('2');
    await button(page, 'Frequency: Daily').click();
    await button(page, 'Weekly').click();
    await button(page, 'Tuesday').click();
    await checkAccessibility(page);
    backend.misbehave(path, { status: 500 }, 1);
    await button(page, 'Continue').click();
    await page.getByText('Something went wrong').waitFor();
    await button(page, 'Continue').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    const [failed, created] = backend.requestsTo(path);
    assert.equal(created?.status, 201);
    assert.deepEqual(created.body, failed?.body);
  },
  { expected: [/status of 500/, /Request failed/] },
);

journey('a student answers the quiz of a newsletter, and sees two of three right', async ({ page, openApp }) => {
  const answers = new Map(
    createArticles(0)
      .map(questionAbout)
      .map(({ question, answer }) => [question, answer]),
  );
  await openApp(candidate);
  await dismissReminder(page);
  await openFromAccount(page, 'Newsletter');
  await button(page, 'Attempt').first().click();
  for (const [place, isRight] of [true, false, true].entries()) {
    const question = button(page, new RegExp(`^Question 0${place + 1}`));
    await question.click();
    const shown = await page.getByRole('radiogroup').getAttribute('aria-label');
    const answer = answers.get(shown ?? '') ?? '';
    const names = await page
      .getByRole('radio')
      .evaluateAll((all) => all.map((each) => each.getAttribute('aria-label')));
    const name = names.find((each) => (each === answer) === isRight) ?? '';
    await page.getByRole('radio', { name, exact: true }).click();
  }
  await button(page, 'Submit').click();
  await button(page, 'YES').click();
  await page.getByText('Achieved').waitFor();
  assert.match(await page.getByRole('dialog').innerText(), /Right\s+2\s+Wrong\s+1/);
  await button(page, 'OK').click();
  await button(page, 'Back').click();
});

journey('a visitor reads the flash cards by keyboard', async ({ page, openApp }) => {
  const boats = page.getByRole('group', { name: /^Paper boats/ });
  await openApp();
  await openEntry(page);
  await button(page, 'Resources').click();
  await button(page, 'Flash Cards').click();
  await button(page, /^Paper boats/).click();
  await boats.waitFor();
  await page.keyboard.press('ArrowRight');
  await button(page, 'Previous page').click();
  await page.keyboard.press('ArrowDown');
  await boats.waitFor({ state: 'detached' });
  await page.keyboard.press('ArrowUp');
  await boats.waitFor();
});
