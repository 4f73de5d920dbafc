import { useEffect, useMemo, useState } from 'react';
import { stripTags } from '@/core/text/wording';
import type { Block } from './createPage';
import { readBlocks } from './readBlocks';
import type { walkHtml } from './walkHtml';

let parser: typeof walkHtml | undefined;

/** Reading more than this would hold up a phone; nobody writes so much by hand. */
const LONGEST = 100_000;

/**
 * An HTML text in blocks. It is one block without its looks when it is far too long, and until the parser is there,
 * which comes with the first text that needs it.
 */
export function useBlocks(html: string): Block[] {
  // Most of what people write is plain, and keeps its line breaks.
  const plain = !/[<&]/.test(html);
  const [walk, setWalk] = useState(() => parser);

  useEffect(() => {
    if (plain || walk) return;
    let wanted = true;
    import('./walkHtml').then(
      (module) => {
        parser = module.walkHtml;
        if (wanted) setWalk(() => module.walkHtml);
      },
      () => console.warn('No parser for HTML texts'),
    );
    return () => {
      wanted = false;
    };
  }, [plain, walk]);

  return useMemo(() => {
    if (plain) return html ? [blockOf(html)] : [];
    // The editor puts whole pictures into the text. None is shown, so they don't count.
    const text = html.length > LONGEST ? html.replace(/\bsrc="data:[^"]*"/gi, '') : html;
    return walk && text.length <= LONGEST ? readBlocks(text, walk) : [blockOf(stripTags(withLines(text)))];
  }, [html, plain, walk]);
}

/** Keeps apart what stands on lines of its own. */
const withLines = (html: string) => html.replace(/<(br|\/(p|h[1-6]|li|div|tr|pre|blockquote))\b/gi, '\n$&');

const blockOf = (text: string): Block => ({ runs: [{ text }], breaks: 0, depth: 0 });
