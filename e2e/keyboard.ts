import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

export const isFocused = (target: Locator) => target.evaluate((element) => element === document.activeElement);

export async function tabTo(page: Page, target: Locator) {
  await target.waitFor();
  for (let presses = 0; !(await isFocused(target)); presses++) {
    assert(presses < 50, `The Tab key does not reach ${target}`);
    await page.keyboard.press('Tab');
  }
}
