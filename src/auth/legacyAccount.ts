import type { Dispatch } from '@reduxjs/toolkit';
import { client } from '@/core/api/client';
import { describeFailure } from '@/core/api/describeFailure';
import { Apis } from '@/core/api/endpoints';
import { type LegacyAccount, login } from '@/core/store/profile';

type Refusal = { message?: string; error?: unknown } | undefined;
type Outcome<Reply> = { reply: Reply | null } | { refusal: Refusal; status?: number };

/** The reply is null when it carries `error`. */
async function send<Reply>(method: 'PATCH' | 'POST', url: string, data: object): Promise<Outcome<Reply>> {
  try {
    const response = await client.request({ method, url, data });
    if (!response) return { refusal: undefined };
    return { reply: response.data?.error ? null : response.data };
  } catch (problem) {
    console.warn('Request failed:', describeFailure(problem));
    const { response } = problem as { response?: { data: Refusal; status: number } };
    return { refusal: response?.data, status: response?.status };
  }
}

/** Whether it was carried out; a refusal gives its reply. */
const done = <Reply>(outcome: Outcome<Reply>) => {
  if ('refusal' in outcome) return outcome.refusal;
  return outcome.reply === null ? null : true;
};

/** The older account backend, which only the older profile editor still talks to. */
export const UserLogin = {
  async postUserUpdate(id: string, changes: Partial<LegacyAccount>, dispatch: Dispatch) {
    const outcome = await send<LegacyAccount>('PATCH', Apis.PostUserUpdate + id, changes);
    if ('reply' in outcome && outcome.reply) dispatch(login(outcome.reply));
    return done(outcome);
  },
  async checkForEmail(id: string, address: { email: string }) {
    return done(await send('POST', Apis.PostCheckForEmail + id, address));
  },
  /** `type` "emailreset" tells that the e-mail is being changed. */
  async postSendEmail(request: { id: string; email: string; type?: 'emailreset' }) {
    const outcome = await send('POST', Apis.PostSendEmail, request);
    if (!('refusal' in outcome) || outcome.status === undefined) return done(outcome);
    return { data: outcome.refusal, status: outcome.status };
  },
  async verifyEmailData(answer: { email: string; id: string; enteredOTP: string }) {
    const outcome = await send<{ message?: string }>('POST', Apis.PostVerifyEmail, answer);
    return 'refusal' in outcome ? outcome.refusal : outcome.reply;
  },
};
