/** How a piece of text looks. */
export type Look = { bold?: true; italic?: true; underlined?: true; struck?: true; code?: true; href?: string };

/** How a block is set. */
export type Setting = {
  /** 1 to 6. */
  heading?: number;
  align?: 'center' | 'right' | 'justify';
  /** Steps to the right, up to 8, outside of lists. */
  indent?: number;
  quoted?: true;
  /** Keeps its blanks and lines. */
  code?: true;
};

/** What a tag does to the text in it. Of all others only the text is kept. */
export const looks: Partial<Record<string, Look>> = {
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
  code: { code: true },
};

/** The tags whose text stands on lines of its own, with the line breaks around it. */
export const breaks: Partial<Record<string, number>> = {
  p: 2,
  h1: 2,
  h2: 2,
  h3: 2,
  h4: 2,
  h5: 2,
  h6: 2,
  blockquote: 2,
  pre: 2,
  ul: 1,
  ol: 1,
  li: 1,
  div: 1,
  section: 1,
  article: 1,
  dt: 1,
  dd: 1,
  hr: 1,
  tr: 1,
};

/** Their text is none to read. */
export const hidden = new Set([
  'script',
  'style',
  'title',
  'noscript',
  'iframe',
  'object',
  'textarea',
  'select',
  'svg',
  'template',
]);

const isAlign = (name: string | undefined) => name === 'center' || name === 'right' || name === 'justify';

/** What a tag and the editor's classes on it do to the blocks in it. */
export function settingOf(tag: string, classes: string): Setting | undefined {
  const setting: Setting = {};
  const align = /\bql-align-(\w+)/.exec(classes)?.[1];
  if (isAlign(align)) setting.align = align;
  const indent = indentOf(classes);
  if (indent && tag !== 'li') setting.indent = indent;
  if (/^h[1-6]$/.test(tag)) setting.heading = Number(tag[1]);
  if (tag === 'blockquote') setting.quoted = true;
  if (tag === 'pre' || classes.includes('ql-code-block-container')) setting.code = true;
  return Object.keys(setting).length > 0 ? setting : undefined;
}

/** The steps to the right that the editor's class gives, 0 to 8. */
export const indentOf = (classes: string) => Number(/\bql-indent-([1-8])\b/.exec(classes)?.[1] ?? 0);
