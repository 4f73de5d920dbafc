/**
 * The moment whose day is the first of an assessment. `startDate` is a midnight where the author was: further west that is
 * still the day before.
 */
export const startOf = ({ startDate, startTime }: { startDate?: number; startTime?: number }) => startTime || startDate;
