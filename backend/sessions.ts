import { randomUUID } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import { accounts } from './data/accounts';
import { refuse } from './replies';

export type Sessions = ReturnType<typeof createSessions>;

const bearerToken = (header = '') => header.match(/^Bearer (.+)/)?.[1] ?? '';

export function createSessions(accessTokenSeconds: number) {
  /** With the user id of the account that each belongs to. */
  const refreshTokens = new Map(Object.values(accounts).map(({ refreshToken, user }) => [refreshToken, user.userId]));
  const accessTokens = new Map<string, { refreshToken: string; expires: number }>();

  const signedIn: MiddlewareHandler = async (context, next) => {
    const token = accessTokens.get(bearerToken(context.req.header('authorization')));
    if (!token || token.expires < Date.now()) refuse(401, 'Please sign in');
    await next();
  };

  return {
    /** The user id of the account that signed in; none of a visitor. */
    holder(context: Context) {
      const token = accessTokens.get(bearerToken(context.req.header('authorization')));
      return token && refreshTokens.get(token.refreshToken);
    },
    /** Lets only requests with a valid access token pass. */
    signedIn,
    /** Gives the new session's refresh token. */
    start(userId: string) {
      const refreshToken: string = randomUUID();
      refreshTokens.set(refreshToken, userId);
      return refreshToken;
    },
    renew(refreshToken: string) {
      if (!refreshTokens.has(refreshToken)) refuse(401, 'The session has expired');
      const accessToken = randomUUID();
      accessTokens.set(accessToken, { refreshToken, expires: Date.now() + accessTokenSeconds * 1000 });
      return accessToken;
    },
    end(authorization?: string) {
      const ended = accessTokens.get(bearerToken(authorization))?.refreshToken;
      if (ended) refreshTokens.delete(ended);
      for (const [accessToken, { refreshToken }] of accessTokens) {
        if (refreshToken === ended) accessTokens.delete(accessToken);
      }
    },
    expireAccessTokens: () => accessTokens.clear(),
    expireAll() {
      accessTokens.clear();
      refreshTokens.clear();
    },
  };
}
