import { settings } from '@/core/settings';

type Run = { text: string; link?: 'privacy' | 'mail' };

export type LegalBlock = { kind: 'heading' | 'notice' | 'body'; runs: Run[] };

function parseRun(part: string): Run {
  if (part.startsWith('[')) return { text: part.slice(1, -1), link: 'privacy' };
  if (part === ' {email}.') return { text: ` ${settings.SUPPORT_EMAIL}.`, link: 'mail' };
  return { text: part };
}

/**
 * Reads a legal text, block by block. "# " begins a heading, "! " a notice in capital letters.
 * [Words in brackets] open the privacy policy; {email}, always the end of a sentence, is the support address.
 * An empty line parts two paragraphs; a single line break counts as a blank.
 */
export const parseLegalText = (blocks: string[]) =>
  blocks.map((block): LegalBlock => {
    const kind = block.startsWith('# ') ? 'heading' : block.startsWith('! ') ? 'notice' : 'body';
    const text = block.replace(/^[#!] /, '').replace(/([^\n])\n(?=[^\n])/g, '$1 ');
    return { kind, runs: text.split(/(\[.+?\]| \{email\}\.)/).map(parseRun) };
  });
