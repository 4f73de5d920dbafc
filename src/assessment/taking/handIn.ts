import { Refusal } from '@/core/api/refusal';
import { showAlert } from '@/ui/alert';
import { submitAssessment } from './api';
import { keptAttempts } from './keptAttempts';
import { type Attempt, hasEnded, isMissed, submissionOf } from './rules';

export const NOT_SENT = 'Your answers could not be sent. They are safe on this device.';

const CONFLICT = 409;

/** Sends the answers, and gives why the backend takes nothing more for this attempt, however often it is asked. */
async function submit(attempt: Attempt) {
  const reply = await submitAssessment(submissionOf(attempt)).catch(() => null);
  if (reply?.status === '202 ACCEPTED') return;
  if (reply?.statusCode === CONFLICT) return reply.message ?? 'Already submitted';
  throw new Refusal(NOT_SENT);
}

async function send(attempt: Attempt) {
  const refusal = attempt.refusal ?? (await submit(attempt));
  if (refusal === undefined) return keptAttempts.forget(attempt);
  // They may also have arrived by an earlier try, whose reply was lost.
  // Told again after the next start, should the app be closed before it is read.
  await keptAttempts.keep({ ...attempt, isOver: true, refusal });
  showAlert('Assessment', `This assessment takes no more answers: ${refusal}`, [
    { text: 'OK', onPress: () => keptAttempts.forget(attempt) },
  ]);
}

const sent = new Map<string, ReturnType<typeof send>>();

/**
 * Sends the answers, whoever asks for it: the button, the clock, or the next visit after the app was closed.
 * They go out once; only after a failure they can be sent again. A candidate whose answers are refused is told.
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
    if (isMissed(attempt)) await keptAttempts.forget(attempt);
    else if (hasEnded(attempt)) await handIn(attempt).catch(() => {});
  }
  return keptAttempts.all(userId);
}
