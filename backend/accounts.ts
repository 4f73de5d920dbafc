import type { Hono } from 'hono';
import { accounts, profiles } from './data/accounts';
import { refuse, required, success } from './replies';
import type { Sessions } from './sessions';

const nameFields = { '/institute/login': 'username', '/user/login': 'username', '/individual/login': 'email' };

export function addAccounts(app: Hono, sessions: Sessions) {
  for (const [path, nameField] of Object.entries(nameFields)) {
    app.post(path, async (context) => {
      if (!context.req.header('content-type')?.startsWith('application/json')) refuse(415, 'JSON is expected');
      const sent = await context.req.json<Record<string, string>>().catch(() => refuse(400, 'The request is not JSON'));
      const name = required(sent[nameField], nameField);
      const password = required(sent.password, 'password');
      const account = Object.values(accounts).find(({ signIn, names }) => signIn === path && names.includes(name));
      if (account?.password !== password) refuse(401, 'The name or the password is wrong');
      context.header('authorization', sessions.start());
      return context.json(success(account.user));
    });
  }

  app.post('/user/renew/token', async (context) => {
    const { refreshToken } = await context.req.parseBody();
    return context.json(success(sessions.renew(required(refreshToken?.toString(), 'refreshToken'))));
  });

  app.post('/user/logout', sessions.signedIn, (context) => {
    sessions.end(context.req.header('authorization'));
    return context.json(success());
  });

  for (const [kind, known] of Object.entries(profiles)) {
    const path = `/${kind}/get-by-customurl`;
    // Asked for right after a sign-in, before there is an access token.
    if (kind !== 'individual') app.use(path, sessions.signedIn);
    app.get(path, (context) => {
      const customUrl = required(context.req.query('customUrl'), 'customUrl');
      const profile = known.find((each) => each.customUrl === customUrl);
      return context.json(success(profile ?? refuse(404, 'No such profile')));
    });
  }
}
