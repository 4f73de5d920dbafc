import dayjs from 'dayjs';

/** The day of an article, as "16 NOV, 2023"; an empty text when it has no usable time. */
export function formatEpochDate(time: number | string | undefined) {
  const date = dayjs(Number.parseInt(String(time), 10));
  return date.isValid() ? date.format('D MMM, YYYY').toUpperCase() : '';
}
