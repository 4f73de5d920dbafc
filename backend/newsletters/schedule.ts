/*
 * Works out at which moments a newsletter falls due within a span of time. It walks through the
 * span day by day, in the server's local time, and keeps the days that suit the frequency, each at
 * the configured time of day.
 */
import type { Config } from './configs';

const days = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

/** A month without the chosen day has its issue on the last one. */
function isMonthDay(day: Date, chosen: number) {
  // Day 0 of the next month is the last of this one. With the 31st chosen, April gives min(30,
  // 31), so its issue comes on the 30th.
  const last = new Date(day.getFullYear(), day.getMonth() + 1, 0).getDate();
  return day.getDate() === Math.min(last, new Date(chosen).getDate());
}

/** When issues are due after `from`, up to and including `to`. */
export function timesBetween(config: Config, from: number, to: number) {
  const { frequency, scheduleDays = [], executionDay = 0, executionTime } = config;
  // A custom newsletter without a day is due at once.
  if (frequency === 'CUSTOM' && !executionDay) return [to];

  const isDue = (day: Date) => {
    if (frequency === 'MONTHLY') return isMonthDay(day, executionDay);
    if (frequency === 'CUSTOM') return day.toDateString() === new Date(executionDay).toDateString();
    return scheduleDays.includes(days[day.getDay()] ?? '');
  };
  const { hours, minutes, seconds } = executionTime ?? { hours: 0, minutes: 0, seconds: 0 };
  const times: number[] = [];
  const day = new Date(from);
  for (day.setHours(0, 0, 0, 0); day.getTime() <= to; day.setDate(day.getDate() + 1)) {
    // The start is left out and the end included, so spans that follow one another do not yield
    // the same time twice.
    const time = new Date(day).setHours(hours, minutes, seconds, 0);
    if (isDue(day) && time > from && time <= to) times.push(time);
  }
  return times;
}
