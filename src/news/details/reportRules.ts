export const reportReasons = ['Fake', 'Inappropriate', 'Other'] as const;

export type ReportReason = (typeof reportReasons)[number];

const MOST_WORDS = 30;
const FEWEST_LETTERS = 3;

export const isShortEnough = (text: string) => text.trim().split(/\s+/).length <= MOST_WORDS;

/** Only "Other" has to be explained. */
export const isComplete = (reason: ReportReason | undefined, text: string) =>
  reason !== undefined && (reason !== 'Other' || text.trim().length >= FEWEST_LETTERS);
