import { ctr } from '@noble/ciphers/aes.js';
import { settings } from '@/core/settings';

const bytesOf = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));

// Both settings are ASCII, which readSettings has checked.
const key = bytesOf(settings.SECRET_KEY);
const firstCounterBlock = bytesOf(settings.SECRET_IV);

/** The record inside an encrypted reply; whatever cannot be decrypted comes back unchanged. */
export function decryptResponse(value: unknown): unknown {
  try {
    if (typeof value !== 'string') throw new Error('Not a text');
    const ciphertext = bytesOf(atob(value.replace(/=.*$/s, '')));
    const text = new TextDecoder('utf-8', { fatal: true }).decode(ctr(key, firstCounterBlock).decrypt(ciphertext));
    if (!text) throw new Error('Empty decrypted text');
    return JSON.parse(text);
  } catch (problem) {
    console.warn('Decryption failed:', (problem as Error).message);
    return value;
  }
}
