import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { connect } from 'node:net';
import { createInterface } from 'node:readline';
import { setTimeout as wait } from 'node:timers/promises';
import { createAdaptorServer } from '@hono/node-server';
import { createBackend } from '../backend';
import { accounts } from '../backend/data/accounts';
import { settings } from '../backend/settings';

const BACKEND_PORT = 4010;
const APP_PORT = 8081;

/** What the app calls the ways to sign in. */
const signInWays: Record<string, string> = { INSTITUTE: 'Institution', CANDIDATE: 'Student', INDIVIDUAL: 'Others' };

function isTaken(port: number) {
  return new Promise<boolean>((resolve) => {
    const socket = connect({ port, host: 'localhost' });
    socket.once('error', () => resolve(false));
    socket.once('connect', () => {
      socket.destroy();
      resolve(true);
    });
  });
}

async function freePort(first: number) {
  let port = first;
  while (await isTaken(port)) port += 1;
  return port;
}

/** Starts the stand-in backend and gives its port. */
async function startBackend(): Promise<number> {
  const port = await freePort(BACKEND_PORT);
  const { app } = createBackend({
    onMessage: ({ subject, to, text }) => console.log(`${subject} for ${to.join(', ')}: ${text}`),
  });
  const server = createAdaptorServer({ fetch: app.fetch });
  try {
    server.listen(port);
    await once(server, 'listening');
    return port;
  } catch (problem) {
    // Another start took the port in the meantime.
    if ((problem as NodeJS.ErrnoException).code === 'EADDRINUSE') return startBackend();
    throw problem;
  }
}

/** The app's settings, with the stand-in backend's port as it is this time; addresses elsewhere stay. */
function settingsFor(backendPort: number) {
  const entries = Object.entries(settings).map(([name, value]) => [
    name,
    name.startsWith('EXPO_PUBLIC_')
      ? value?.replace(`http://localhost:${BACKEND_PORT}`, `http://localhost:${backendPort}`)
      : value,
  ]);
  return Object.fromEntries(entries);
}

function startApp(port: number, backendPort: number) {
  const app = spawn(process.execPath, [require.resolve('expo/bin/cli'), 'start', '--port', String(port), '--offline'], {
    env: { ...settingsFor(backendPort), EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Problems are for the terminal, the app's own log is in the browser. A message may have several lines.
  let shown = false;
  createInterface(app.stdout).on('line', (line) => {
    if (/^(Web|iOS|Android) /.test(line)) shown = !/ (Bundled|LOG|INFO) /.test(line);
    if (shown) console.log(line);
  });
  app.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => app.kill());
}

/** Has the app bundled before anybody waits for it in the browser. */
async function warmUp(address: string) {
  let page: string | undefined;
  while (!page) {
    await wait(100);
    page = await fetch(address).then(
      (response) => response.text(),
      () => undefined,
    );
  }
  const script = page.match(/<script src="([^"]+)"/)?.[1]?.replaceAll('&amp;', '&');
  if (script) await (await fetch(new URL(script, address))).arrayBuffer();
}

async function start() {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

  console.log('Starting ...');
  const backendPort = await startBackend();
  // Each start has a backend port of its own, so two at the same time do not look for the same app port either.
  const appPort = await freePort(APP_PORT + backendPort - BACKEND_PORT);
  const address = `http://localhost:${appPort}`;
  startApp(appPort, backendPort);
  await warmUp(address);

  console.log(`\nReady: open ${address} (the backend answers on port ${backendPort}, Ctrl-C ends both)\n`);
  console.log('Demo accounts');
  for (const [kind, { user, password }] of Object.entries(accounts)) {
    const name = 'zentroviaId' in user ? `${user.instituteName}, candidate ID ${user.candidateId}` : user.email;
    console.log(`  ${kind.padEnd(14)}${signInWays[user.type]?.padEnd(13)}${name.padEnd(38)}${password}`);
  }
  console.log('\nOne-time codes and new passwords appear here.');
  console.log();
}

start();
