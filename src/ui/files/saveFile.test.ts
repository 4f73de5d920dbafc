import { Apis } from '@/core/api/endpoints';
import { settings } from '@/core/settings';
import { downloadFile } from '@/device/downloadFile';
import { connectBackend } from '@/testing/connectBackend';
import { saveFile } from './saveFile';

jest.mock('@/device/downloadFile');

test('a file for signed-in users comes after the access token has expired, too', async () => {
  const backend = await connectBackend('institute');
  jest.mocked(downloadFile).mockImplementation(async (address, _, headers) => {
    const { ok, status } = await fetch(address, { headers });
    if (!ok) throw new Error(String(status));
    return 'opened';
  });
  backend.expireAccessTokens();

  const assessment = { assignmentId: 'assessment-mixtures', userId: 'user-riverbend', answerRequired: false };
  expect(await saveFile(Apis.DownloadAssessment(assessment), 'paper.pdf', { asUser: true })).toBe('opened');
});

test.each(['https://files.example/paper.pdf', `${settings.API_AUTH_URL}.example/paper.pdf`])(
  'no access token goes to %s',
  async (address) => {
    await connectBackend('institute');
    jest.mocked(downloadFile).mockResolvedValue('opened');
    await saveFile(address, 'paper.pdf', { asUser: true });
    expect(downloadFile).toHaveBeenLastCalledWith(address, 'paper.pdf', undefined);
  },
);
