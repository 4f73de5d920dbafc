import { setTimeout as wait } from 'node:timers/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { addAccounts } from './accounts';
import { addAccountTab } from './accountTab';
import { addApp } from './app';
import { addAssessments } from './assessments';
import { addAudio } from './audio';
import { createCodes, type Message } from './codes';
import { addCommunity } from './community';
import { addFiles, createFiles } from './files';
import { addFlags } from './flags';
import { addFlashCards } from './flashCards';
import { addLegacyAccounts } from './legacyAccounts';
import { addNews } from './news';
import { addNewsletters } from './newsletters';
import { addPages } from './pages';
import { addPasswords } from './passwords';
import { People } from './people';
import { addProfilePages } from './profilePages';
import { addPublicForms, type Form } from './publicForms';
import { addQuestionBank } from './questionBank';
import { addRegistrations } from './registrations';
import { encrypt, errorReply, refuse } from './replies';
import { required } from './requests';
import { addSchool } from './school';
import { createSessions } from './sessions';
import { settings } from './settings';

export type Misbehaviour = {
  status?: number;
  delay?: number;
  garbage?: boolean;
  /** Sent in place of the real record. */
  reply?: unknown;
};

type ReceivedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  /** What came as JSON. */
  body: unknown;
  status: number;
};

type BackendOptions = {
  encrypt?: boolean;
  accessTokenSeconds?: number;
  /** Told what would go out by e-mail and SMS: one-time codes and new passwords. */
  onMessage?: (message: Message) => void;
};

/** The app reads these replies as they are. */
const neverEncrypted = [
  '/user/renew/token',
  '/app/version/get',
  '/faq_category/category-with-active-question',
  '/backend/blog-category/public/list-count',
];

