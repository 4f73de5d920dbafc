import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { actAsTeacher, addQuestion, button, choose, dismissReminder, openFromAccount } from './controls';
import { journey } from './harness';

const { candidate, faculty } = accounts;

/** Three questions in two minutes, with two marks for a right answer and half a mark off for a wrong one. */
const SHADOWS = 'RBS1002';
/** Ten have taken it. */
const MIXTURES = 'RBS1005';
const SUBMISSION = '/assignment/submit/save';

/** Opens the short assessment on light and shadows, and begins the one attempt. */
async function begin(page: Page) {
  await dismissReminder(page);
  await openFromAccount(page, 'Assessment');
  await button(page, `Details of assessment ${SHADOWS}`).waitFor();
  // The soonest to end comes first.
  await button(page, 'Attempt').nth(1).click();
  await button(page, 'START NOW').click();
}

/** Whether the browser would ask: the page wants to be kept. */
const asksBeforeReload = (page: Page) =>
  page.evaluate(() => !window.dispatchEvent(new Event('beforeunload', { cancelable: true })));

const answer = (page: Page, text: string) => page.getByRole('radio', { name: text, exact: true }).click();

journey('a teacher writes an assessment, saves a draft, comes back and publishes it', async ({ page, openApp }) => {
  await openApp(faculty);
  await actAsTeacher(page);
  await openFromAccount(page, 'Assessment');
  await button(page, 'Create').click();
  await button(page, 'Assessment').last().click();
  await button(page, 'Select Class: Select Class').click();
  await button(page, 'Class 8').click();
  await choose(page, 'Select Section: Select Section', 'A');
  await button(page, 'Select Subject: Select Subject').click();
  await button(page, 'Science').click();
  await button(page, 'Select Topics').click();
  await page.getByRole('checkbox').first().click();
  await button(page, 'Add').click();
  await addQuestion(page, 'What melts first?', 'Ice', 'Iron');
  await addQuestion(page, 'What floats?', 'Cork', 'Lead');
  await checkAccessibility(page);
  assert(await asksBeforeReload(page));
  await button(page, 'Save Draft').click();

  await button(page, 'Draft').first().click();
  await addQuestion(page, 'What rusts?', 'Iron', 'Gold');
  const tomorrow = new Date(Date.now() + 86_400_000).toLocaleDateString('sv');
  await page.getByLabel('Select Start Date').fill(tomorrow);
  await page.getByLabel('Select End Date').fill(tomorrow);
  await page.getByRole('textbox', { name: /^Test Duration/ }).fill('300');
  await button(page, 'Create Assessment').click();
  await button(page, 'Yes').click();
  await button(page, 'Create').waitFor();
});

journey(
  'a student takes an assessment, is offline at the first submission, and sees the right marks',
  async ({ page, backend, openApp }) => {
    await openApp(candidate);
    await begin(page);
    await answer(page, 'When it rains');
    await answer(page, 'When the sun is highest');
    await checkAccessibility(page);
    await button(page, 'Question 02').click();
    await answer(page, 'Clear glass');
    await button(page, 'Question 03').click();
    await answer(page, 'Light, an object and a surface');

    await page.route(`**${SUBMISSION}`, (route) => route.abort('internetdisconnected'), { times: 1 });
    await button(page, 'Submit').click();
    await button(page, 'Yes').click();
    await page.getByText(/^Your answers could not be sent/).waitFor();
    await button(page, 'Submit').click();
    await button(page, 'Yes').click();

    await button(page, `Details of assessment ${SHADOWS}`).click();
    await page.getByText('3.5', { exact: true }).waitFor();
    assert.equal(backend.requestsTo(SUBMISSION).length, 1);
  },
  { expected: [/ERR_INTERNET_DISCONNECTED/, /Request failed/] },
);

journey('time runs out during the confirmation: the answers are sent once', async ({ page, backend, openApp }) => {
  await page.clock.install();
  await openApp(candidate);
  await begin(page);
  await answer(page, 'When the sun is highest');
  await button(page, 'Question 03').click();
  await button(page, 'Submit').click();
  await button(page, 'Yes').waitFor();
  await page.clock.fastForward(120_000);
  backend.moveClock(120);
  await button(page, `Details of assessment ${SHADOWS}`).waitFor();
  await page.clock.fastForward(30_000);
  assert.deepEqual(
    backend.requestsTo(SUBMISSION).map(({ status }) => status),
    [202],
  );
});

journey('a teacher reads the results, the best first', async ({ page, openApp }) => {
  await openApp(faculty);
  await actAsTeacher(page);
  await openFromAccount(page, 'Assessment');
  await button(page, `Details of Science ${MIXTURES}`).click();
  await button(page, 'Appeared: 10').click();
  await page.getByRole('columnheader', { name: /Score/ }).getByRole('button').click();
  await checkAccessibility(page);
  const rows = page.getByRole('row');
  const scores = (await rows.allInnerTexts()).slice(1).map((text) => Number(text.match(/-?[\d.]+(?=\D*$)/)?.[0]));
  assert(new Set(scores).size > 1 && !scores.some(Number.isNaN));
  assert.deepEqual(
    scores,
    [...scores].sort((one, other) => other - one),
  );
});
