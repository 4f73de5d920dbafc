/**
 * Keeps a fixed table that ties a user at a school to a list of classes, with one row for each
 * user. Nothing here filters or looks anything up: the rows are exported as they stand, those with
 * a state included, and these still carry their full class list. Whoever wants only the current
 * members therefore has to look at the state as well as at the school and the class.
 */
type Membership = {
  /**
   * A plain string, so the compiler accepts a misspelled school. A class name recurs across
   * schools, so it identifies a class only together with this.
   */
  school: string;
  /** A user id without "user-". */
  user: string;
  /**
   * Lists each class by itself, not as a range: FIVE, SEVEN, EIGHT leaves out SIX. Users may share
   * a class, as tomas-faculty and jonas do with FIVE, and a class may also stand in the earlier
   * list.
   */
  classes: string[];
  /** The classes of an earlier period. */
  before?: string[];
  /**
   * Left out on a row that is neither disabled nor deleted, so a check has to treat undefined as
   * the normal case.
   */
  state?: 'disabled' | 'deleted';
};

/** Who reads the posts of which classes before everybody else does. */
export const committee: Membership[] = [
  { school: 'riverbend', user: 'tomas-faculty', classes: ['FIVE', 'SEVEN', 'EIGHT'], before: ['EIGHT'] },
  { school: 'riverbend', user: 'erik-faculty', classes: ['THREE', 'FOUR', 'FIVE', 'SIX'] },
  {
    school: 'riverbend',
    user: 'rohini-kulkarni',
    classes: ['NINE', 'TEN'],
    before: ['NINE', 'TEN', 'ELEVEN', 'TWELVE'],
  },
  { school: 'riverbend', user: 'jonas', classes: ['FIVE'] },
  { school: 'riverbend', user: 'thomas-okafor', classes: ['TEN'] },
  { school: 'riverbend', user: 'deepa-krishnan', classes: ['ELEVEN', 'TWELVE'], state: 'disabled' },
  { school: 'riverbend', user: 'sofia-marino', classes: ['FIVE'], before: ['FOUR'], state: 'disabled' },
  // Teaches at another school by now.
  { school: 'riverbend', user: 'hugh-barrett', classes: ['SEVEN', 'EIGHT'], state: 'disabled' },
  { school: 'riverbend', user: 'vikram-chauhan', classes: ['NINE', 'TEN'] },
  { school: 'riverbend', user: 'lukas-brandt', classes: ['TEN'], state: 'deleted' },
  { school: 'lakeside', user: 'anika-lakeside-faculty', classes: ['THREE', 'FIVE', 'SEVEN', 'EIGHT', 'TEN'] },
  { school: 'lakeside', user: 'george-thomas', classes: ['NINE', 'TEN', 'ELEVEN', 'TWELVE'] },
  { school: 'banyan', user: 'anika-banyan-faculty', classes: ['ONE', 'TWO', 'SIX', 'SEVEN', 'EIGHT'] },
  { school: 'banyan', user: 'amina-yusuf', classes: ['NINE', 'TEN', 'ELEVEN', 'TWELVE'], state: 'disabled' },
];
