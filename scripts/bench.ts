import { mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { createBackend } from '../backend';
import { accounts } from '../backend/data/accounts';
import { startBrowser } from '../e2e/browser';
import { API, APP, BUILD, buildApp, buildSite, serve, sessionOf, siteOf } from '../e2e/harness';

const RUNS = 15;
const EMPTY = 'dist/empty';

const emptyApp = {
  'package.json': '{ "name": "empty", "main": "index.js" }',
  'app.json': '{ "expo": { "name": "empty", "slug": "empty", "web": { "bundler": "metro", "output": "single" } } }',
  'index.js': `
    import { registerRootComponent } from 'expo';
    import { Text } from 'react-native';
    registerRootComponent(() => <Text>Hello</Text>);`,
  // The linked packages lie outside the project.
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    module.exports = { ...config, watchFolders: [${JSON.stringify(resolve('node_modules'))}] };`,
};

async function buildEmptyApp() {
  const project = mkdtempSync(join(tmpdir(), 'empty-app-'));
  for (const [name, text] of Object.entries(emptyApp)) writeFileSync(join(project, name), text);
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction');
  await buildSite(project, resolve(EMPTY));
  rmSync(project, { recursive: true });
}

/** Kilobytes of the scripts that the page loads by itself, as sent over the line. */
function firstLoadSize(folder: string) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path = '']) => readFileSync(join(folder, path)));
  return scripts.reduce((sum, script) => sum + gzipSync(script).length, 0) / 1000;
}

/** Milliseconds from opening the page until its first content is drawn, which is the splash. */
async function timeToFirstContent(folder: string) {
  const site = await serve(siteOf(folder));
  const browser = await startBrowser({ [APP]: site.port });
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.goto(APP);
    const paint = await page.waitForFunction(
      () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
    );
    times.push((await paint.jsonValue()) ?? 0);
    await page.close();
  }
  await browser.close();
  site.close();
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
}

async function measure(folder: string) {
  return { size: Math.round(firstLoadSize(folder)), time: Math.round(await timeToFirstContent(folder)) };
}

/** What a reader waits for in the News tab, in milliseconds, with the backend on the same machine. */
async function measureNews() {
  const site = await serve(siteOf(BUILD));
  const api = await serve(createBackend().app);
  const browser = await startBrowser({ [APP]: site.port, [API]: api.port });
  const localStorage = Object.entries(sessionOf(accounts.institute)).map(([name, value]) => ({ name, value }));
  const storageState = { cookies: [], origins: [{ origin: APP, localStorage }] };
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, storageState });
  await page.goto(APP);

  const newsTab = page.getByRole('tab', { name: 'News' });
  await newsTab.waitFor();
  const opened = Date.now();
  await newsTab.click();
  const firstLink = page.getByText('Click here to read more at').first();
  await firstLink.waitFor();
  const firstArticle = Date.now() - opened;

  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'See All: For You' }).click();
  await page.getByRole('heading', { name: 'For You' }).last().waitFor();
  await page.getByText('Click here to read more at').last().waitFor();
  const longestFrame = await page.evaluate(scrollThrough);
  await browser.close();
  site.close();
  api.close();
  return { firstArticle, longestFrame: Math.round(longestFrame) };
}

/** Runs in the page: scrolls its long list to the end, as fast as a flick, and gives the longest time between two frames. */
async function scrollThrough() {
  const lists = [...document.querySelectorAll('div')].filter(({ clientHeight }) => clientHeight > 300);
  const list = lists.reduce((longest, next) => (next.scrollHeight > longest.scrollHeight ? next : longest));
  let last = await new Promise<number>(requestAnimationFrame);
  let longest = 0;
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop += 100;
    const now = await new Promise<number>(requestAnimationFrame);
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}

async function bench() {
  console.log('Building the app and an empty one ...');
  await buildApp();
  await buildEmptyApp();
  const app = await measure(BUILD);
  const empty = await measure(EMPTY);
  const news = await measureNews();
  console.table({
    'first-load scripts, gzipped (KB)': { app: app.size, 'empty app': empty.size, 'aim: at most': 450 },
    'opened until the splash is drawn (ms)': { app: app.time, 'empty app': empty.time, 'aim: at most': 2 * empty.time },
    'news tab until the first article (ms)': { app: news.firstArticle, 'aim: at most': 1000 },
    'longest frame, scrolling 500 articles (ms)': { app: news.longestFrame, 'aim: at most': 100 },
  });
}

bench();
