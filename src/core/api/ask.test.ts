import { connectBackend } from '@/testing/connectBackend';
import type { Misbehaviour } from '../../../backend';
import { askForAny } from './ask';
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
