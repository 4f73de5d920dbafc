import type { Page } from 'playwright-core';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** Opens an entry of the Account tab; `group` is the one that holds it. */
export async function openFromAccount(page: Page, entry: string, group?: string) {
  await tab(page, 'Account').click();
  if (group) await button(page, group).click();
  await button(page, entry).click();
}

/** A teacher signs in as a reader, and then acts for the school. */
export async function actAsTeacher(page: Page) {
  await tab(page, 'Account').click();
  await button(page, 'Switch profile').click();
  await button(page, 'Riverbend School').click();
  await page.getByRole('tab', { name: 'Community', selected: true }).waitFor();
}

/** Students are first reminded of an assessment. */
export const dismissReminder = (page: Page) => button(page, 'Remind me Later').click();

/** Ticks some of the choices that a field offers. */
export async function choose(page: Page, field: string, ...choices: string[]) {
  await button(page, field).click();
  for (const choice of choices) await page.getByRole('checkbox', { name: choice, exact: true }).click();
  await button(page, 'Done').click();
}

/** Writes a question with two options into the form that is open. */
export async function addQuestion(page: Page, question: string, right: string, wrong: string) {
  await button(page, '+  Question').click();
  await page.getByPlaceholder('Enter question here').fill(question);
  await button(page, '+ Option').click();
  await page.getByPlaceholder('Enter option 1').fill(right);
  await page.getByPlaceholder('Enter option 2').fill(wrong);
  await page.getByRole('radio').first().click();
  await button(page, 'Save').click();
}
