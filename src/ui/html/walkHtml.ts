import { Parser } from 'htmlparser2';

/** What is told while an HTML text is read, in its order; names of tags are in small letters. */
export type HtmlListener = {
  open: (tag: string, attribute: (name: string) => string | null | undefined) => void;
  text: (text: string) => void;
  close: (tag: string) => void;
};

export function walkHtml(html: string, { open, text, close }: HtmlListener) {
  const parser = new Parser({
    onopentag: (tag, attributes) => open(tag, (name) => attributes[name]),
    ontext: text,
    onclosetag: close,
  });
  parser.end(html);
}
