import { withBareSigns } from '@/core/text/wording';
import type { HtmlListener } from './walkHtml';

type Look = { bold?: true; italic?: true; underlined?: true; struck?: true; href?: string };

const plain: Look = {};

/** Beyond so many pieces a text is no longer written to be read, and drawing it would hold up the screen. */
const MOST_PIECES = 500;

/** A piece of text in one look. */
export type Run = Look & { text: string };

/** What a tag does to the text in it. Of all others only the text is kept. */
const looks: Partial<Record<string, Look>> = {
  b: { bold: true },
  strong: { bold: true },
  h1: { bold: true },
  h2: { bold: true },
  h3: { bold: true },
  h4: { bold: true },
  h5: { bold: true },
  h6: { bold: true },
  i: { italic: true },
  em: { italic: true },
  u: { underlined: true },
  s: { struck: true },
  del: { struck: true },
};

/** The line breaks around what stands on lines of its own. */
const breaks: Partial<Record<string, number>> = {
  p: 2,
  h1: 2,
  h2: 2,
  h3: 2,
  h4: 2,
  h5: 2,
  h6: 2,
  blockquote: 2,
  ul: 1,
  ol: 1,
  li: 1,
  div: 1,
  tr: 1,
};

/** Their text is none to read. */
const hidden = new Set(['script', 'style', 'title', 'noscript', 'iframe', 'object', 'textarea', 'select', 'svg']);

const isSafe = (address: string) => /^(https?:\/\/|mailto:)/i.test(address);

/**
 * What is shown of an HTML text that somebody wrote: text, line breaks, and the few looks above.
 * Nothing else of it reaches the screen, so no script, style or event attribute can.
 */
export function readRuns(html: string, walk: (html: string, listener: HtmlListener) => void): Run[] {
  const runs: Run[] = [];
  let lastLook: Look | undefined;
  /** Per open tag: how the text in it looks. */
  const current: Look[] = [];
  /** Per open list: the number of its last item, or none in a list without numbers. */
  const lists: (number | undefined)[] = [];
  let hiddenBy = 0;
  /** Line breaks that stand before the next text, if one comes. */
  let pending = 0;
  let atStart = true;

  const add = (text: string, wanted: Look) => {
    const look = runs.length < MOST_PIECES ? wanted : plain;
    const last = runs.at(-1);
    if (last && look === lastLook) last.text += text;
    else runs.push({ ...look, text });
    lastLook = look;
  };
  const breakLine = (tag: string) => {
    pending = Math.max(pending, breaks[tag] ?? 0);
  };
  const write = (text: string) => {
    if (!text) return;
    if (pending && runs.length > 0) add('\n'.repeat(pending), plain);
    pending = 0;
    atStart = /\s$/.test(text);
    add(text, current.at(-1) ?? plain);
  };

  const source = withBareSigns(html);
  // Without a tag it was typed as it is, with its own lines.
  const blanks = /<[a-z/!]/i.test(source) ? /[ \t\r\n\f]+/g : /[ \t]+/g;
  walk(source, {
    open(tag, href) {
      if (hidden.has(tag)) hiddenBy += 1;
      if (hiddenBy > 0) return;
      breakLine(tag);
      if (tag === 'br') {
        add('\n', plain);
        atStart = true;
      }
      if (tag === 'ul' || tag === 'ol') lists.push(tag === 'ol' ? 0 : undefined);
      if (tag === 'li') {
        const number = lists.pop();
        const next = number === undefined ? undefined : number + 1;
        lists.push(next);
        write(next === undefined ? '•  ' : `${next}.  `);
      }
      const outer = current.at(-1) ?? plain;
      const address = href?.trim() ?? '';
      const own = tag === 'a' && isSafe(address) ? { href: address } : looks[tag];
      current.push(own ? { ...outer, ...own } : outer);
    },
    text(text) {
      if (hiddenBy > 0) return;
      const joined = text.replace(blanks, ' ');
      write(atStart || pending ? joined.replace(/^ /, '') : joined);
    },
    close(tag) {
      if (hiddenBy > 0) {
        if (hidden.has(tag)) hiddenBy -= 1;
        return;
      }
      if (tag === 'ul' || tag === 'ol') lists.pop();
      current.pop();
      breakLine(tag);
    },
  });
  return runs;
}
