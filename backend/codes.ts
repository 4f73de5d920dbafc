import { randomInt, randomUUID } from 'node:crypto';
import type { Account } from './people';
import { refuse } from './replies';

const LIFETIME = 5 * 60 * 1000;

/**
 * What a code allows: the first sign-in of a new account, a new password for an account of this type, or a new e-mail
 * address or phone number.
 */
export type Purpose = 'SIGN_UP' | 'INSTITUTE' | 'CANDIDATE' | 'INDIVIDUAL' | 'CONTACT';

/** Sent to all addresses of an account, e-mail and phone; a code for a new address to that one. */
export type Message = { subject: 'Code' | 'Password'; to: string[]; text: string };

type Transaction = {
  account: Account;
  purpose: Purpose;
  to: string[];
  code: string;
  expires: number;
  verified: boolean;
};

export type Codes = ReturnType<typeof createCodes>;

export function createCodes(onMessage: (message: Message) => void) {
  const transactions = new Map<string, Transaction>();

  const addressesOf = ({ user }: Account) => [user.email, user.mobile].filter((address) => address !== undefined);

  function find(id: string, purposes: Purpose[]) {
    const transaction = transactions.get(id);
    return transaction && purposes.includes(transaction.purpose)
      ? transaction
      : refuse(404, 'Please ask for a new code');
  }

  /** Gives the transaction that the code belongs to. */
  function send(account: Account, purpose: Purpose, to = addressesOf(account), id: string = randomUUID()) {
    const code = String(randomInt(10_000)).padStart(4, '0');
    transactions.set(id, { account, purpose, to, code, expires: Date.now() + LIFETIME, verified: false });
    onMessage({ subject: 'Code', to, text: code });
    return id;
  }

  return {
    sendPassword: (account: Account) =>
      onMessage({ subject: 'Password', to: addressesOf(account), text: account.password }),
    send,
    resend(id: string, purposes: Purpose[]) {
      const { account, purpose, to } = find(id, purposes);
      transactions.delete(id);
      // The institute's screen goes on with the transaction it has.
      return send(account, purpose, to, purpose === 'INSTITUTE' ? id : undefined);
    },
    /** Whether somebody has shown to be reached there. */
    isConfirmed: (address: string) =>
      [...transactions.values()].some(
        ({ purpose, to, verified }) => purpose === 'CONTACT' && verified && to.includes(address),
      ),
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
