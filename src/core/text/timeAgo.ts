const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The age of an article in its largest whole unit, as "5m ago". Takes epoch milliseconds, also as text, or a date. */
export function timeAgo(time: number | string | null | undefined) {
  const asNumber = Number(time);
  const moment = Number.isNaN(asNumber) ? Date.parse(String(time)) : asNumber;
  if (!moment) return 'N/A';

  const age = Math.floor((Date.now() - moment) / 1000);
  if (age < 0) return 'now';
  if (age < MINUTE) return `${age}s ago`;
  if (age < HOUR) return `${Math.floor(age / MINUTE)}m ago`;
  if (age < DAY) return `${Math.floor(age / HOUR)}h ago`;
  return `${Math.floor(age / DAY)}d ago`;
}
