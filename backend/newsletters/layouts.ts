/*
 * Keeps the look that each school has chosen for its newsletters and serves it for editing,
 * together with a preview picture of each colour. Saved layouts live in a map in memory, keyed by
 * school. The editing routes return what was saved even if it is switched off, while inUse, which
 * the PDF download calls, falls back to the plain look then.
 */
import type { Hono } from 'hono';
import { accounts } from '../data/accounts';
import { colours, samples, savedLayout } from '../data/newsletters/layouts';
import { fileOf, pictureAt, writeDocument } from '../documents';
import type { Files } from '../files';
import { refuse, reply, success } from '../replies';
import { readRecord } from '../requests';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import { numberIn, textIn } from '../values';

export type Layout = {
  /** 0 until the school has chosen one. */
  color: number;
  title: string;
  signature: string;
  message: string;
  logo: string | null;
  /** Whether newsletters look like this. */
  start: boolean;
};

export type Layouts = ReturnType<typeof addLayouts>;

/**
 * Stands in both for a school that has saved nothing and for one whose layout is switched off.
 */
const plain: Layout = { color: 0, title: '', signature: '', message: '', logo: null, start: false };

/**
 * Refuses a text that is too long and does not cut it; exactly the allowed length still passes.
 */
function limited(value: unknown, most: number) {
  const text = textIn(value);
  return text.length <= most ? text : refuse(400, `Max ${most} characters are allowed!`);
}

/** What a school's newsletters look like on paper. */
export function addLayouts(app: Hono, schools: Schools, files: Files, { signedIn }: Sessions) {
  const saved = new Map<string, Layout>([[accounts.institute.user.id, savedLayout]]);

  app.get('/default-news-letter/get', signedIn, (context) =>
    context.json(success(saved.get(schools.managed(context, context.req.query('instituteId'))) ?? plain)),
  );

  app.post('/default-news-letter/create', signedIn, async (context) => {
    const { instituteId, color, title, signature, message, logo, start } = await readRecord(context);
    const school = schools.managed(context, instituteId?.toString());
    // Colours are numbered from 1. The 0 of an unchosen colour looks up index -1, finds nothing
    // and is refused.
    if (!colours[numberIn(color) - 1]) refuse(400, 'Please select a template');
    // Called for its check alone: a logo that cannot be resolved is refused before anything is
    // saved.
    if (textIn(logo)) pictureAt(textIn(logo), files);
    // Replaces the whole layout, so a text left out of the request does not keep its earlier
    // value.
    saved.set(school, {
      color: numberIn(color),
      title: limited(title, 60),
      signature: limited(signature, 60),
      message: limited(message, 200),
      logo: textIn(logo) || null,
      start: start === true,
    });
    return reply(context, 201);
  });

  const sampleArticles = samples.map(({ picture, ...article }) => ({ ...article, picture: fileOf(picture) }));
  const drawn = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();

  /** What a newsletter looks like in each colour. */
  app.get('/images/newsletter-layouts/:name', async (context) => {
    const name = context.req.param('name');
    // Pdf-Color3.jpg gives index 2. A name of another form gives NaN, which finds no colour and
    // ends in 404 just as a number out of range does.
    const colour = colours[Number(name.match(/^Pdf-Color(\d+)\.jpg$/)?.[1]) - 1] ?? refuse(404, 'No such layout');
    // The promise is kept, not the finished picture, so requests that arrive during the drawing
    // share it.
    const drawing = drawn.get(name) ?? writeDocument('newsletters/preview.mjs', { colour, articles: sampleArticles });
    drawn.set(name, drawing);
    return context.body(await drawing, 200, { 'Content-Type': 'image/jpeg', 'Cache-Control': 'max-age=3600' });
  });

  return {
    /** The product's own look, unless the school has switched on another one. */
    inUse(school: string) {
      const layout = saved.get(school);
      const chosen = layout?.start ? layout : plain;
      // The plain look has colour 0, hence index -1 and the fallback blue.
      return { ...chosen, colour: colours[chosen.color - 1] ?? '#045BAA' };
    },
  };
}
