import { useEffect, useMemo, useState } from 'react';
import { readRuns } from './readRuns';
import type { walkHtml } from './walkHtml';

let parser: typeof walkHtml | undefined;

/** Reading more than this would hold up a phone; nobody writes so much by hand. */
const LONGEST = 100_000;

/**
 * An HTML text in pieces; none of one that is far too long, and until the parser is there, which comes with the first
 * text that needs it.
 */
export function useRuns(html: string) {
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
    if (plain) return [{ text: html }];
    return html.length > LONGEST ? undefined : walk && readRuns(html, walk);
  }, [html, plain, walk]);
}
