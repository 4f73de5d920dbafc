/** The first words of an HTML text, without its tags, as one paragraph. */
export function truncateHtml(html: string | null | undefined, wordLimit = 20) {
  // A "<" that closes nowhere is text: left as it is, it would swallow the paragraph's end.
  const text = (html ?? '').replace(/<[^>]*>/g, ' ').replaceAll('<', '&lt;');
  const words = text.split(/\s+/);
  return `<p>${words.slice(0, wordLimit).join(' ')}${words.length > wordLimit ? '...' : ''}</p>`;
}

/** "JUNIOR_REPORTER" becomes "Junior Reporter". */
export function formatStringRegex(text: string | null | undefined) {
  return (text ?? '')
    .replaceAll('_', ' ')
    .toLowerCase()
    .replace(/(^|\s)\S/g, (start) => start.toUpperCase());
}

/** Leaves anything but a text as it is. */
export function convertUnderscoreToSpace<Value>(value: Value) {
  return typeof value === 'string' ? value.replaceAll('_', ' ') : value;
}

/** A text without its HTML tags, and without the start of one that closes nowhere. */
export const stripTags = (html: string) => html.replace(/<\/?[^>]+(>|$)/g, '');
