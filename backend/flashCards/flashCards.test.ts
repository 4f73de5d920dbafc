import { openBackend } from '../community/openBackend';

test('visitors find flash cards by title and day, with their pictures', async () => {
  const { ask, app } = openBackend();
  const list = async (title = '', fromDate = 0, toDate = 0) =>
    (await ask('visitor', `/backend/flash-cards/enable-list?title=${title}&toDate=${toDate}&fromDate=${fromDate}`)).body
      .content;
  const today = [new Date().setHours(0, 0, 0, 0), new Date().setHours(23, 59, 59, 999)];
  expect((await list()).length).toBeGreaterThan(10);
  expect(await list('', ...today)).toHaveLength(1);
  const [card, ...others] = await list('PAPER%20boats');
  expect(others).toEqual([]);
  expect(card.videoAttachment.attachmentType).toBe('VIDEO');
  const page = await app.request(card.attachmentList[0].attachmentUrl);
  expect(page.headers.get('content-type')).toBe('image/jpeg');
});
