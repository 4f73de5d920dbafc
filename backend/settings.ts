import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';

const read = (name: string) => {
  const path = join(__dirname, '..', name);
  return existsSync(path) ? parseEnv(readFileSync(path, 'utf8')) : {};
};

/** The app's own settings, in its order: the environment, the developer's own file, the common one. */
export const settings = { ...read('.env'), ...read('.env.local'), ...process.env };
