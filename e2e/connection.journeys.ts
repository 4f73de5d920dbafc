import { journey } from './harness';
import { closePromotion } from './landing';

journey('a lost connection covers the app until it is back', async ({ page, openApp }) => {
  const notice = page.getByText('No Network Connection. Try using other network or try after sometime');
  await openApp();
  await closePromotion(page);

  await page.context().setOffline(true);
  await notice.waitFor();

  await page.context().setOffline(false);
  await notice.waitFor({ state: 'hidden' });
});
