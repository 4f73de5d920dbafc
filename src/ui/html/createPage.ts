import type { Look, Setting } from './tags';

/** A piece of text in one look. */
export type Run = Look & { text: string };

/** A paragraph, a heading, an item of a list, or a piece of code. */
export type Block = Setting & {
  runs: Run[];
  /** The line breaks between it and the block before, where both stand in one text. */
  breaks: number;
  /** How deep in lists it stands, from 1; 0 outside. */
  depth: number;
  /** What stands before the first block of an item: "•" or "2.". */
  marker?: string;
};

/** How the text in a tag is written. */
export type Place = { look: Look; setting: Setting; depth: number };

const plain: Look = {};

/** Beyond so many pieces a text is no longer written to be read, and drawing it would hold up the screen. */
const MOST_PIECES = 500;

/** What stands before a block where all of them are in one text. */
export const leadOf = ({ breaks, marker }: Block) => '\n'.repeat(breaks) + (marker ? `${marker}  ` : '');

/** Puts the pieces of a text into blocks. Blocks without text don't come to be, so empty lines are dropped. */
export function createPage() {
  const blocks: Block[] = [];
  let pieces = 0;
  let lastLook: Look | undefined;
  /** No block is open: the next text begins one. */
  let ended = true;
  let breaks = 0;
  let blankAtEnd = false;
  /** Line breaks that stand in the block before its next text, if one comes. */
  let lines = 0;
  /** The item whose text has not come yet. */
  let item: { depth: number; numbered: boolean } | undefined;
  /** Per depth of lists: the number of the last item. */
  const numbers: number[] = [];

  const add = (text: string, wanted: Look) => {
    const look = pieces < MOST_PIECES ? wanted : plain;
    const runs = blocks.at(-1)?.runs;
    const last = runs?.at(-1);
    if (last && look === lastLook) last.text += text;
    else {
      runs?.push({ ...look, text });
      pieces += 1;
    }
    lastLook = look;
  };

  const takeMarker = () => {
    if (!item) return;
    const { depth, numbered } = item;
    item = undefined;
    numbers.splice(depth + 1);
    if (!numbered) return '•';
    const number = (numbers[depth] ?? 0) + 1;
    numbers[depth] = number;
    return `${number}.`;
  };

  const begin = ({ setting, depth }: Place) => {
    const before = blocks.at(-1);
    const block: Block = {
      ...setting,
      runs: [],
      breaks: before ? Math.min(breaks, depth && before.depth ? 1 : 2) : 0,
      depth,
      marker: takeMarker(),
    };
    if (pieces < MOST_PIECES) {
      blocks.push(block);
      lastLook = undefined;
    } else add(leadOf(block), plain);
    ended = false;
    breaks = 0;
    lines = 0;
  };

  const end = (atLeast: number) => {
    ended = true;
    breaks = Math.max(breaks, atLeast);
    lines = 0;
  };

  return {
    /** The next text stands in a block of its own, so many line breaks away. */
    end,
    write(text: string, place: Place) {
      const { code } = place.setting;
      if (!text.trim() && (ended || (lines > 0 && !code))) return;
      // Two breaks in a row are meant as the gap between paragraphs.
      if (lines > 1 && !code) end(2);
      const superfluous = code
        ? ended && text.startsWith('\n')
        : (ended || lines > 0 || blankAtEnd) && text.startsWith(' ');
      const written = superfluous ? text.slice(1) : text;
      if (ended) begin(place);
      else if (lines > 0) add('\n'.repeat(lines), plain);
      lines = 0;
      if (!written) return;
      add(written, place.look);
      blankAtEnd = written.endsWith(' ');
    },
    breakLine(atLeast = lines + 1) {
      lines = Math.max(lines, atLeast);
    },
    openList(depth: number) {
      numbers.splice(depth);
    },
    openItem(depth: number, numbered: boolean) {
      item = { depth, numbered };
    },
    closeItem() {
      item = undefined;
    },
    finish() {
      for (const { runs } of blocks) {
        const last = runs.at(-1);
        if (last) last.text = last.text.trimEnd();
      }
      return blocks;
    },
  };
}
