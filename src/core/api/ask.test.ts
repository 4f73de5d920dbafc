import { connectBackend } from '@/testing/connectBackend';
import type { Misbehaviour } from '../../../backend';
import { askForAny, askToDelete } from './ask';
import { readTexts } from './contents';
import { Apis } from './endpoints';

const CLASSES = '/institute/config-class';
const loadClasses = askForAny(() => ({ url: Apis.GetConfigClasses('school-riverbend') }), readTexts);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

test.each<Misbehaviour>([
  { status: 404 },
  { reply: { statusCode: 404, status: '404 NOT_FOUND', message: 'No classes yet', body: 'None' } },
  { reply: { status: '404 NOT_FOUND' } },
])('%j says that a new school has none yet', async (none) => {
  const { misbehave } = await connectBackend('institute');
  misbehave(CLASSES, none);
  expect(await loadClasses()).toEqual([]);
});

test.each<Misbehaviour>([{ status: 503 }, { reply: { statusCode: 500, body: [] } }, { garbage: true }])(
  '%j says nothing of the sort',
  async (failure) => {
    const { misbehave } = await connectBackend('institute');
    misbehave(CLASSES, failure);
    await expect(loadClasses()).rejects.toThrow();
  },
);

test('what is gone already counts as deleted; any other refusal does not', async () => {
  const { misbehave } = await connectBackend('institute');
  const remove = askToDelete((id: string) => ({
    method: 'POST',
    url: Apis.ChapterDelete,
    success: 202,
    body: { id },
    credentials: true,
  }));
  await expect(remove('removed-before')).resolves.toBeNull();
  misbehave('/chapter/delete', { reply: { statusCode: 403, message: 'Not yours' } });
  await expect(remove('removed-before')).rejects.toThrow('Not yours');
});
