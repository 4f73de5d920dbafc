const twoDigits = (number: number) => String(number).padStart(2, '0');

/** As "20261217_184533", in local time. */
export function timeStamp(time = new Date()) {
  const date = [time.getFullYear(), time.getMonth() + 1, time.getDate()].map(twoDigits).join('');
  return `${date}_${[time.getHours(), time.getMinutes(), time.getSeconds()].map(twoDigits).join('')}`;
}

/** The ending of the file that an address leads to; "pdf" when it tells none. */
const fileEnding = (address: string) =>
  /^\w+:\/\/[^/?#]+\/(?:[^?#]*\/)?[^/?#]*\.([a-z\d]{1,8})(?:[?#]|$)/i.exec(address)?.[1] ?? 'pdf';

/** A name that no other download has, as "pdf_20261217_184533.pdf". */
export const stampedName = (start: string, address: string, time = new Date()) =>
  `${start}_${timeStamp(time)}.${fileEnding(address)}`;

/** Without what some device does not take in a name, or takes for a folder. */
export const safeName = (name: string) => name.replace(/[\p{Cc}\\/:*?"<>|]+/gu, '_').replace(/^\.+/, '') || 'file';
