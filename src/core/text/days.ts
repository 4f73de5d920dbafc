import dayjs from 'dayjs';

/**
 * A day in a form: the stored moment, in epoch milliseconds, until another day is picked; then a text as "2026-03-05".
 * An empty text is none.
 */
export type Day = string | number;

export const dayText = (day?: Day) => dayjs(day).format('YYYY-MM-DD');

/** What is sent of a day. A stored moment goes back as it came: in another time zone its day has other bounds. */
export const momentOf = (day: Day, time = '00:00') =>
  typeof day === 'number' ? day : dayjs(`${day}T${time}`).valueOf();

/** The time at which it is the same day from Hawaii to New Zealand. */
export const SAME_DAY_EVERYWHERE = '10:00Z';
