import type { UserDetails } from './records';
import { sessionStore } from './sessionStore';
import { isAuthenticated } from './startSession';
import type { StoredSession } from './storedSession';

/** Whoever holds the device, as a screen finds them. */
export type Session = StoredSession & { signedIn: boolean };

export async function readSession(): Promise<Session> {
  // First, since it removes what an ended session has left.
  const signedIn = await isAuthenticated();
  return {
    user: await sessionStore.getUserDetails(),
    signedIn,
    previousUser: await sessionStore.getPreviousUserDetails(),
  };
}

/** Who acts, of all that the session knows. */
export type ReaderRule = (session: Session) => UserDetails | null;

/** Whose news the lists show: the account that signed in, also while it acts as a linked profile. */
export const newsReader = ({ user, signedIn, previousUser }: Session) => previousUser ?? (signedIn ? user : null);

const actsForItself = (user: UserDetails | null) => user?.type === 'INDIVIDUAL' || user?.type === 'INSTITUTE';

/** A visitor's is null. */
export const newsReaderId = (session: Session) => readerId(newsReader(session)) ?? null;

/** Whose trending news are shown. A student who signed in directly sees those of everybody. */
export const trendingReader = ({ user, signedIn, previousUser }: Session) =>
  signedIn ? (actsForItself(user) ? user : previousUser) : null;

/** Who opens, saves and reports an article. */
export const articleReader = ({ user, previousUser }: Session) => (actsForItself(user) ? user : (previousUser ?? user));

/** Who likes or dislikes an article of the deck. */
export const deckReader = ({ user, previousUser }: Session) =>
  user?.type === 'INDIVIDUAL' ? user : (previousUser ?? user);

/** Who opens a publisher's articles: a linked profile itself, though the marks are those of the account that signed in. */
export const publisherNewsReader = ({ user }: Session) => user;

/** Whom other screens are told of as the reader. */
export const announcedReader = ({ user, previousUser }: Session) => (user?.type === 'INDIVIDUAL' ? user : previousUser);

/** Faculty and institutes may lack a user id of their own. */
export const readerId = (reader: UserDetails | null) => reader?.userId || reader?.id;
