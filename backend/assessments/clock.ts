export type Clock = ReturnType<typeof createClock>;

/** The time by which assessments open and close. It can be moved, so that nobody has to wait for them. */
export function createClock() {
  let ahead = 0;
  return {
    now: () => Date.now() + ahead,
    /** Back with a negative number. */
    move(seconds: number) {
      ahead += seconds * 1000;
    },
  };
}
