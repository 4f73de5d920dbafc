import { describeFailure } from '@/core/api/describeFailure';
import { auth_service, readerId } from '@/core/session';
import { getPrivacyEmailTriggeredStatus, sendPrivacyEmail } from './api';

/** Asks for the stored user; nothing without one, or when the request fails. */
async function askForUser<Reply extends { status?: string }>(
  request: (userId: string) => Promise<Reply | null | undefined>,
) {
  try {
    const userId = readerId(await auth_service.getUserDetails());
    const reply = userId ? await request(userId) : undefined;
    return reply?.status === '200 OK' ? reply : undefined;
  } catch (problem) {
    console.error('Stored user not read:', describeFailure(problem));
  }
}

/** Whether the user may have a copy of the privacy policy mailed; undefined when that is not known. */
export const readOffer = async () => (await askForUser(getPrivacyEmailTriggeredStatus))?.body;

/** True once the copy is on its way. */
export const mailPolicy = async () => (await askForUser(sendPrivacyEmail)) !== undefined;
