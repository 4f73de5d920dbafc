import { createCipheriv } from 'node:crypto';
import { settings } from '@/core/settings';
import { decryptResponse, readReply } from './decryptResponse';

function encrypted(content: string | Buffer) {
  const cipher = createCipheriv('aes-128-ctr', settings.SECRET_KEY, settings.SECRET_IV);
  return Buffer.concat([cipher.update(content), cipher.final()]).toString('base64');
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));

test.each([
  ['a record with more than ASCII', { statusCode: 200, body: 'हिंदी 🎓' }],
  ['seventeen bytes, one more than a block', { body: '123456' }],
  ['null', null],
])('reads %s', (_, record) => {
  expect(decryptResponse(encrypted(JSON.stringify(record)))).toEqual(record);
});

test.each([
  ['a record that was never encrypted', { statusCode: 200 }],
  ['an error page', '<html>Bad gateway</html>'],
  ['an empty text', ''],
  ['broken UTF-8', encrypted(Buffer.from([0x22, 0xc3, 0x28, 0x22]))],
  ['a text that is not JSON', encrypted('secret')],
])('hands back %s unchanged and logs nothing of it', (_, value) => {
  expect(decryptResponse(value)).toBe(value);
  expect(console.warn).toHaveBeenCalledWith('Decryption failed:', expect.not.stringContaining('secret'));
});

test('ids that a backend sends as numbers are texts; those of options, and other numbers, stay', () => {
  const options = [{ id: 1, question: 'Otters' }];
  const reply = {
    statusCode: 200,
    body: [{ _id: 7, userId: 8, adminId: 0, paid: 5, articleIds: [9, 'a'], attachmentIds: [{ id: 10 }], options }],
  };
  expect(readReply(reply)).toEqual({
    statusCode: 200,
    body: [
      { _id: '7', userId: '8', adminId: 0, paid: 5, articleIds: ['9', 'a'], attachmentIds: [{ id: '10' }], options },
    ],
  });
});
