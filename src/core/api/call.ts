import type { AxiosResponse } from 'axios';
import { describeFailure } from './describeFailure';
import { type ServiceRequest, sendRequest } from './sendRequest';

type CallRules = {
  /** What the caller gets when no reply came at all: nothing, null, or the failure itself. */
  unanswered?: 'nothing' | 'null' | 'throws';
  /** Gives also a reply that carries `error`. */
  keepErrors?: boolean;
  /** Counts a refused request as one without a reply, in place of giving the body of the refusal. */
  acceptedOnly?: boolean;
};

/**
 * Makes a service operation: its arguments become a request, and the reply's body comes back.
 * A reply that carries `error` gives null; a refused request gives the body of the refusal.
 */
export function call<Arguments extends unknown[], Reply>(
  requestOf: (...values: Arguments) => ServiceRequest,
  { unanswered = 'nothing', keepErrors = false, acceptedOnly = false }: CallRules = {},
) {
  return async (...values: Arguments): Promise<Reply | null | undefined> => {
    let response: AxiosResponse | null | undefined;
    try {
      response = await sendRequest(requestOf(...values));
      if (response) return response.data?.error && !keepErrors ? null : response.data;
    } catch (problem) {
      console.warn('Request failed:', describeFailure(problem));
      response = (problem as { response?: AxiosResponse }).response;
      if (response && !acceptedOnly) return response.data;
      if (unanswered === 'throws') throw problem;
    }
    if (unanswered === 'throws') throw new Error('No reply');
    return unanswered === 'null' ? null : undefined;
  };
}
