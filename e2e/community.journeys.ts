import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { button } from './controls';
import { APP, journey } from './harness';
import { drawn } from './keyboard';

const { candidate, faculty, individual } = accounts;

/** A post of the feed, told by its text. */
const postWith = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });

/** Students are first reminded of an assessment. */
async function openFeed(page: Page, isStudent = false) {
  if (isStudent) await button(page, 'Remind me Later').click();
  await button(page, 'All').click();
  await button(page, 'Comment').first().waitFor();
}

async function choose(page: Page, name: string, files: string[]) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).click();
  await (await chooser).setFiles(files);
}

async function write(page: Page, text: string) {
  await button(page, 'Post something new!').click();
  await page.getByPlaceholder('Write something here...').fill(text);
}

journey('a student posts two photos, and others see them, react and reply', async ({ page, backend, openApp }) => {
  const text = 'Our class garden has its first tomatoes.';
  await openApp(candidate);
  await openFeed(page, true);
  await write(page, text);
  // The browser's back button asks before the text is lost.
  await page.goBack();
  await button(page, 'No').click();
  await choose(page, 'Images', ['backend/images/school.png', 'backend/images/reading-week.png']);
  await button(page, 'Remove reading-week.png').waitFor();
  await checkAccessibility(page);
  await button(page, 'Post').click();
  await page.getByText('is pending review').waitFor();
  await button(page, 'OK').click();
  backend.approvePosts();

  await openApp(faculty);
  await openFeed(page);
  const post = postWith(page, text);
  await post.getByRole('button', { name: 'Like', exact: true }).click();
  await button(page, 'Celebrate').click();
  await post.getByRole('button', { name: '1 Like' }).waitFor();
  await post.getByRole('button', { name: 'Comment', exact: true }).click();
  await page.getByPlaceholder('Add a comment...').fill('How many are there?');
  await button(page, 'Send').click();
  await page.getByText('How many are there?').waitFor();
  await button(page, 'Close').click();

  await openApp(candidate);
  await openFeed(page, true);
  await postWith(page, text).getByRole('button', { name: '1 Comment' }).click();
  await button(page, 'Reply').click();
  await page.getByPlaceholder('Write a reply...').fill('Eleven!');
  await button(page, 'Send').first().click();
  await page.getByText('Eleven!').waitFor();
});

journey(
  'a comment that could not be sent stays in its field',
  async ({ page, backend, openApp }) => {
    await openApp(individual);
    await openFeed(page);
    await button(page, 'Comment').first().click();
    const field = page.getByPlaceholder('Add a comment...');
    await field.fill('Well done, all of you!');
    backend.misbehave('/backend/comment/create', { status: 500 }, 1);
    await button(page, 'Send').click();
    await page.getByText('Something went wrong').waitFor();
    assert.equal(await field.inputValue(), 'Well done, all of you!');

    await button(page, 'Send').click();
    await page.getByText('Well done, all of you!').waitFor();
    assert.equal(await field.inputValue(), '');
  },
  { expected: [/status of 500/, /Request failed/] },
);

journey(
  'a reader narrows the feed to a class and reads to its end, each post once',
  async ({ page, backend, openApp }) => {
    await openApp(individual);
    await openFeed(page);
    await button(page, 'Filter the posts').click();
    await button(page, 'Class').click();
    await page.getByText('Class 8', { exact: true }).click();
    await checkAccessibility(page);
    await button(page, 'Confirm').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    const seen = new Set<string>();
    const pages = () => backend.requestsTo('/post/getNewsFeed').filter(({ query }) => query.customFilter === 'EIGHT');
    await page.mouse.move(200, 500);
    for (let still = 0; still < 10; still += 1) {
      const before = seen.size;
      const shown = await page.getByRole('article').allInnerTexts();
      assert.equal(new Set(shown).size, shown.length, 'A post is there twice');
      for (const text of shown) seen.add(text);
      if (seen.size > before) still = 0;
      await page.mouse.wheel(0, 500);
      await page.waitForTimeout(100);
      await drawn(page);
    }
    const numbers = pages().map(({ query }) => Number(query.page));
    assert.deepEqual(numbers, [...numbers.keys()]);
    assert(numbers.length > 2);
    assert.equal(Math.ceil(seen.size / 10), numbers.length);
  },
);

journey('a teacher changes an own post, and deletes it', async ({ page, backend, openApp }) => {
  await openApp(faculty);
  await openFeed(page);
  await button(page, 'Post something new!').click();
  await button(page, 'Post').click();
  await page.getByPlaceholder('Write something here...').fill('The trip is on Friday.');
  await button(page, 'Post').click();
  await page.getByText('is pending review').waitFor();
  backend.approvePosts();
  await button(page, 'OK').click();

  await postWith(page, 'on Friday').getByRole('button', { name: 'Post menu' }).click();
  await button(page, 'Edit').click();
  await page.getByPlaceholder('Write something here...').fill('The trip is on Monday.');
  await button(page, 'Update').click();
  await page.getByText('Your post has been updated successfully!').waitFor();
  await button(page, 'OK').click();

  await postWith(page, 'on Monday').getByRole('button', { name: 'Post menu' }).click();
  await button(page, 'Delete').click();
  await button(page, 'Confirm').click();
  await postWith(page, 'on Monday').waitFor({ state: 'detached' });
});

journey(
  'a student reports a post, which counts once',
  async ({ page, openApp }) => {
    await openApp(candidate);
    await openFeed(page, true);
    const report = async () => {
      await page.getByRole('article').first().getByRole('button', { name: 'Post menu' }).click();
      await button(page, 'Report').click();
      await page.getByRole('radio', { name: 'Others' }).click();
      await page.getByPlaceholder('Write the details...').fill('This is not our school.');
      await button(page, 'Submit').click();
    };
    await report();
    await page.getByText('Your request has been taken').waitFor();
    await button(page, 'OK').click();
    await report();
    await page.getByText(/already/).waitFor();
    await button(page, 'OK').click();
  },
  { expected: [/status of 409/, /Request failed/] },
);

journey('the feed keeps its place while a post is read', async ({ page, openApp }) => {
  await openApp(individual);
  await openFeed(page);
  const post = page.getByRole('button', { name: /^Open the post of/ }).nth(1);
  const height = async () => (await post.boundingBox())?.y ?? 0;
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 300);
  await page.waitForTimeout(500);
  const place = await height();
  await post.click();
  await page.getByPlaceholder('Add a comment...').waitFor();

  await button(page, 'Back').click();
  await post.waitFor();
  assert.equal(await height(), place);
});

journey('a visitor reads a post by its link, and is asked to sign in to react', async ({ page }) => {
  await page.goto(`${APP}/community/details/speak-for-one-minute-about-a-2`);
  await page.getByText(/^Speak for one minute/).waitFor();
  await button(page, 'Like').click();
  await page.getByText('Sign In As').waitFor();
});
