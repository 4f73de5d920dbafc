/*
 * Takes in the forms that need no sign-in, and remembers who was sent the privacy policy. A form
 * is checked for the person and then for its own fields before it joins the caller's list, so that
 * list holds complete forms only. Both records live in memory.
 */
import type { Hono } from 'hono';
import { reply, success } from './replies';
import { checkPerson, type Fields, readFields, required } from './requests';
import type { Sessions } from './sessions';

/** What each form needs beside the person who sends it. */
const needed = {
  '/institute/query/create': ['email', 'instituteName'],
  '/request/callback/create': ['email', 'message', 'productType', 'type'],
  '/contactus/create': ['email', 'message'],
};

export type Form = { path: string; fields: Fields };

export function addPublicForms(app: Hono, { signedIn }: Sessions, forms: Form[]) {
  for (const [path, names] of Object.entries(needed)) {
    app.post(path, async (context) => {
      const fields = await readFields(context);
      checkPerson(fields);
      // Stops at the first field missing, before anything is kept.
      for (const name of names) required(fields[name], name);
      forms.push({ path, fields });
      return reply(context, 201);
    });
  }

  // The user ids that have asked for the policy. The first route answers true until the second has
  // been called for the same id; asking again changes nothing.
  const haveThePolicy = new Set<string>();
  app.get('/privacy/policy/user/email/triggered/required', signedIn, (context) =>
    context.json(success(!haveThePolicy.has(required(context.req.query('userId'), 'userId')))),
  );
  app.get('/privacy/policy/user/send-email', signedIn, (context) => {
    haveThePolicy.add(required(context.req.query('userId'), 'userId'));
    return context.json(success());
  });
}
