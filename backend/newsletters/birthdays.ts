/*
 * Gives pupils made-up birthdays and finds those whose birthday falls within a range of days. A
 * date is assigned when a pupil is first asked about and then kept, so it stays the same for as
 * long as the object lives.
 */
import type { Candidate, Candidates } from '../assessments/candidates';
import type { People } from '../people';

/** Days since the last birthday, within each class: there is nearly always somebody to congratulate. */
const daysSince = [1, 3, 6, 10, 15, 21, 28, 36, 45, 55, 70, 95, 130, 180, 240, 300];

/** Whose birthday is when. */
export function createBirthdays(people: People, candidates: Candidates) {
  const today = new Date();
  const places = new Map<string, number>();
  const dates = new Map<string, Date>();

  // Pupils of a class take the entries of daysSince in the order in which they are first asked
  // about. The seventeenth gets 16 % 16 = 0 and shares the first one's day.
  function dateOf({ userId, studentClass = '' }: Candidate) {
    const known = dates.get(userId);
    if (known) return known;
    const place = places.get(studentClass) ?? 0;
    places.set(studentClass, place + 1);
    const back = daysSince[place % daysSince.length] ?? 0;
    // Date carries a day below 1 back into earlier months, so the 5th minus 10 days is a valid
    // date.
    const date = new Date(today.getFullYear(), today.getMonth(), today.getDate() - back);
    dates.set(userId, date);
    return date;
  }

  const pupils = (school: string) =>
    [...people.profiles.user.flatMap(({ userId }) => candidates.find(userId) ?? []), ...candidates.others].filter(
      ({ instituteId, hasLeft }) => instituteId === school && !hasLeft,
    );

  return {
    pupils,
    /** Those with a birthday from the first day to the last, in whatever year. */
    between(school: string, classes: string[], from: number, to: number) {
      const [first, last] = [new Date(from).setHours(0, 0, 0, 0), new Date(to).setHours(23, 59, 59, 999)];
      // A range from 28 December to 3 January touches two years, and a birthday on 2 January falls
      // within it only in the second.
      const years = [new Date(first).getFullYear(), new Date(last).getFullYear()];
      return pupils(school)
        .filter(({ studentClass = '' }) => classes.includes(studentClass))
        .filter((pupil) => {
          const date = dateOf(pupil);
          // The birthday is moved into the years of both ends. A range of more than 366 days
          // contains all birthdays, so it passes without this comparison.
          const falls = years.map((year) => new Date(year, date.getMonth(), date.getDate()).getTime());
          return last - first > 366 * 24 * 60 * 60 * 1000 || falls.some((time) => time >= first && time <= last);
        });
    },
  };
}

export type Birthdays = ReturnType<typeof createBirthdays>;
