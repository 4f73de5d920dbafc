import { describeFailure } from '@/core/api/describeFailure';
import { sessionStore } from '@/core/session/sessionStore';
import { readStoredSession, signedInAccount } from '@/core/session/storedSession';
import { settings } from '@/core/settings';
import { push } from '@/device/push';
import { storage } from '@/device/storage';

const GENERAL_TOPIC = `${settings.ENV_TYPE}_push_notifi`;
const STORAGE_KEY = 'personalPushTopics';

const subscribed = new Set<string>();
let lastUpdate = Promise.resolve();

/** Subscribes the device; never fails for its caller. */
export async function subscribeToTopic(topic: string) {
  if (!push || subscribed.has(topic)) return;
  try {
    await push.subscribe(topic);
    subscribed.add(topic);
    console.log('Subscribed to topic: ', topic);
  } catch (problem) {
    console.warn('Error subscribing to topic:', describeFailure(problem));
  }
}

/**
 * Puts the device on the general topic and on that of the account signed in now, and takes it off every other account's.
 * To be called after the session has changed; never fails for its caller, who need not wait for the network.
 */
export function updateTopics() {
  lastUpdate = lastUpdate.then(update).catch((problem) => {
    console.warn('Error updating topics:', describeFailure(problem));
  });
  return lastUpdate;
}

async function update() {
  if (!push) return;
  const account = (await sessionStore.isAuthenticated()) ? signedInAccount(await readStoredSession()) : null;
  const personal = account?.userId ? [`${GENERAL_TOPIC}_${account.userId}`] : [];
  const stored: string[] = JSON.parse((await storage.getItem(STORAGE_KEY)) ?? '[]');
  const others = stored.filter((topic) => !personal.includes(topic));

  // Written first, and kept until every other topic is left: neither a restart nor a lost connection may forget one.
  await storage.setItem(STORAGE_KEY, JSON.stringify([...personal, ...others]));
  for (const topic of [GENERAL_TOPIC, ...personal]) await subscribeToTopic(topic);
  for (const topic of others) {
    await push.unsubscribe(topic);
    subscribed.delete(topic);
  }
  await storage.setItem(STORAGE_KEY, JSON.stringify(personal));
}
