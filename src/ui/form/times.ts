// A time of day is a text as "14:05".

const twoDigits = (count: number) => String(count).padStart(2, '0');
const hourOf = (time: string) => Number(time.slice(0, 2));

/** "2:05 PM" for "14:05"; nothing for nothing. */
export const timeInWords = (time: string) =>
  time && `${hourOf(time) % 12 || 12}:${time.slice(3)} ${hourOf(time) < 12 ? 'AM' : 'PM'}`;

/**
 * What the hour, the minute and the half of the day can be changed to, each with the time that this makes. Nothing
 * before the earliest time is among them: a half or an hour that begins before it leads to the first time in it.
 */
export function timeChoices(time: string, earliest: string) {
  const hour = hourOf(time);
  const minute = time.slice(3);
  const half = hour < 12 ? 0 : 12;
  const choice = (label: string, newHour: number, newMinute = minute) => {
    const value = `${twoDigits(newHour)}:${newMinute}`;
    return { label, value: value < earliest ? earliest : value };
  };

  return {
    hours: Array.from({ length: 12 }, (_, index) => half + index)
      .filter((each) => each >= hourOf(earliest))
      .map((each) => choice(String(each % 12 || 12), each)),
    minutes: Array.from({ length: 60 }, (_, index) => twoDigits(index))
      .filter((each) => `${time.slice(0, 2)}:${each}` >= earliest)
      .map((each) => choice(each, hour, each)),
    halves: [choice('AM', hour % 12), choice('PM', (hour % 12) + 12)].slice(hourOf(earliest) < 12 ? 0 : 1),
  };
}
