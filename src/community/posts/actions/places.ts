/** How the actions of a post behave, by where they are started; times in milliseconds. */
type Place = {
  /** Until the first dialog opens: what it is started from closes before. */
  opensAfter: number;
  /** From the edit dialog's closing to the question whether to give up the text. */
  asksAfter: number;
  /** From its closing to the message that it worked. */
  tellsAfter: number;
  /** How long what is wrong with a field stays on show. */
  errorsLast: number;
  /** Typing a title clears the errors, as typing the text does. */
  titleClearsErrors?: boolean;
  /** A post that is reviewed again goes out of sight. */
  hidesReviewed?: boolean;
  /** A change hands a pending post in again. */
  appeals?: boolean;
};

export type PlaceName = 'feed' | 'details' | 'pending';

export const places: Record<PlaceName, Place> = {
  feed: { opensAfter: 0, asksAfter: 1000, tellsAfter: 1000, errorsLast: 3000, hidesReviewed: true },
  details: {
    opensAfter: 0,
    asksAfter: 500,
    tellsAfter: 0,
    errorsLast: Number.POSITIVE_INFINITY,
    titleClearsErrors: true,
  },
  pending: {
    opensAfter: 800,
    asksAfter: 500,
    tellsAfter: 500,
    errorsLast: Number.POSITIVE_INFINITY,
    appeals: true,
  },
};
