import { describeFailure } from '@/core/api/describeFailure';
import { plainCall } from '@/core/api/plainCall';
import type { ApiEnvelope } from '@/core/api/replies';

/** No session: what the backend said of it, and its HTTP status; neither where no reply came. */
type Refusal = { user?: undefined; refusal?: string; status?: number };

/** What a sign-in screen says of it, where there is more to say than that it went wrong. */
export const refusalText = ({ refusal, status }: Refusal) =>
  refusal ?? (status === 401 ? 'Please enter valid password' : undefined);

const signedIn = ({ statusCode }: ApiEnvelope) => statusCode === 200;

type SessionRules = {
  isAccepted?: (reply: ApiEnvelope) => boolean;
  /** In milliseconds, where another request has taken part of the usual time. */
  timeLimit?: number;
};

/**
 * Sends a sign-in or a sign-up. The refresh token comes in a header of the reply: without it there is no session.
 * Stores nothing.
 */
export async function requestSession<User extends object>(
  url: string,
  request: object,
  { isAccepted = signedIn, timeLimit }: SessionRules = {},
): Promise<{ user: User; refreshToken: string } | Refusal> {
  try {
    const sent: RequestInit = {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      credentials: 'include',
      body: JSON.stringify(request),
    };
    const { reply, status, headers } = await plainCall<ApiEnvelope<User>>(url, sent, timeLimit);
    const refreshToken = headers.get('authorization');
    const accepted = isAccepted(reply);
    if (accepted && reply.body && refreshToken) return { user: reply.body, refreshToken };
    return { refusal: accepted ? undefined : reply.message, status };
  } catch (problem) {
    console.warn('Not signed in:', describeFailure(problem));
    return {};
  }
}
