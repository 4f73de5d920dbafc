import { downloadFile } from '@/device/downloadFile';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { SchoolMagazine } from './SchoolMagazine';

jest.mock('@/device/downloadFile');

test('a student downloads the magazine that was asked about, and none after "No"', async () => {
  jest.mocked(downloadFile).mockResolvedValue('opened');
  await renderScreen('SchoolMagazineSummary', SchoolMagazine, {
    account: 'candidate',
    prepare: ({ misbehave }) =>
      misbehave('/recommend/magazine/get-school-magazine', {
        reply: {
          status: 200,
          data: [
            { createTime: Date.UTC(2026, 2, 10, 12), s3url: 'https://files.example/first.pdf' },
            {},
            { createTime: Date.UTC(2026, 1, 10, 12), s3url: 'https://files.example/second.pdf#page=2' },
          ],
        },
      }),
  });
  await press('Download, 10 Mar 2026');
  await press('No');
  await press('Download, 10 Feb 2026');
  await press('Yes');
  expect(jest.mocked(downloadFile).mock.calls).toEqual([
    ['https://files.example/second.pdf#page=2', expect.stringMatching(/^School_Magazine_\d{8}_\d{6}\.pdf$/)],
  ]);
});
