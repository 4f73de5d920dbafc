import { isAxiosError } from 'axios';
import { contentsOf, hasOutcome, isRecord } from './contents';
import { describeFailure } from './describeFailure';
import { nullIfGone, Refusal } from './refusal';
import type { AnyReply } from './replies';
import { type ServiceRequest, sendRequest } from './sendRequest';

/** What the backend says of a request that it turned down. */
function reasonOf(problem: unknown) {
  const reply: unknown = isAxiosError(problem) ? problem.response?.data : undefined;
  const message = isRecord(reply) && 'message' in reply ? reply.message : undefined;
  return typeof message === 'string' ? message : undefined;
}

type RequestOf<Arguments extends unknown[]> = (...values: Arguments) => ServiceRequest;

/**
 * Makes an operation out of a request, for what screens load and forms send.
 * What the reply carries comes back as `read` finds it. Every outcome but a success throws: a `Refusal`, with the
 * backend's reason where it gives one. `isAccepted` is for replies that tell a success in a way of their own.
 */
export function ask<Arguments extends unknown[], Contents>(
  requestOf: RequestOf<Arguments>,
  read: (contents: unknown) => Contents,
  isAccepted?: (reply: AnyReply) => boolean,
): (...values: Arguments) => Promise<Contents>;
export function ask<Arguments extends unknown[]>(
  requestOf: RequestOf<Arguments>,
): (...values: Arguments) => Promise<unknown>;
export function ask<Arguments extends unknown[]>(
  requestOf: RequestOf<Arguments>,
  read = (contents: unknown) => contents,
  isAccepted?: (reply: AnyReply) => boolean,
) {
  return async (...values: Arguments) => {
    const request = requestOf(...values);
    const response = await sendRequest(request).catch((problem: unknown) => {
      if (!request.transfer?.signal?.aborted) console.warn('Request failed:', describeFailure(problem));
      throw new Refusal(reasonOf(problem), isAxiosError(problem) ? problem.response?.status : undefined);
    });
    return read(contentsOf(response?.data, isAccepted ?? (request.success && hasOutcome(request.success))));
  };
}

/**
 * The same for what a new school or user has none of yet, as most lists: a backend may say so with a "404".
 * That is read as nothing, so that the list is empty.
 */
export function askForAny<Arguments extends unknown[], Contents>(
  requestOf: RequestOf<Arguments>,
  read: (contents: unknown) => Contents,
) {
  const load = ask(requestOf);
  return async (...values: Arguments) => read(await load(...values).catch(nullIfGone));
}

/** The same for a deletion: what is gone already is done, as after an earlier try whose answer was lost. */
export function askToDelete<Arguments extends unknown[]>(requestOf: RequestOf<Arguments>) {
  const send = ask(requestOf);
  return (...values: Arguments) => send(...values).catch(nullIfGone);
}

/** The same for the reply of a `call`, which may hold more than the list. */
export const anyContentsOf = async (reply: AnyReply | null | undefined) =>
  Promise.resolve(reply)
    .then((sent) => contentsOf(sent))
    .catch(nullIfGone);
