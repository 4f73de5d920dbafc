import { useEffect, useState } from 'react';
import { formatTime } from './TimeLeft';

type Timed = {
  id: string;
  assignmentStatus: string;
  startTime?: number;
  endDate?: number;
};

/** How long a countdown stands at zero before the status changes. */
const LINGERS = 3000;

/** Each second anew, while there is something to count. */
function useNow(counts: boolean) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!counts) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [counts]);
  return now;
}

/**
 * The status of an assessment, which changes by itself when its countdown has run out: once, until the backend tells
 * another. `countdown` is that to the start of a scheduled assessment, or to the end of a live one.
 */
export function useStatus({ id, assignmentStatus, startTime, endDate }: Timed) {
  const asLoaded = `${id} ${assignmentStatus}`;
  const [over, setOver] = useState<string>();
  const hasTurned = over === asLoaded;
  const next = assignmentStatus === 'SCHEDULE' ? 'LIVE' : 'COMPLETED';
  const status = hasTurned ? next : assignmentStatus;
  const counts = status !== 'COMPLETED' && status !== 'DRAFT';

  const now = useNow(counts);
  const left = (status === 'SCHEDULE' ? startTime : endDate) ?? Number.NaN;
  const countdown = formatTime(left - now) || '00:00:00';
  const isOver = counts && left - now < 1000;

  useEffect(() => {
    if (!isOver || hasTurned) return;
    const timer = setTimeout(() => setOver(asLoaded), LINGERS);
    return () => clearTimeout(timer);
  }, [isOver, hasTurned, asLoaded]);

  return { status, countdown, hasTurned };
}
