import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';

dayjs.extend(relativeTime);
dayjs.extend(updateLocale);
dayjs.updateLocale('en', {
  relativeTime: {
    future: 'in %s',
    past: '%s',
    s: 'now',
    m: '1m',
    mm: '%dm',
    h: '1h',
    hh: '%dh',
    d: '1d',
    dd: '%dd',
    M: '1mo',
    MM: '%dmo',
    y: '1y',
    yy: '%dy',
  },
});

/** The age of a time, as "now", "5m", "3d" or "2y"; empty when there is no time. */
export function abbreviatedFromNow(time: string | number | Date | null | undefined) {
  const moment = dayjs(time ?? null);
  // A clock may be a little behind the backend's: that is "now", not "in now".
  const isAhead = moment.diff() > 45_000;
  return moment.isValid() ? moment.fromNow(!isAhead) : '';
}
