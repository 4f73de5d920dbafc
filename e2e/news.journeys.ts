import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { createArticles } from '../backend/news/articles';
import { checkAccessibility } from './accessibility';
import { button } from './controls';
import { APP, journey } from './harness';
import { pressTab, tabTo } from './keyboard';
import { closePromotion, openEntry } from './landing';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Opens one of the lists from the news home. */
async function openList(page: Page, name: string) {
  await page.getByRole('tab', { name: 'News' }).click();
  await closePromotion(page);
  await button(page, name).click();
}

const links = (page: Page) => page.getByText(/^Click here to read more at/).filter({ visible: true });

/** The headlines of the cards on show, each named by its button above the link to the source. */
async function headlines(page: Page) {
  await links(page).first().waitFor();
  const cards = await links(page).locator('xpath=../preceding-sibling::button').all();
  return Promise.all(cards.map(async (card) => (await card.getAttribute('aria-label')) ?? ''));
}

/** A new session has no access token yet, so what is asked for first is refused until there is one. */
journey('a visitor reads the latest news, and is led to the sign-in for recommendations', async ({ page, openApp }) => {
  await openApp();
  await openEntry(page);
  // The platform's own pages lead to the tabs.
  await page.getByText('Company').click();
  await page.getByText('About US').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Community home' }).click();

  await page.getByRole('tab', { name: 'News' }).click();
  await button(page, 'Latest').click();
  const [first = ''] = await headlines(page);
  await button(page, first).click();
  await heading(page, first).waitFor();
  assert.equal(await button(page, 'Save').filter({ visible: true }).count(), 0);

  await button(page, 'Back').click();
  await heading(page, 'Latest News').waitFor();
  // The way back leads there from every article, not from the first alone.
  const [, second = ''] = await headlines(page);
  await button(page, second).click();
  await heading(page, second).waitFor();
  await button(page, 'Back').click();
  await heading(page, 'Latest News').waitFor();
  await button(page, 'Back').click();
  await button(page, 'For You').click();
  await button(page, 'Sign In').waitFor();
});

journey('a shared link opens its article, also for a visitor', async ({ page }) => {
  const [article] = createArticles(Date.now());
  assert(article);
  await page.goto(`${APP}/details/${article.slug}?from=mail`);
  await heading(page, article.header).waitFor();
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'News', selected: true }).waitFor();
});

journey('a mouse reaches every card of a row, and the Tab key every card of a list', async ({ page }) => {
  const [article] = createArticles(Date.now());
  await page.goto(`${APP}/details/${article?.slug}`);
  await button(page, 'Back').click();

  const [, , , fourth = ''] = await headlines(page);
  const place = async () => (await button(page, fourth).first().boundingBox())?.x ?? 0;
  for (let presses = 0; (await place()) > 100; presses++) {
    assert(presses < 5, 'The fourth card stays beyond the edge');
    await button(page, 'Scroll right').first().click();
    await page.waitForTimeout(500);
  }

  await button(page, 'Latest').click();
  const [first = ''] = await headlines(page);
  await tabTo(page, button(page, first));
  // Far beyond the cards that were drawn at first.
  for (let stops = 0; stops < 24; stops++) {
    await pressTab(page);
    assert.notEqual(await page.evaluate(() => document.activeElement?.role), 'tab', `Left after ${stops} stops`);
  }
});

journey('a list keeps its place while an article is read', async ({ page, openApp }) => {
  await openApp(accounts.reader);
  await openList(page, 'Latest');
  const [first = ''] = await headlines(page);
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 5000);
  await button(page, first).waitFor({ state: 'detached' });
  // Beyond the screen's edges some cards are drawn ahead, others at another time.
  const shown = await headlines(page);
  const read = shown[Math.floor(shown.length / 2)] ?? '';
  await button(page, read).click();
  await heading(page, read).waitFor();

  await button(page, 'Back').click();
  await button(page, read).waitFor();
});

journey('whoever reads by keyboard goes on where the article was opened', async ({ page, openApp }) => {
  const { keyboard } = page;
  const open = async (name: string) => {
    await tabTo(page, button(page, name).first());
    await keyboard.press('Enter');
  };
  const isBackOn = async (name: string) => {
    const element = await button(page, name).first().elementHandle();
    await page.waitForFunction((target) => target === document.activeElement, element);
  };

  await openApp(accounts.reader);
  await page.getByRole('tab', { name: 'News' }).click();
  await closePromotion(page);
  await open('Latest');
  const [, , third = ''] = await headlines(page);
  await open(third);
  await heading(page, third).waitFor();
  await open('Click here to read full article');
  await open('Back');
  await isBackOn('Click here to read full article');
  await open('Back');
  await isBackOn(third);
  await page.goBack();
  await isBackOn('Latest');
});

journey("the browser's buttons know no screen that the app's own have left", async ({ page, openApp }) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  await openApp(accounts.reader);
  await openList(page, 'Latest');
  const [first = ''] = await headlines(page);
  await button(page, first).click();
  await heading(page, first).waitFor();

  await page.goBack();
  await heading(page, 'Latest News').waitFor();
  await page.goForward();
  await heading(page, first).waitFor();

  // Leaves two screens at once.
  await tab('News').click();
  await button(page, 'Latest').waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Community', selected: true }).waitFor();
  await page.goForward();
  await button(page, 'Latest').waitFor();
  await page.goBack();
  await page.waitForFunction(() => document.title === 'Community · Zentrovia');
  await page.goBack();
  assert.equal(page.url(), 'about:blank');
});

