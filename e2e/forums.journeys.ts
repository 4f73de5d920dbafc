import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { button } from './controls';
import { APP, journey } from './harness';
import { drawn } from './keyboard';
import { openEntry } from './landing';

const { individual, institute } = accounts;

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
const cards = (page: Page) => page.getByRole('article');

journey('a visitor reads a forum from the library, and signs in to react', async ({ page, openApp }) => {
  await openApp();
  await openEntry(page);
  await button(page, 'Resources').click();
  await button(page, 'Community Library').click();
  await button(page, 'Health And Wellbeing').click();
  await tab(page, /^Forum/).click();
  await checkAccessibility(page);
  const title = 'How do you calm down before a test?';
  await button(page, title).click();
  await page.getByRole('heading', { name: title }).waitFor();
  await button(page, 'Like').click();
  await button(page, 'Student').waitFor();

  await button(page, 'Back').click();
  await page.getByRole('heading', { name: title }).waitFor();
});

journey('a parent takes part in a forum of students, as the own child', async ({ page, openApp }) => {
  await openApp(individual);
  await button(page, 'Health And Wellbeing').click();
  await tab(page, 'Forums').click();
  await button(page, 'How do you calm down before a test?').click();
  await button(page, 'Like').first().click();
  await button(page, 'OK').click();

  await button(page, /^Acting as/).click();
  await button(page, /Mira/).click();
  // Mira has liked it before.
  await button(page, 'Take the reaction back').click();
  // Until then, the first "Like" is a comment's.
  await button(page, 'Take the reaction back').waitFor({ state: 'detached' });
  await button(page, 'Like').first().click();
  await button(page, 'Support').click();
  await button(page, 'Take the reaction back').waitFor();
  await page.getByPlaceholder('Add a comment...').fill('I count the windows of the hall.');
  await button(page, 'Send').click();
  await page.getByText('I count the windows of the hall.').waitFor();
  await checkAccessibility(page);
});

journey('tabs that are changed quickly end on what the last one holds', async ({ page, backend, openApp }) => {
  await openApp(individual);
  await button(page, 'Art And Craft').click();
  await cards(page).first().waitFor();
  backend.misbehave('/post/getNewsFeed', { delay: 2000 }, 1);
  await tab(page, 'Videos').click();
  await tab(page, 'Articles').click();
  const article = page.getByText('The city museum lends its pictures to schools now');
  await article.waitFor();
  await page.waitForTimeout(2200);
  assert(await article.isVisible());
  // The videos did come after the articles.
  assert.equal(backend.requestsTo('/post/getNewsFeed').at(-1)?.query.newsFeedType, 'VIDEOS');
});

journey('a school deletes forums while it reads on, and misses none', async ({ page, openApp }) => {
  await openApp(institute);
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Murmo').click();
  await button(page, 'Forum').click();
  await cards(page).first().waitFor();
  await checkAccessibility(page);

  const titles = () =>
    cards(page).evaluateAll((all) =>
      all.map((card) => card.querySelector('[role=button]')?.getAttribute('aria-label')),
    );
  const seen = new Set(await titles());
  const removeFirst = async () => {
    const [title] = await titles();
    await button(page, 'Delete').first().click();
    await button(page, 'Yes').click();
    await button(page, title ?? '').waitFor({ state: 'detached' });
  };
  await removeFirst();
  await page.mouse.move(200, 500);
  for (let step = 0; step < 40; step += 1) {
    if (step === 8) await removeFirst();
    for (const title of await titles()) seen.add(title);
    await page.mouse.wheel(0, 250);
    await page.waitForTimeout(60);
    await drawn(page);
  }
  assert.equal(seen.size, 13);
});

journey('a link opens its forum above the app, where the browser goes back to', async ({ page, backend, openApp }) => {
  await openApp(individual);
  await button(page, 'Health And Wellbeing').click();
  await tab(page, 'Forums').click();
  await cards(page).getByRole('button').first().click();
  await button(page, 'Generate Summary').waitFor();
  const slug = backend.requestsTo('/forum/getBySlug')[0]?.query.slug;

  await page.goto(`${APP}/forum/details/${slug}`);
  await button(page, 'Generate Summary').click();
  await button(page, 'Close').waitFor();
  await page.goBack();
  await button(page, 'Close').waitFor({ state: 'detached' });
  await page.goBack();
  await button(page, 'Health And Wellbeing').waitFor();
});
