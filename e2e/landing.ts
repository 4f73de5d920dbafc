import type { Page } from 'playwright-core';

/** The tab at the landing page's edge that leads to sign-in; no other screen has it. */
export const loginTab = (page: Page) => page.getByRole('button', { name: 'LOGIN', exact: true });

/** Each visit of the landing page starts with a promotion over it. */
export const closePromotion = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

/** Goes on from the landing page to where visitors sign in and sign up. */
export async function openEntry(page: Page) {
  await closePromotion(page);
  await loginTab(page).click();
}
