import type { AnyReply } from './records';

/** A request that was turned down. Its message is for the user; without one the usual words stand in. */
export class Refusal extends Error {}

/** With what the main backend says of it: some replies have their reason in `error` alone. */
export const refusalOf = (reply: AnyReply | null | undefined) =>
  new Refusal(reply?.message ?? (typeof reply?.error === 'string' ? reply.error : undefined));