/** Stands in for the three backends of the app, with data that lasts until it stops. */
export function createBackend({
  encrypt: encrypted = settings.EXPO_PUBLIC_DECRYPTION_REQUIRED === 'true',
  accessTokenSeconds = 15 * 60,
  onMessage = () => {},
}: BackendOptions = {}) {
  const app = new Hono();
  const sessions = createSessions(accessTokenSeconds);
  const people = new People();
  const codes = createCodes(onMessage);
  const files = createFiles();
  /** The enquiries and other public forms that came in. */
  const forms: Form[] = [];
  const requests: ReceivedRequest[] = [];
  let faults: { path: string; how: Misbehaviour; times: number }[] = [];

  /** A misspelt path would let a test pass that proves nothing. */
  function checkPath(path: string) {
    const isKnown = app.routes.some((route) => {
      const [fixed = ''] = route.path.split(/[:*]/);
      return route.method !== 'ALL' && (fixed.startsWith(path) || (fixed !== route.path && path.startsWith(fixed)));
    });
    if (!isKnown) throw new Error(`No address of the stand-in backend begins with ${path}`);
  }

  const control = {
    /** The next `times` requests whose path starts with `path` misbehave; the newest order counts. */
    misbehave(path: string, how: Misbehaviour, times = Number.POSITIVE_INFINITY) {
      checkPath(path);
      faults.unshift({ path, how, times });
    },
    clear() {
      faults = [];
    },
    /** Every access token issued so far is refused from now on. */
    expireAccessTokens: sessions.expireAccessTokens,
    /** Refresh tokens are refused, too. */
    expireSessions: sessions.expireAll,
  };

  app.use(cors({ origin: (origin) => origin, credentials: true, exposeHeaders: ['authorization'] }));

  app.post('/stand-in/misbehave', async (context) => {
    const { path, times, ...how } = await context.req.json<Misbehaviour & { path: string; times?: number }>();
    control.misbehave(required(path, 'path'), how, times);
    return context.body(null, 204);
  });
  app.post('/stand-in/move-clock', async (context) => {
    const { seconds } = await context.req.json<{ seconds?: unknown }>();
    if (typeof seconds !== 'number') refuse(400, 'seconds is not a number');
    assessments.moveClock(seconds);
    return context.body(null, 204);
  });
  const orders = {
    'accept-invitations': () => school.acceptInvitations(),
    'approve-posts': () => community.approvePosts(),
    'approve-projects': () => community.approveProjects(),
    'approve-tax': () => school.approveTax(),
    'ask-for-acceptance': () => community.askForAcceptance(),
    clear: control.clear,
    'suspend-committee-students': () => community.suspendCommitteeStudents(),
    'issue-newsletters': () => newsletters.issueNewsletters(),
    'expire-access-tokens': control.expireAccessTokens,
    'expire-sessions': control.expireSessions,
    'forget-prefixes': () => school.forgetPrefixes(),
    'require-faces': () => assessments.requireFaces(),
  };
  for (const [name, carryOut] of Object.entries(orders)) {
    app.post(`/stand-in/${name}`, (context) => {
      carryOut();
      return context.body(null, 204);
    });
  }

  app.use(async (context, next) => {
    await next();
    const { method, path, url } = context.req;
    const isJson = context.req.header('content-type')?.startsWith('application/json');
    const sent: unknown = isJson ? await context.req.json().catch(() => undefined) : undefined;
    requests.push({ method, path, query: context.req.query(), body: sent, status: context.res.status });
    if (!context.res.headers.get('content-type')?.startsWith('application/json')) return;
    // Sounds, pictures and pages are found under whatever address the backend was asked at.
    const text = (await context.res.text()).replace(
      /"(?=\/(audio|files|images|web-app|website)\/)/g,
      `"${new URL(url).origin}`,
    );
    const body = encrypted && !neverEncrypted.includes(path) ? JSON.stringify(encrypt(text)) : text;
    context.res = new Response(body, context.res);
  });

  app.use(async (context, next) => {
    const fault = faults.find(({ path, times }) => times > 0 && context.req.path.startsWith(path));
    if (!fault) return next();
    fault.times -= 1;
    const { delay, garbage, reply, status } = fault.how;
    if (delay) await wait(delay);
    if (reply !== undefined) return Response.json(reply, { status });
    if (garbage) return new Response('<h1>Bad gateway</h1>', { status, headers: { 'content-type': 'text/html' } });
    if (status) refuse(status, 'Something went wrong');
    await next();
  });

  addAccounts(app, people, codes, sessions);
  addPasswords(app, people, codes);
  addRegistrations(app, people, codes, sessions);
  addPublicForms(app, sessions, forms);
  addApp(app, sessions);
  const { orders: school, ...schoolBooks } = addSchool(app, people, files, sessions);
  const { articles, findReader } = addNews(app, people);
  const assessments = addAssessments(app, { people, files, articles, school: schoolBooks }, sessions);
  const newsletters = addNewsletters(app, { people, files, articles, findReader, school: schoolBooks }, sessions);
  addFlashCards(app);
  addQuestionBank(app, { people, files, school: schoolBooks }, sessions);
  addAudio(app);
  addFiles(app, files, sessions);
  addFlags(app);
  addProfilePages(app, people, codes, files, sessions);
  addAccountTab(app, people, sessions);
  addLegacyAccounts(app, people, codes, files, sessions);
  const community = addCommunity(app, people, files, sessions);
  addPages(app);
  app.get('/images/*', serveStatic({ root: __dirname }));

  app.notFound((context) => {
    const known = ['GET', 'POST', 'PUT', 'DELETE'].some((method) =>
      app.router.match(method, context.req.path)[0].some(([[, route]]) => route.method !== 'ALL'),
    );
    refuse(known ? 405 : 404, known ? 'Wrong method' : 'No such address');
  });
  app.onError(errorReply);

  /** What came to addresses that begin with `path`, in order. */
  const requestsTo = (path: string) => {
    checkPath(path);
    return requests.filter((request) => request.path.startsWith(path));
  };

  return { app, requests, requestsTo, forms, ...control, ...school, ...assessments, ...newsletters, ...community };
}
