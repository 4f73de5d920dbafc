import { readdirSync } from 'node:fs';
import { before, describe } from 'node:test';
import { buildApp } from './harness';

describe('Journeys', { concurrency: 4 }, async () => {
  before(buildApp);
  for (const file of readdirSync(__dirname).filter((name) => name.endsWith('.journeys.ts'))) await import(`./${file}`);
});