journey('a reader saves an article, finds it among the saved items and removes it', async ({ page, openApp }) => {
  await openApp(accounts.reader);
  await openList(page, 'Latest');
  const [first = ''] = await headlines(page);
  await button(page, 'Save').first().click();
  await page.getByText('Saved Successfully!').waitFor();

  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Saved Items').click();
  await button(page, first).click();
  await heading(page, first).waitFor();
  await button(page, 'Back').click();
  await heading(page, 'Saved Items').waitFor();

  await checkAccessibility(page);
  await button(page, 'Remove from saved items').click();
  await page.getByText('There are no saved items').waitFor();
});

journey('a reader filters the trending news by category', async ({ page, openApp }) => {
  await openApp(accounts.reader);
  await openList(page, 'Trending');
  const before = await headlines(page);

  await button(page, 'Filter the news').click();
  await button(page, 'Trending').last().click();
  await page.getByRole('checkbox', { name: 'Science' }).click();
  await page.getByRole('checkbox', { name: 'Sports' }).click();
  await button(page, 'Apply').click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  assert.notDeepEqual(await headlines(page), before);
  const categories = await page
    .getByText(/^[A-Z]{3,}$/)
    .filter({ visible: true })
    .allInnerTexts();
  assert.deepEqual(
    categories.filter((category) => !['SCIENCE', 'SPORTS'].includes(category)),
    [],
  );

  await button(page, 'Filter the news').click();
  await button(page, 'Trending, 2 selected').waitFor();
});

journey('a reader searches for "R&D" and opens a result', async ({ page, backend, openApp }) => {
  await openApp(accounts.reader);
  await openList(page, 'Search in zentrovia');
  await page.getByRole('textbox').fill('R&D');
  await button(page, 'R&D').click();

  const results = page.getByRole('button').filter({ hasText: / ago$/ });
  await results.first().waitFor();
  await checkAccessibility(page);
  const [headline = ''] = (await results.first().innerText()).split('\n');
  await results.first().click();
  await heading(page, headline).waitFor();
  assert(backend.requests.some(({ path, status }) => path.endsWith('/article-view/') && status === 200));

  await page.goBack();
  await page.goBack();
  await button(page, 'Clear the text').click();
  await button(page, 'Remove R&D').waitFor();
});

journey(
  'a reader swipes through the articles and back, by mouse and by keyboard',
  async ({ page, backend, openApp }) => {
    const swipe = async (x: number, y: number) => {
      await page.mouse.move(195, 120);
      await page.mouse.down();
      await page.mouse.move(195 + x, 120 + y, { steps: 5 });
      await page.mouse.up();
    };
    await openApp(accounts.reader);
    await openList(page, 'Latest');
    const [first = '', second = '', third = ''] = await headlines(page);
    // Too low for the whole summary.
    await page.setViewportSize({ width: 390, height: 500 });
    await button(page, first).click();
    await heading(page, first).waitFor();

    await swipe(150, 0);
    await heading(page, second).waitFor();
    await page.keyboard.press('ArrowLeft');
    await heading(page, third).waitFor();
    await swipe(0, 150);
    await heading(page, second).waitFor();
    await page.keyboard.press('ArrowDown');
    await heading(page, first).waitFor();
    // The press that opened the article, a like and a dislike; going back says nothing.
    assert.equal(backend.requests.filter(({ path }) => path.endsWith('/article-view/')).length, 3);

    // A summary that scrolls does not take the card along.
    const place = await heading(page, first).boundingBox();
    await page.mouse.move(195, 330);
    await page.mouse.down();
    await page.mouse.move(195, 280, { steps: 5 });
    assert.deepEqual(await heading(page, first).boundingBox(), place);
  },
);

journey(
  'a reader listens to the articles in their order, without one that cannot be loaded',
  async ({ page, backend, openApp }) => {
    backend.misbehave('/recommend/recommended/app-latest-news-audio/', { status: 503 }, 1);
    // The fourth article's.
    backend.misbehave('/audio/clip-5.wav', { status: 404 });
    await openApp(accounts.reader);
    await openList(page, 'Latest');
    await button(page, 'Load the selected top 10 news again').click();
    await button(page, 'Listen to the selected top 10 news').click();

    for (const place of ['01/10', '02/10', '03/10']) {
      await page.getByText(place).waitFor();
      const clip = page.getByRole('progressbar', { name: 'Played' });
      await page.waitForFunction((bar) => Number(bar?.getAttribute('aria-valuenow')) > 0, await clip.elementHandle());
      await button(page, 'Next article').click();
    }
    await page.getByText('An article that did not load was left out.').waitFor();
    await button(page, 'Pause').waitFor();
    await checkAccessibility(page);
    await button(page, 'Back, article 05/10').click();
    await heading(page, 'Latest News').waitFor();
  },
  { expected: [/status of (404|503)/, /^Request failed.* 503/] },
);
