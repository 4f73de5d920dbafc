import { ctr } from '@noble/ciphers/aes.js';
import { settings } from '@/core/settings';
import { describeFailure } from './describeFailure';
import { withTextIds } from './textIds';

// A plain loop: Uint8Array.from is some twenty times slower, which a list of 500 articles makes felt.
function bytesOf(text: string) {
  const bytes = new Uint8Array(text.length);
  for (let index = 0; index < text.length; index++) bytes[index] = text.charCodeAt(index);
  return bytes;
}

// Both settings are ASCII, which readSettings has checked.
const key = bytesOf(settings.SECRET_KEY);
const firstCounterBlock = bytesOf(settings.SECRET_IV);

/** A reply's body as the services read it: a text is an encrypted record where the backend encrypts. */
export function readReply(body: unknown): unknown {
  return withTextIds(settings.DECRYPTION_REQUIRED && typeof body === 'string' ? decryptResponse(body) : body);
}

/** The record inside an encrypted reply; whatever cannot be decrypted comes back unchanged. */
export function decryptResponse(value: unknown): unknown {
  try {
    if (typeof value !== 'string') throw new Error('Not a text');
    const ciphertext = bytesOf(atob(value.replace(/=.*$/s, '')));
    const text = new TextDecoder('utf-8', { fatal: true }).decode(ctr(key, firstCounterBlock).decrypt(ciphertext));
    if (!text) throw new Error('Empty decrypted text');
    return JSON.parse(text);
  } catch (problem) {
    console.warn('Decryption failed:', describeFailure(problem).message);
    return value;
  }
}
