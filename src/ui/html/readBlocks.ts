import { withBareSigns } from '@/core/text/wording';
import { createPage, type Place } from './createPage';
import { isRaise, type Raise, raised } from './raised';
import { breaks, hidden, indentOf, looks, settingOf } from './tags';
import type { HtmlListener } from './walkHtml';

/** Deeper lists would leave no room for their text. */
const DEEPEST = 9;

const isSafe = (address: string) => /^(https?:\/\/|mailto:)/i.test(address);

type OpenTag = Place & { numbered: boolean; raise?: Raise };

/**
 * What is shown of an HTML text that somebody wrote: its blocks, and the few looks of the text in them.
 * Nothing else of it reaches the screen, so no script, style or event attribute can.
 */
export function readBlocks(html: string, walk: (html: string, listener: HtmlListener) => void) {
  const page = createPage();
  const outermost: OpenTag = { look: {}, setting: {}, depth: 0, numbered: false };
  const openTags: OpenTag[] = [];
  const innermost = () => openTags.at(-1) ?? outermost;
  let hiddenBy = 0;

  /** Lines of code stay together. */
  const breakAround = (tag: string, inCode: boolean | undefined) => {
    const wanted = breaks[tag];
    if (wanted && !inCode) page.end(wanted);
  };

  const source = withBareSigns(html);
  // Without a tag it was typed as it is, with its own lines.
  const blanks = /<[a-z/!]/i.test(source) ? /[ \t\r\n\f]+/g : /[ \t]+/g;
  walk(source, {
    open(tag, attribute) {
      if (hidden.has(tag)) hiddenBy += 1;
      if (hiddenBy > 0) return;
      const outer = innermost();
      breakAround(tag, outer.setting.code);
      if (tag === 'br') page.breakLine();
      if (tag === 'td' || tag === 'th') page.write(' ', outer);
      // Pictures are not drawn: what they show is told.
      if (tag === 'img') page.write(attribute('alt')?.trim() ?? '', outer);

      const classes = attribute('class') ?? '';
      const setting = settingOf(tag, classes);
      const address = tag === 'a' ? (attribute('href')?.trim() ?? '') : '';
      const look = isSafe(address) ? { href: address } : looks[tag];
      const own: OpenTag = {
        ...outer,
        look: look ? { ...outer.look, ...look } : outer.look,
        setting: setting ? { ...outer.setting, ...setting } : outer.setting,
      };
      if (isRaise(tag)) own.raise = tag;
      if (tag === 'ul' || tag === 'ol') {
        own.depth = Math.min(outer.depth + 1, DEEPEST);
        own.numbered = tag === 'ol';
        page.openList(own.depth);
      }
      if (tag === 'li') {
        own.depth = Math.min(Math.max(outer.depth, 1) + indentOf(classes), DEEPEST);
        const kind = attribute('data-list');
        page.openItem(own.depth, kind ? kind === 'ordered' : outer.numbered);
      }
      openTags.push(own);
    },
    text(text) {
      if (hiddenBy > 0) return;
      const place = innermost();
      const written = place.raise ? raised(text, place.raise) : text;
      page.write(place.setting.code ? written : written.replace(blanks, ' '), place);
    },
    close(tag) {
      if (hiddenBy > 0) {
        if (hidden.has(tag)) hiddenBy -= 1;
        return;
      }
      openTags.pop();
      if (tag === 'li') page.closeItem();
      const inCode = innermost().setting.code;
      breakAround(tag, inCode);
      if (inCode && breaks[tag]) page.breakLine(1);
    },
  });
  return page.finish();
}
