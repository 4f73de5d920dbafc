/*
 * Shapes replies into one record of status, message and body, for successes and errors alike. Code
 * anywhere below a route can call `refuse`, which throws, and `errorReply` turns what was thrown
 * into a response.
 */
import { createCipheriv } from 'node:crypto';
import { STATUS_CODES } from 'node:http';
import type { Context } from 'hono';
import { settings } from './settings';

/** The main backend's reply record. */
export function envelope(statusCode: number, message: string, body?: unknown) {
  // For 404 this gives 'NOT_FOUND', and the status becomes '404 NOT_FOUND'.
  const name = STATUS_CODES[statusCode]?.toUpperCase().replaceAll(' ', '_');
  return { statusCode, status: `${statusCode} ${name}`, message, body };
}

export const success = (body?: unknown) => envelope(200, 'Success!', body);

/** A success other than the plain one. */
export const reply = (context: Context, status: 201 | 202, body?: unknown, message = 'Success!') =>
  context.json(envelope(status, message, body), status);

/**
 * Its class is what tells an intended refusal from an unexpected error in `errorReply`.
 */
class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Ends the request with an error reply. */
export function refuse(status: number, message: string): never {
  throw new Refusal(status, message);
}

/** A list that somebody has not begun yet is refused. */
export const begun = <Entry>(list: Entry[], message: string) => (list.length > 0 ? list : refuse(404, message));

export function errorReply(problem: Error) {
  const refused = problem instanceof Refusal;
  // Unexpected errors are logged and answered with 500; refusals keep their own status and are not
  // logged.
  if (!refused) console.error(problem);
  const status = refused ? problem.status : 500;
  return Response.json(envelope(status, problem.message), { status });
}

export function encrypt(text: string) {
  const cipher = createCipheriv(
    'aes-128-ctr',
    settings.EXPO_PUBLIC_SECRET_KEY ?? '',
    settings.EXPO_PUBLIC_SECRET_IV ?? '',
  );
  // `final` returns what `update` may have held back, so both parts are needed for the whole text.
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
}
