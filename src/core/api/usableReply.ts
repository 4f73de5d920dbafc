/** A reply that was refused, never came or could not be read, and so is still a text, counts as a failure. */
export function usableReply<Reply>(reply: Reply | null | undefined): Reply {
  if (!reply || typeof reply !== 'object') throw new Error('No usable reply');
  return reply;
}

/** What the recommendation service sends, or null when it has nothing to send. */
export const dataOf = <Data>(reply: { data?: Data } | null | undefined) => usableReply(reply).data ?? null;
