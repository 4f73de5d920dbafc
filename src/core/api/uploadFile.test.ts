import { client } from './client';
import { uploadFile } from './uploadFile';

test('a phone sends the file from where it lies, and leaves the header to the form', async () => {
  const append = jest.spyOn(FormData.prototype, 'append').mockImplementation(() => {});
  const request = jest.spyOn(client, 'request').mockResolvedValue({ data: { body: { id: '1', attachmentUrl: '/1' } } });
  const picture = { uri: 'file:///cache/me.jpg', name: 'me.jpg', type: 'image/jpeg' };
  await uploadFile({ ...picture, size: 9 }, { attachmentType: 'IMAGE', userId: '7' });

  expect(append.mock.calls).toEqual([
    ['file', picture],
    ['attachmentType', 'IMAGE'],
    ['userId', '7'],
  ]);
  expect(request.mock.calls[0]?.[0].headers).toBeUndefined();
});
