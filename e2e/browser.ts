import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium, type LaunchOptions } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];

const help = `No browser could be started. Install Chromium, Chrome or Edge, or name one's program in CHROME_PATH.
  Debian, Ubuntu: apt-get install chromium     macOS: brew install --cask google-chrome`;

async function* installedBrowsers(): AsyncGenerator<LaunchOptions> {
  const { CHROME_PATH } = process.env;
  if (CHROME_PATH) return yield { executablePath: CHROME_PATH };

  const folders: string[] = process.env.PATH?.split(delimiter) ?? [];
  const programs = folders.flatMap((folder) => names.map((name) => join(folder, name)));
  programs.push('/Applications/Chromium.app/Contents/MacOS/Chromium');
  for (const executablePath of programs.filter((program) => existsSync(program))) yield { executablePath };
  // Playwright knows the usual places of these two on every system.
  yield { channel: 'chrome' };
  yield { channel: 'msedge' };

  if (process.platform !== 'linux') return;
  // Told so, the package also brings the system libraries that a bare machine lacks.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs22.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  yield { executablePath: await packaged.executablePath() };
}

async function findBrowser(): Promise<LaunchOptions> {
  const failures = [];
  for await (const browser of installedBrowsers()) {
    try {
      await (await chromium.launch(browser)).close();
      return browser;
    } catch (problem) {
      const reasons = String(problem).match(/^(\w*Error:|\[pid=\d+\]\[err\]).*/gm) ?? [];
      failures.push(`${browser.executablePath ?? browser.channel}: ${reasons.join('\n  ')}`);
    }
  }
  throw new Error([help, ...failures].join('\n'));
}

let found: Promise<LaunchOptions> | undefined;

/** Starts a browser that reaches only the given ports of this machine, each under the origin that the app knows. */
export async function startBrowser(ports: Record<string, number>) {
  found ??= findBrowser();
  const rules = Object.entries(ports).map(([origin, port]) => `MAP ${new URL(origin).host} 127.0.0.1:${port}`);
  return chromium.launch({
    ...(await found),
    args: ['--disable-quic', `--host-resolver-rules=${[...rules, 'MAP * ~NOTFOUND'].join(', ')}`],
  });
}
