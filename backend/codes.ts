import { randomInt, randomUUID } from 'node:crypto';
import type { Account } from './people';
import { refuse } from './replies';

const LIFETIME = 5 * 60 * 1000;

/** What a code allows: the first sign-in of a new account, or a new password for an account of this type. */
export type Purpose = 'SIGN_UP' | 'INSTITUTE' | 'CANDIDATE' | 'INDIVIDUAL';

/** Sent to all addresses of an account, e-mail and phone. */
export type Message = { subject: 'Code' | 'Password'; to: string[]; text: string };

type Transaction = { account: Account; purpose: Purpose; code: string; expires: number; verified: boolean };

export type Codes = ReturnType<typeof createCodes>;

export function createCodes(onMessage: (message: Message) => void) {
  const transactions = new Map<string, Transaction>();

  function tell({ user }: Account, subject: Message['subject'], text: string) {
    onMessage({ subject, to: [user.email, user.mobile].filter((address) => address !== undefined), text });
  }

  function find(id: string, purposes: Purpose[]) {
    const transaction = transactions.get(id);
    return transaction && purposes.includes(transaction.purpose)
      ? transaction
      : refuse(404, 'Please ask for a new code');
  }

  /** Gives the transaction that the code belongs to. */
  function send(account: Account, purpose: Purpose, id: string = randomUUID()) {
    const code = String(randomInt(10_000)).padStart(4, '0');
    transactions.set(id, { account, purpose, code, expires: Date.now() + LIFETIME, verified: false });
    tell(account, 'Code', code);
    return id;
  }

  return {
    tell,
    send,
    resend(id: string, purpose: Purpose) {
      const { account } = find(id, [purpose]);
      transactions.delete(id);
      // The institute's screen goes on with the transaction it has.
      return send(account, purpose, purpose === 'INSTITUTE' ? id : undefined);
    },
    verify(id: string, code: string, purposes: Purpose[]) {
      const transaction = find(id, purposes);
      const valid = transaction.code === code && transaction.expires > Date.now() && !transaction.verified;
      if (!valid) refuse(404, 'This code is wrong or no longer valid');
      transaction.verified = true;
      return transaction;
    },
    /** Sets the password that a verified code allows, once. */
    changePassword(id: string, purpose: Purpose, password: string) {
      const { account, verified } = find(id, [purpose]);
      if (!verified) refuse(404, 'Please enter the code first');
      if (account.password === password) refuse(409, 'This is your present password. Please choose another one');
      account.password = password;
      transactions.delete(id);
    },
  };
}
