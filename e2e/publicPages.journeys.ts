import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { journey } from './harness';
import { closePromotion, loginTab } from './landing';

journey('a visitor asks to be called back, with mistakes first', async ({ page, backend, openApp }) => {
  const field = (name: string) => page.getByRole('textbox', { name });
  const submit = page.getByRole('button', { name: 'Submit' });

  await openApp();
  await closePromotion(page);
  await page.getByRole('button', { name: 'Schedule a Demo' }).click();
  await field('First Name').fill('Asha');
  await field('Last Name').fill('Rao');
  await field('Email ID').fill('asha@rao');
  await field('Phone Number').fill('12345');
  await submit.click();
  for (const problem of ['valid email', 'valid phone number', 'enter your message']) {
    await page.getByRole('alert').filter({ hasText: problem }).waitFor();
  }
  await checkAccessibility(page);
  assert.equal(backend.forms.length, 0);

  await field('Email ID').fill('asha@rao.test');
  await field('Phone Number').fill('9876500001');
  await field('Message').fill('Please show us the app.');
  await submit.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await loginTab(page).waitFor();
  assert.deepEqual(
    backend.forms.map(({ path, fields }) => [path, fields.email, fields.mobile, fields.message]),
    [['/request/callback/create', 'asha@rao.test', '9876500001', 'Please show us the app.']],
  );
});
