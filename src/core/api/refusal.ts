import { SOMETHING_WENT_WRONG } from '../constants';
import { describeFailure } from './describeFailure';
import type { AnyReply } from './replies';

/** A request that was turned down. Its message is for the user; without one the usual words stand in. */
export class Refusal extends Error {
  constructor(
    message?: string,
    /** The status of the reply, by HTTP or in its own words, if one came; no number where those words have none. */
    readonly status?: number,
  ) {
    // A reply that is no success may still call itself one, which tells nobody what went wrong.
    super(message && /^success\W*$/i.test(message) ? undefined : message);
  }
}

/** With what the main backend says of it: some replies have their reason in `error` alone. */
export const refusalOf = (reply: AnyReply | null | undefined) =>
  new Refusal(reply?.message ?? (typeof reply?.error === 'string' ? reply.error : undefined));

/** For `catch`: gives null for what is not there any more, since asking again would not help. */
export function nullIfGone(problem: unknown) {
  if (problem instanceof Refusal && problem.status === 404) return null;
  throw problem;
}

/** What the user is told of a failure. Only what nobody has foreseen is logged. */
export function toldReason(problem: unknown) {
  if (problem instanceof Refusal) return problem.message || SOMETHING_WENT_WRONG;
  console.warn('Broken off:', describeFailure(problem));
  return SOMETHING_WENT_WRONG;
}

/** For what may not have been set up: whatever the backend says in place of it means that. Its own failure stays one. */
export function nullIfRefused(problem: unknown) {
  // A reply may say no without a number.
  if (problem instanceof Refusal && problem.status !== undefined && !(problem.status >= 500)) return null;
  throw problem;
}
