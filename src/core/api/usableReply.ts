/** A reply that was refused or never came counts as a failure. */
export function usableReply<Reply>(reply: Reply | null | undefined): Reply {
  if (!reply) throw new Error('No usable reply');
  return reply;
}

/** What the recommendation service sends, or null when it has nothing to send. */
export const dataOf = <Data>(reply: { data?: Data } | null | undefined) => usableReply(reply).data ?? null;
