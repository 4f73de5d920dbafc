/*
 * Gives tests a backend that is called directly through app.request, without a port. For an
 * account, ask first fetches a token through the renewal route and keeps it for later calls; a
 * visitor sends none. It resolves to the parsed JSON body, so tests read status codes from there
 * and not from the HTTP response.
 */
import { accounts } from '../data/accounts';
import { createBackend } from '../index';

export type Account = keyof typeof accounts;
export type Sent = Record<string, unknown> | FormData;

export const formOf = (fields: Record<string, string | File>) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  return form;
};

/** A new backend for a test, which asks as one of the demo accounts or as a visitor. */
export function openBackend() {
  const { app, ...orders } = createBackend({ encrypt: false });
  const tokens = new Map<Account, string>();

  async function tokenOf(account: Account) {
    const known = tokens.get(account);
    if (known) return known;
    const body = formOf({ refreshToken: accounts[account].refreshToken });
    const token: string = (await (await app.request('/user/renew/token', { method: 'POST', body })).json()).body;
    tokens.set(account, token);
    return token;
  }

  /** What is sent makes it a POST. */
  async function ask(account: Account | 'visitor', path: string, sent?: Sent, method = sent ? 'POST' : 'GET') {
    const headers: Record<string, string> = {};
    if (account !== 'visitor') headers.Authorization = `Bearer ${await tokenOf(account)}`;
    // A form gets no Content-Type here, because the request sets it itself together with the
    // boundary that separates the fields.
    if (sent && !(sent instanceof FormData)) headers['Content-Type'] = 'application/json';
    const body = sent instanceof FormData ? sent : JSON.stringify(sent);
    return (await app.request(path, { method, headers, body })).json();
  }
  return { ask, app, ...orders };
}
