import { mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import type { Page } from 'playwright-core';
import { createBackend } from '../backend';
import { accounts } from '../backend/data/accounts';
import { startBrowser } from '../e2e/browser';
import { API, APP, BUILD, buildApp, buildSite, serve, sessionOf, siteOf } from '../e2e/harness';
import { loginTab } from '../e2e/landing';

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

/** What the page loads by itself before the app shows its first screen, in kilobytes as sent over the line. */
function firstLoad(folder: string) {
  const page = readFileSync(join(folder, 'index.html'));
  const files = [...page.toString().matchAll(/<(?:script|link)[^>]* (?:src|href)="([^"]+)"/g)].map(
    ([, path = '']) => path,
  );
  const isFont = (path: string) => path.endsWith('.woff2');
  const kilobytes = (paths: string[]) =>
    paths.reduce((sum, path) => sum + gzipSync(readFileSync(join(folder, path))).length, 0) / 1000;
  return {
    size: Math.round(gzipSync(page).length / 1000 + kilobytes(files.filter((path) => !isFont(path)))),
    fonts: Math.round(kilobytes(files.filter(isFont))),
  };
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
  return { ...firstLoad(folder), time: Math.round(await timeToFirstContent(folder)) };
}

/** Measures with a browser that is new to the app, and the backend on the same machine. */
async function visit<Figures>(session: Record<string, string>, walk: (page: Page) => Promise<Figures>) {
  const site = await serve(new Hono().use(compress()).route('/', siteOf(BUILD)));
  const api = await serve(createBackend().app);
  const browser = await startBrowser({ [APP]: site.port, [API]: api.port });
  const localStorage = Object.entries(session).map(([name, value]) => ({ name, value }));
  const storageState = { cookies: [], origins: [{ origin: APP, localStorage }] };
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, storageState });
  const figures = await walk(page);
  await browser.close();
  site.close();
  api.close();
  return figures;
}

/** Opens the News tab and gives the milliseconds until the first article. */
async function openNews(page: Page) {
  const newsTab = page.getByRole('tab', { name: 'News' });
  await newsTab.waitFor();
  const opened = Date.now();
  await newsTab.click();
  await page.getByText('Click here to read more at').first().waitFor();
  return Date.now() - opened;
}

/** What a reader waits for in the News tab, in milliseconds. */
async function measureNews(page: Page) {
  await page.goto(APP);
  const firstArticle = await openNews(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'See All: For You' }).click();
  await page.getByRole('heading', { name: 'For You' }).last().waitFor();
  await page.getByText('Click here to read more at').last().waitFor();
  const longestFrame = await page.evaluate(scrollThrough);
  return { firstArticle, longestFrame: Math.round(longestFrame) };
}

/** The longest time between two frames while 300 posts of the community pass by. */
async function measureFeed(page: Page) {
  let pages = 0;
  page.on('response', (reply) => {
    if (reply.url().includes('/post/getNewsFeed')) pages += 1;
  });
  await page.goto(APP);
  await page.getByRole('button', { name: 'All', exact: true }).click();
  await page.getByRole('button', { name: 'Comment', exact: true }).first().waitFor();
  await page.mouse.move(200, 500);
  while (pages < 30) {
    await page.mouse.wheel(0, 5000);
    await page.waitForTimeout(50);
  }
  await page.mouse.wheel(0, -1_000_000);
  await page.waitForTimeout(1000);
  return Math.round(await page.evaluate(scrollThrough));
}

/** Milliseconds from opening the page until `arrive` is done, with a simple phone on a slow line: 1.6 Mbit/s. */
async function timeOnSlowPhone(page: Page, arrive: (page: Page) => Promise<unknown>) {
  page.setDefaultTimeout(60_000);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const bytesPerSecond = 1_600_000 / 8;
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: bytesPerSecond,
    uploadThroughput: bytesPerSecond,
  });
  const opened = Date.now();
  await page.goto(APP, { waitUntil: 'commit' });
  await arrive(page);
  return Date.now() - opened;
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
  const reader = sessionOf(accounts.institute);
  const news = await visit(reader, measureNews);
  const feed = await visit(reader, measureFeed);
  const landing = await visit({}, (page) => timeOnSlowPhone(page, () => loginTab(page).waitFor()));
  const firstNews = await visit(reader, (page) => timeOnSlowPhone(page, openNews));
  console.table({
    'first load, gzipped (KB)': { app: app.size, 'empty app': empty.size, 'aim: at most': 350 },
    'fonts that the page asks for beside it (KB)': { app: app.fonts, 'aim: at most': 70 },
    'opened until the splash is drawn (ms)': { app: app.time, 'empty app': empty.time, 'aim: at most': 2 * empty.time },
    'news tab until the first article (ms)': { app: news.firstArticle, 'aim: at most': 1000 },
    'longest frame, scrolling 500 articles (ms)': { app: news.longestFrame, 'aim: at most': 100 },
    'longest frame, scrolling 300 posts (ms)': { app: feed, 'aim: at most': 100 },
    'slow phone: opened until the landing page (ms)': { app: landing, 'aim: at most': 7000 },
    'slow phone: opened until the first article (ms)': { app: firstNews, 'aim: at most': 10000 },
  });
}

bench();
