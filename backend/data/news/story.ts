/**
 * What several articles are told from. Words in braces are filled in: from the story's own lists, or with a place,
 * a school or a person.
 */
export type Story = {
  headers: [string, string];
  /** The first sentences open every article; of the others, each article leaves one out. */
  summary: [string, string, string, string];
  subCategory: string;
  tags: string[];
  words?: Record<string, string[]>;
  /** Asks for something that the first sentences or both headers tell. */
  question: {
    text: string;
    answer: string;
    /** Needed where the answer has no words in braces: else these are filled in otherwise, from lists of four and more. */
    wrong?: [string, string, string];
  };
};
