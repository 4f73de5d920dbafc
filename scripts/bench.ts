import { mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { startBrowser } from '../e2e/browser';
import { BUILD, buildApp, buildSite, serve, siteOf } from '../e2e/harness';

const RUNS = 15;
const ORIGIN = 'http://localhost:8081';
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
  const browser = await startBrowser({ [ORIGIN]: site.port });
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.goto(ORIGIN);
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

async function bench() {
  console.log('Building the app and an empty one ...');
  await buildApp();
  await buildEmptyApp();
  const app = await measure(BUILD);
  const empty = await measure(EMPTY);
  console.table({
    'first-load scripts, gzipped (KB)': { app: app.size, 'empty app': empty.size, 'aim: at most': 450 },
    'opened until the splash is drawn (ms)': { app: app.time, 'empty app': empty.time, 'aim: at most': 2 * empty.time },
  });
}

bench();
