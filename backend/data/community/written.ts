/** What somebody has written for one occasion: plain text, or with one kind of file. */
export type Written = {
  text: string;
  /** Under /images/community. */
  pictures?: string[];
  film?: true;
  /** An article's headline. */
  headline?: string;
  /** A document's title, and its file. */
  document?: { title: string; file: 'science-fair' | 'school-magazine' | 'exam-planner' };
};
