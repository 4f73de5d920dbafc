export const CODE_LENGTH = 4;

/** The code in what was typed, pasted or filled in; that may be the whole message. */
export const codeIn = (text: string) => text.match(/\d{4}/)?.[0] ?? text.replace(/\D/g, '').slice(0, CODE_LENGTH);

/** As "04:59". */
export const minutesAndSeconds = (seconds: number) =>
  [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
