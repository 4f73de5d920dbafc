import { storage } from '@/device/storage';
import type { Attempt } from './rules';

type Owner = Pick<Attempt, 'userId' | 'assignmentId'>;

const prefixOf = (userId: string) => `assessmentAttempt/${userId}/`;

/** Where an attempt is kept on the device. */
export const keyOf = ({ userId, assignmentId }: Owner) => prefixOf(userId) + assignmentId;

async function read(key: string): Promise<Attempt[]> {
  const text = await storage.getItem(key);
  try {
    return text === null ? [] : [JSON.parse(text)];
  } catch {
    return [];
  }
}

// A device without room for an attempt must not end it, so none of these fails.

const warn = () => console.warn('Attempts cannot be kept on this device');

export const keptAttempts = {
  keep: (attempt: Attempt) => storage.setItem(keyOf(attempt), JSON.stringify(attempt)).catch(warn),
  forget: (attempt: Attempt) => storage.removeItem(keyOf(attempt)).catch(warn),
  find: (owner: Owner) =>
    read(keyOf(owner)).then(
      ([attempt]) => attempt,
      () => undefined,
    ),
  /** All that have been neither handed in nor given up, as after the app was closed in the middle of one. */
  async all(userId: string) {
    try {
      const keys = await storage.getAllKeys();
      return (await Promise.all(keys.filter((key) => key.startsWith(prefixOf(userId))).map(read))).flat();
    } catch {
      return [];
    }
  },
};
