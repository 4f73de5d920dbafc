import type { DeleteReason } from './api';

/** A deletion that has been asked for, with the time it had left when that was heard. */
export type Countdown = { timeLeft: number; since: number };

/** Milliseconds left, counted down by whole seconds; 0 at the end. */
export const timeLeftAt = (now: number, { timeLeft, since }: Countdown) =>
  Math.max(0, timeLeft - Math.floor((now - since) / 1000) * 1000);

/** As "71hrs 05mins 09secs"; the hours do not stop at a day. */
export function formatTimeLeft(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  const [hours, minutes, rest] = [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) =>
    String(Math.floor(part)).padStart(2, '0'),
  );
  return `${hours}hrs ${minutes}mins ${rest}secs`;
}

/** Whether a reason says enough: "OTHER" needs some words. */
export const isComplete = (reason: DeleteReason | undefined, text: string) =>
  reason !== undefined && (reason !== 'OTHER' || text.trim().length >= 2);
