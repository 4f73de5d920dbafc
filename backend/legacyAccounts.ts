import type { Hono } from 'hono';
import type { Codes } from './codes';
import { accounts } from './data/accounts';
import type { Files } from './files';
import type { People } from './people';
import { refuse } from './replies';
import { readFields, required } from './requests';
import type { Sessions } from './sessions';

/** The demo accounts as the older backend has them, with addresses that its screen takes as valid. */
const legacyRecords = Object.values(accounts).map(({ user: { userId, name, email } }) => ({
  id: userId,
  name,
  email: email.replace('riverbend.example', 'example.com'),
  profileImage: '',
}));

/** The older account backend, whose replies have no envelope. */
export function addLegacyAccounts(app: Hono, people: People, codes: Codes, files: Files, { signedIn }: Sessions) {
  const legacy = app.basePath('/legacy/v1');
  const records = structuredClone(legacyRecords);
  const find = (id: string | undefined) =>
    records.find((record) => record.id === required(id, 'id')) ?? refuse(404, 'No such account');
  const isTaken = (email: string, id: string) => records.some((record) => record.email === email && record.id !== id);
  const transactionOf = (id: string) => `legacy ${id}`;

  legacy.post('/users/:id', signedIn, async (context) => {
    const { id } = find(context.req.param('id'));
    const { email } = await readFields(context);
    if (isTaken(required(email, 'email'), id)) refuse(409, 'Email already taken');
    return context.json({ message: 'Email is free' });
  });

  legacy.patch('/users/:id', signedIn, async (context) => {
    const record = find(context.req.param('id'));
    const { name = record.name, email = record.email, profileImage = record.profileImage } = await readFields(context);
    if (email !== record.email && !codes.isConfirmed(email)) refuse(400, 'Please verify the new address first');
    return context.json(Object.assign(record, { name, email, profileImage }));
  });

  legacy.post('/otp/send-verification-email', signedIn, async (context) => {
    const { id, email } = await readFields(context);
    const account = people.accounts.find(({ user }) => user.userId === find(id).id) ?? refuse(404, 'No such account');
    codes.send(account, 'CONTACT', [required(email, 'email')], transactionOf(account.user.userId));
    return context.json({ message: 'Email sent' });
  });

  legacy.post('/otp/validate-otp/', signedIn, async (context) => {
    const { id, email, enteredOTP } = await readFields(context);
    const record = find(id);
    const address = required(email, 'email');
    const code = required(enteredOTP, 'enteredOTP');
    if (isTaken(address, record.id)) return context.json({ error: 'Email address already in use' }, 400);
    try {
      const { to } = codes.verify(transactionOf(record.id), code, ['CONTACT']);
      if (!to.includes(address)) refuse(404, 'The code was for another address');
    } catch {
      // Its own words for a wrong code.
      return context.json({ error: 'error is not defined' }, 400);
    }
    return context.json({ message: 'Email verified successfully' });
  });

  legacy.post('/image/upload/', signedIn, async (context) => {
    const { image } = await context.req.parseBody();
    if (!(image instanceof File) || image.size === 0) refuse(400, 'The file is missing');
    const { attachmentUrl } = files.keep(new Uint8Array(await image.arrayBuffer()), image, 'IMAGE');
    return context.json({ imageUrl: attachmentUrl });
  });
}
