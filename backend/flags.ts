import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Hono } from 'hono';
import { refuse } from './replies';

const folder = join(dirname(require.resolve('flag-icons/package.json')), 'flags', '4x3');

/** Flags by the two letters of their country. Narrower than their address says, since nobody here looks closer. */
export function addFlags(app: Hono) {
  app.get('/flags/w2560/:name{[a-z]{2}\\.png}', async (context) => {
    const letters = context.req.param('name').slice(0, 2);
    // The addresses have letters of their own for Kosovo.
    const path = join(folder, `${letters === 'ks' ? 'xk' : letters}.svg`);
    if (!existsSync(path)) refuse(404, 'No such flag');
    // Tests of the backend alone need no pictures.
    const { default: sharp } = await import('sharp');
    const picture = await sharp(path).resize({ width: 160 }).png().toBuffer();
    return context.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=3600' });
  });
}
