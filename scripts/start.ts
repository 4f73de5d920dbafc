import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { createInterface } from 'node:readline';
import { setTimeout as wait } from 'node:timers/promises';
import { serve } from '@hono/node-server';
import { createBackend } from '../backend';
import { accounts } from '../backend/data/accounts';
import { settings } from '../backend/settings';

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

/** The app's settings with the backend's address as it is this time. */
function settingsFor(backendPort: number) {
  const { origin } = new URL(settings.EXPO_PUBLIC_API_AUTH_URL ?? '');
  const entries = Object.entries(settings).map(([name, value]) => [
    name,
    name.startsWith('EXPO_PUBLIC_') ? value?.replace(origin, `http://localhost:${backendPort}`) : value,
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
  const backendPort = await freePort(4010);
  const appPort = await freePort(8081);
  const address = `http://localhost:${appPort}`;
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

  console.log('Starting ...');
  serve({ fetch: createBackend().app.fetch, port: backendPort });
  startApp(appPort, backendPort);
  await warmUp(address);

  console.log(`\nReady: open ${address} (the backend answers on port ${backendPort}, Ctrl-C ends both)\n`);
  console.log('Demo accounts');
  for (const [kind, { names, password }] of Object.entries(accounts)) {
    console.log(`  ${kind.padEnd(12)}${names[0]?.padEnd(28)}${password}`);
  }
  console.log();
}

start();
