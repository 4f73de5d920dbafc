import type { Hono } from 'hono';
import type { Codes } from './codes';
import { institutes } from './data/accounts';
import type { Account, People } from './people';
import { refuse, success } from './replies';
import { type Fields, readFields, required } from './requests';
import type { Sessions } from './sessions';

export function addAccounts(app: Hono, people: People, codes: Codes, sessions: Sessions) {
  const signIns: Record<string, (sent: Fields) => Account | undefined> = {
    '/institute/login': ({ username }) => people.find('INSTITUTE', required(username, 'username')),
    '/individual/login': ({ email }) => people.find('INDIVIDUAL', required(email, 'email')),
    '/user/login': ({ candidateId, instituteId, zentRoviaId }) => {
      const found = people.findStudent(required(candidateId, 'candidateId'), required(instituteId, 'instituteId'));
      return found?.user.zentroviaId === zentRoviaId ? found : undefined;
    },
  };

  for (const [path, findAccount] of Object.entries(signIns)) {
    app.post(path, async (context) => {
      const sent = await readFields(context);
      const account = findAccount(sent);
      if (account?.password !== required(sent.password, 'password')) {
        refuse(401, 'That did not match. Please check your details and your password');
      }
      const transactionId = account.user.emailVerified === false ? codes.send(account, 'SIGN_UP') : undefined;
      context.header('authorization', sessions.start(account.user.userId));
      // The app knows by which way somebody signs in, and sets the type itself.
      return context.json(success({ ...account.user, type: undefined, transactionId }));
    });
  }

  app.get('/institute/active', (context) => context.json(success(institutes)));

  app.get('/user/fetch-zentrovaId', (context) => {
    const instituteId = required(context.req.query('instituteId'), 'instituteId');
    const student = people.findStudent(context.req.query('candidateId') ?? '', instituteId);
    return context.json(success(student?.user.zentroviaId ?? refuse(404, 'This school has no such candidate')));
  });

  app.post('/user/renew/token', async (context) => {
    const { refreshToken } = await context.req.parseBody();
    return context.json(success(sessions.renew(required(refreshToken?.toString(), 'refreshToken'))));
  });

  app.post('/user/logout', sessions.signedIn, (context) => {
    sessions.end(context.req.header('authorization'));
    return context.json(success());
  });

  for (const [kind, known] of Object.entries(people.profiles)) {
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
