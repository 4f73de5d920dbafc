import dayjs from 'dayjs';

type Time = string | number | Date | null | undefined;

/** Of a date, or of epoch milliseconds, also as text; empty when there is no time, as which 0 counts. */
function inFormat(pattern: string, time: Time) {
  const moment = dayjs(Number(time) || time || null);
  return moment.isValid() ? moment.format(pattern) : '';
}

/** "5 Mar 2026" */
export const plainDate = (time: Time) => inFormat('D MMM YYYY', time);

/** "05 Mar 2026" */
export const paddedDate = (time: Time) => inFormat('DD MMM YYYY', time);

/** "5 MAR, 2026", as articles have it. */
export const formatEpochDate = (time: Time) => inFormat('D MMM, YYYY', time).toUpperCase();

/** "05-Mar-2026", for the names of files. */
export const fileDate = (time: Time) => inFormat('DD-MMM-YYYY', time);
