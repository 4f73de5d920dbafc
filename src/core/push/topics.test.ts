import { sessionStore } from '@/core/session/sessionStore';
import { push } from '@/device/push';
import { storage } from '@/device/storage';
import { updateTopics } from './topics';

jest.mock('@/device/push', () => ({ push: { subscribe: jest.fn(), unsubscribe: jest.fn() } }));

const topics = new Set<string>();
const device = jest.mocked(push);
device?.subscribe.mockImplementation(async (topic) => void topics.add(topic));
device?.unsubscribe.mockImplementation(async (topic) => void topics.delete(topic));

beforeEach(async () => {
  await sessionStore.clearData();
  await updateTopics();
});

test('the personal topic follows the account that signed in; the general one stays', async () => {
  expect([...topics]).toEqual(['prod_push_notifi']);

  await sessionStore.setSessionData({ userId: '42' }, 'refresh');
  await updateTopics();
  expect([...topics]).toEqual(['prod_push_notifi', 'prod_push_notifi_42']);

  await sessionStore.setPreviousUserData({ userId: '42' });
  await sessionStore.updateUserData({ userId: '7', type: 'CANDIDATE' });
  await updateTopics();
  expect([...topics]).toEqual(['prod_push_notifi', 'prod_push_notifi_42']);

  await sessionStore.removePreviousUserData();
  await sessionStore.setSessionData({ userId: '43' }, 'refresh');
  await updateTopics();
  expect([...topics]).toEqual(['prod_push_notifi', 'prod_push_notifi_43']);

  await sessionStore.clearData();
  await updateTopics();
  expect([...topics]).toEqual(['prod_push_notifi']);
});

test('a topic that could not be left is left later, also after a restart', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  topics.add('prod_push_notifi_42');
  await storage.setItem('personalPushTopics', '["prod_push_notifi_42"]');
  device?.unsubscribe.mockRejectedValueOnce(new Error('Offline'));
  await updateTopics();
  expect(topics).toContain('prod_push_notifi_42');
  await updateTopics();
  expect(topics).not.toContain('prod_push_notifi_42');
});
