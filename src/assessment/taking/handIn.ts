import { Refusal } from '@/core/api/refusal';
import { submitAssessment } from './api';
import { keptAttempts } from './keptAttempts';
import { type Attempt, hasEnded, submissionOf } from './rules';

export const NOT_SENT = 'Your answers could not be sent. They are safe on this device.';

const CONFLICT = 409;

async function send(attempt: Attempt) {
  const reply = await submitAssessment(submissionOf(attempt)).catch(() => null);
  const isAccepted = reply?.status === '202 ACCEPTED';
  // The backend takes nothing more for this attempt, however often it is asked.
  const isClosed = reply?.statusCode === CONFLICT;
  if (!isAccepted && !isClosed) throw new Refusal(NOT_SENT);
  await keptAttempts.forget(attempt);
  return { refusal: isClosed ? (reply.message ?? 'Already submitted') : undefined };
}

const sent = new Map<string, ReturnType<typeof send>>();

/**
 * Sends the answers, whoever asks for it: the button, the clock, or the next visit after the app was closed.
 * They go out once; only after a failure they can be sent again. `refusal` is why the backend does not want them.
 */
export function handIn(attempt: Attempt) {
  const id = attempt.assignmentSubmitId;
  const sending = sent.get(id) ?? send(attempt);
  sent.set(id, sending);
  sending.catch(() => sent.delete(id));
  return sending;
}

/** Sends what a user's ended attempts have left on the device, and gives those that remain. */
export async function handInLeft(userId: string) {
  for (const attempt of await keptAttempts.all(userId)) {
    if (hasEnded(attempt)) await handIn(attempt).catch(() => {});
  }
  return keptAttempts.all(userId);
}
