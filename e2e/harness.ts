import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { test } from 'node:test';
import { parseEnv, promisify } from 'node:util';
import { createAdaptorServer } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { Page } from 'playwright-core';
import { createBackend } from '../backend';
import type { Message } from '../backend/codes';
import type { accounts } from '../backend/data/accounts';
import { checkAccessibility } from './accessibility';
import { startBrowser } from './browser';

type Account = (typeof accounts)[keyof typeof accounts];

export const BUILD = 'dist/e2e';
/** What the app and its backend are called in the browser, which finds them on whatever ports they got. */
export const APP = 'http://localhost:8081';
export const API = 'http://localhost:4010';

/** Builds a project's browser app with the committed settings, whatever a developer has set beside them. */
export async function buildSite(project: string, folder: string) {
  const expo = [require.resolve('expo/bin/cli'), 'export', '-p', 'web', '--output-dir', folder];
  const env = { ...process.env, ...parseEnv(readFileSync('.env', 'utf8')), CI: '1' };
  await promisify(execFile)(process.execPath, expo, { cwd: project, env });
}

export const buildApp = () => buildSite('.', BUILD);

/** A built app; an address that is no file of it opens the app itself. */
export const siteOf = (folder: string) =>
  new Hono().use(serveStatic({ root: folder })).use(serveStatic({ path: `${folder}/index.html` }));

/** Answers on a free port of this machine. */
export async function serve({ fetch }: Hono) {
  const server = createAdaptorServer({ fetch });
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
  return { port: (server.address() as AddressInfo).port, close: () => server.close() };
}

type Visit = {
  page: Page;
  backend: ReturnType<typeof createBackend>;
  /** Opens the app, in a browser where the account has signed in before. */
  openApp: (account?: Account) => Promise<void>;
  /** Signs in while the app stays open, as in another tab of the same browser. */
  signInElsewhere: (account: Account) => Promise<void>;
  /** The newest code or password that went to an e-mail address or phone. */
  lastMessage: (address: string) => string;
};

/** So the app learns that it needs a new access token, first of all when it starts. */
const renewal = /status of 401/;

type JourneyOptions = {
  /** Warnings and errors that the page may log, beside a refused access token; any other fails the journey. */
  expected?: RegExp[];
};

export const sessionOf = ({ user, refreshToken }: Account) => ({ userData: JSON.stringify(user), refreshToken });

/**
 * One way of a person through the app, at phone size, with a browser and a backend of its own.
 * Where it ends, everybody has to be able to go on; on its way it can call `checkAccessibility` for other pages.
 */
export function journey(title: string, walk: (visit: Visit) => Promise<void>, { expected = [] }: JourneyOptions = {}) {
  test(title, async () => {
    const messages: Message[] = [];
    const backend = createBackend({ onMessage: (message) => messages.push(message) });
    const site = await serve(siteOf(BUILD));
    const api = await serve(backend.app);
    const browser = await startBrowser({ [APP]: site.port, [API]: api.port });
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    page.setDefaultTimeout(10_000);

    const complaints: string[] = [];
    page.on('pageerror', (error) => complaints.push(String(error)));
    page.on('console', (message) => {
      const text = `${message.text()} (${message.location().url})`;
      const isComplaint = message.type() === 'error' || message.type() === 'warning';
      if (isComplaint && ![renewal, ...expected].some((pattern) => pattern.test(text))) complaints.push(text);
    });

    async function openApp(account?: Account) {
      const entries = Object.entries(account ? sessionOf(account) : {});
      const localStorage = entries.map(([name, value]) => ({ name, value }));
      await page.context().setStorageState({ cookies: [], origins: [{ origin: APP, localStorage }] });
      await page.goto(APP);
    }
    const signInElsewhere = (account: Account) =>
      page.evaluate((session) => void Object.assign(localStorage, session), sessionOf(account));

    function lastMessage(address: string) {
      const message = messages.findLast(({ to }) => to.includes(address));
      assert(message, `Nothing was sent to ${address}`);
      return message.text;
    }

    try {
      await walk({ page, backend, openApp, signInElsewhere, lastMessage });
      // Some end by leaving the app.
      if (page.url().startsWith(APP)) await checkAccessibility(page);
      assert.deepEqual(complaints, [], 'The page logged errors or warnings');
    } catch (problem) {
      const picture = `${BUILD}/${title.replace(/\W+/g, '-')}.png`;
      await page.screenshot({ path: picture });
      console.error(`Where "${title}" failed: ${picture}`, ...complaints);
      throw problem;
    } finally {
      await browser.close();
      site.close();
      api.close();
    }
  });
}
