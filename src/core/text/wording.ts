/** After the last ">" no tag can begin: the "<" of "if x<y" is meant as such, and a parser would drop what follows. */
export function withBareSigns(html: string) {
  const end = html.lastIndexOf('>') + 1;
  return html.slice(0, end) + html.slice(end).replaceAll('<', '&lt;');
}

/** The first words of an HTML text, without its tags, as one paragraph. */
export function truncateHtml(html: string | null | undefined, wordLimit = 20) {
  const text = withBareSigns(html ?? '').replace(/<[^>]*>/g, ' ');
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

/** Gives each word a capital: "st. mary's école" becomes "St. Mary's École". The parts of a key are one word. */
export const capitalizeWords = (text: string) =>
  text.replace(/[\p{L}\p{M}\p{N}_'’]+/gu, (word) => word.charAt(0).toUpperCase() + word.slice(1));

/** "TIPS_AND_TRICKS" becomes "Tips_and_tricks". */
export const toProperCase = (text = '') => capitalizeWords(text.toLowerCase());

/** "TIPS_AND_TRICKS" becomes "Tips and tricks". */
export const keyInWords = (key: string | undefined) => convertUnderscoreToSpace(toProperCase(key));

/** "WORLD NEWS" becomes "World news". */
export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
