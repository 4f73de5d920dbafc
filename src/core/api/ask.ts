import { call, type ServiceRequest } from './call';
import { contentsOf } from './contents';
import type { ApiEnvelope, RecommendationReply } from './records';

/**
 * Makes what a screen loads: its arguments become a request, and what the reply carries comes back, as `read` finds it.
 * Every other outcome throws. `isAccepted` is for replies that tell a success in a way of their own.
 */
export function ask<Arguments extends unknown[], Contents>(
  requestOf: (...values: Arguments) => ServiceRequest,
  read: (contents: unknown) => Contents,
  isAccepted?: (reply: ApiEnvelope & RecommendationReply) => boolean,
) {
  const send = call<Arguments, ApiEnvelope & RecommendationReply>(requestOf, {
    acceptedOnly: true,
    unanswered: 'throws',
  });
  return async (...values: Arguments) => read(contentsOf(await send(...values), isAccepted));
}
