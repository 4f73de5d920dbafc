import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

export const isFocused = (target: Locator) => target.evaluate((element) => element === document.activeElement);

/** A list draws what comes next once it has moved, as it does between two presses or turns of the wheel by a person. */
export const drawn = (page: Page) =>
  page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));

export async function pressTab(page: Page) {
  await page.keyboard.press('Tab');
  await drawn(page);
}

export async function tabTo(page: Page, target: Locator) {
  await target.waitFor();
  for (let presses = 0; !(await isFocused(target)); presses++) {
    assert(presses < 50, `The Tab key does not reach ${target}`);
    await pressTab(page);
  }
}
