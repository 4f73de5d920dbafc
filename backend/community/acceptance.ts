/*
 * Keeps in memory who has accepted the privacy policy and the advisory, and answers whether the
 * app has to ask. Both texts have the same kind of record, which the status routes read, the two
 * POST routes fill and askForAcceptance() resets.
 */
import type { Context, Hono } from 'hono';
import { refuse, reply, success } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';

/** Who still has to accept the privacy policy and the advice on digital safety. */
export function addAcceptance(app: Hono, { signedIn }: Sessions) {
  /** Most have done so long ago. */
  const newcomers = ['user-pavel'];
  const policy = { accepted: new Set<string>(), askedAgain: false };
  const advisory = { accepted: new Set<string>(), askedAgain: false };

  const sendStatus =
    ({ accepted, askedAgain }: typeof policy) =>
    (context: Context) => {
      const userId = required(context.req.query('userId'), 'userId');
      // At first only newcomers are asked. Once askedAgain is set, this is true for everybody
      // until their id is in accepted.
      const acceptanceRequired = (askedAgain || newcomers.includes(userId)) && !accepted.has(userId);
      return context.json(success({ acceptanceRequired }));
    };
  app.get('/privacy/policy/user/acceptance/status', signedIn, (context) => sendStatus(policy)(context));
  app.get('/advisory/user/acceptance/status', signedIn, (context) => sendStatus(advisory)(context));

  app.post('/privacy/policy/user/update-status', signedIn, async (context) => {
    const { userId, status } = await readFields(context);
    if (status !== 'ACCEPTED') refuse(400, 'No such status');
    policy.accepted.add(required(userId, 'userId'));
    return reply(context, 202);
  });

  app.post('/advisory/user/save', signedIn, (context) => {
    advisory.accepted.add(required(context.req.query('userId'), 'userId'));
    return reply(context, 202);
  });

  return {
    askForAcceptance() {
      for (const each of [policy, advisory]) {
        // Both steps are needed: without clearing, those who accepted earlier would not be asked
        // again.
        each.accepted.clear();
        each.askedAgain = true;
      }
    },
  };
}
