import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { createArticles } from '../backend/news/articles';
import { questionAbout } from '../backend/news/questions';
import { checkAccessibility } from './accessibility';
import { button } from './controls';
import { journey } from './harness';
import { closePromotion } from './landing';

const options = (page: Page) => page.getByRole('radio').filter({ visible: true });
const questions = createArticles(Date.now()).map(questionAbout);

/** Picks the right option of the question on show, or a wrong one. */
async function answer(page: Page, isRight: boolean) {
  const text = await page.getByRole('heading', { level: 2 }).filter({ visible: true }).textContent();
  const question = questions.find((each) => each.question === text);
  assert(question, `Nobody wrote the question "${text}"`);
  const option = question.options.find((each) => (each === question.answer) === isRight) ?? '';
  await options(page)
    .and(page.getByRole('radio', { name: option, exact: true }))
    .click();
}

journey(
  'a student plays the quiz from the news to the review, though it is not sent at once',
  async ({ page, backend, openApp }) => {
    await openApp(accounts.candidate);
    await button(page, 'Remind me Later').click();
    await page.getByRole('tab', { name: 'News' }).click();
    await closePromotion(page);
    await button(page, /view quiz/i).click();
    await button(page, 'Next article').click();
    await button(page, 'Next article').click();
    await button(page, 'Take a Quiz').click();
    await page.getByText('Select Top 3').click();
    await button(page, 'Attempt Quiz').click();

    await answer(page, true);
    await checkAccessibility(page);
    await button(page, 'Next').click();
    await answer(page, false);
    await button(page, 'Skip').click();
    backend.misbehave('/recommend/users/quiz-submission', { status: 503 }, 1);
    await button(page, 'Submit').click();
    await button(page, 'Yes').click();
    await button(page, 'Try again').click();

    await page.getByText('33%').waitFor();
    for (const text of ['Coins Earned', 'Skipped']) await page.getByText(text).waitFor();
    await button(page, 'Review').click();
    await page.getByRole('img', { name: 'Your answer, wrong:' }).waitFor();
    await page.getByText('Answer:').first().waitFor();
    await checkAccessibility(page);
    await button(page, 'Home').click();
    await page.getByRole('tab', { name: 'News' }).waitFor();
  },
  // The first request has no access token yet; the failed submission is followed by a look for its review.
  { expected: [/status of (409|503)/, /Request failed: .*(quiz-submission|users\/review)/] },
);
