import type { Context } from 'hono';
import { refuse } from './replies';

export type Fields = Partial<Record<string, string>>;

/** A request's whole JSON record, with the lists and records in it. */
export async function readRecord(context: Context): Promise<Record<string, unknown>> {
  if (!context.req.header('content-type')?.startsWith('application/json')) refuse(415, 'JSON is expected');
  const sent: unknown = await context.req.json().catch(() => refuse(400, 'The request is not JSON'));
  const isRecord = typeof sent === 'object' && sent !== null && !Array.isArray(sent);
  return isRecord ? { ...sent } : refuse(400, 'A record is expected');
}

/** Its texts and numbers, all as text. */
export async function readFields(context: Context): Promise<Fields> {
  const filled = Object.entries(await readRecord(context)).filter(([, value]) =>
    ['string', 'number'].includes(typeof value),
  );
  return Object.fromEntries(filled.map(([name, value]) => [name, String(value)]));
}

/** A value the request has to carry. The app writes one it does not have as the word "undefined". */
export function required(value: string | undefined, name: string) {
  return value && value !== 'undefined' ? value : refuse(400, `${name} is missing`);
}

/** Refuses what nobody could be reached by. */
export function checkPerson({ firstName, lastName, email, mobile, countryCode }: Fields) {
  required(firstName, 'firstName');
  required(lastName, 'lastName');
  if (email && !/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'Please enter a valid email address');
  const digits = required(countryCode, 'countryCode') === '91' ? /^[6-9]\d{9}$/ : /^\d{1,16}$/;
  if (!digits.test(required(mobile, 'mobile'))) refuse(400, 'Please enter a valid phone number');
}
