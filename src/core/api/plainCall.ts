import { TIME_LIMIT } from '@/core/constants';
import { readReply } from './decryptResponse';

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

type PlainReply<Reply> = { ok: boolean; status: number; reply: Reply; headers: Headers };

/**
 * Sends a request without a bearer token: a refusal renews nothing and is a reply like any other, with `ok` false.
 * Only a request that gets no reply fails. Sign-ins find their refresh token in the headers.
 */
export async function plainCall<Reply>(
  url: string,
  request?: RequestInit,
  timeLimit = TIME_LIMIT,
): Promise<PlainReply<Reply>> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimit);
  try {
    const response = await fetch(url, { ...request, signal: limit.signal });
    const reply = readReply(parse(await response.text()));
    return { ok: response.ok, status: response.status, reply: reply as Reply, headers: response.headers };
  } finally {
    clearTimeout(timer);
  }
}
