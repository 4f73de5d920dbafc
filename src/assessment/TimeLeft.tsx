import { useEffect, useState } from 'react';
import { DialogText } from '@/ui/DialogText';

const SECOND = 1000;
const DAY = 24 * 60 * 60;

/** "3 days" while whole days are left, then "02:05:07", and nothing once the time is over. */
export function formatTime(milliseconds: number) {
  const seconds = Math.floor(milliseconds / SECOND);
  if (!(seconds > 0)) return '';
  const days = Math.floor(seconds / DAY);
  if (days > 0) return `${days} ${days > 1 ? 'days' : 'day'}`;
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}

/** Counts down to the end of an assessment. */
export function TimeLeft({ endDate }: { endDate: string | number }) {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, []);

  const time = formatTime(new Date(endDate).getTime() - now);
  return <DialogText>{time && `Time left: ${time}`}</DialogText>;
}
