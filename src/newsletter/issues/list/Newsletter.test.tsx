/*
 * Runs the list of newsletters against the test backend. One test drives the filter through a
 * failure and an empty reply, the other follows a download and the opening of the articles.
 */
import { screen } from '@testing-library/react-native';
import { downloadFile } from '@/device/downloadFile';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { Newsletter } from './Newsletter';

// With the module mocked, no file is fetched, and the calls themselves can be checked.
jest.mock('@/device/downloadFile');

const LIST = '/daily-news/list';

test('the filter stays when a list fails or is empty, with the classes that were on offer', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('Newsletter', Newsletter, { account: 'candidate' });
  await press('Class: All classes');
  await press('5');
  // The choice reads "5", but the request carries the value behind it.
  expect(backend.requestsTo(LIST).at(-1)?.query).toMatchObject({ studentClass: 'FIVE' });

  backend.misbehave(LIST, { status: 503 }, 1);
  await press('Period: Last 7 Days');
  await press('All');
  screen.getByText('The newsletters could not be loaded.');
  backend.misbehave(LIST, { reply: { statusCode: 200, body: { content: [] } } }, 1);
  await press('Try again');
  screen.getByText('There are no records to display');
  // "All" is sent as zero for both bounds, and the retry repeats the same wishes.
  expect(backend.requestsTo(LIST).at(-1)?.query).toMatchObject({ fromDate: '0', toDate: '0' });

  // The last list was empty and only class 5 was asked for, so "8" can be on offer only if the
  // earlier classes were remembered.
  await press('Class: 5');
  await press('8');
  screen.getAllByText('QNA Status');
});

test('a newsletter is downloaded once the reader has agreed, and opens under its school', async () => {
  jest.mocked(downloadFile).mockResolvedValue('opened');
  const { route } = await renderScreen('Newsletter', Newsletter, { account: 'candidate' });
  const name = (start: string) =>
    screen.getAllByRole('button', { name: new RegExp(`^${start} `) })[0]?.props.accessibilityLabel;
  await press(name('Download'));
  // Asking alone must not start the download; "Yes" does.
  expect(downloadFile).not.toHaveBeenCalled();
  await press('Yes');
  expect(downloadFile).toHaveBeenCalledWith(
    expect.stringMatching(/\/daily-news\/download\?slug=newsletter-/),
    expect.stringMatching(/^News articles - \d{8}_\d{6}\.pdf$/),
  );
  // The download goes by the bare slug, while the articles open under one that starts with the
  // school's prefix.
  await press(name('News of'));
  expect(route()).toMatchObject({
    name: 'NewsLetterDetails',
    params: { slug: expect.stringMatching(/^riverbend.*-newsletter-/) },
  });
});
