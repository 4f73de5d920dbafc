/**
 * Questions by the name of their chapter. The parts of a question are its text, the right option, the wrong ones and,
 * last, why the answer is right.
 */
export type Chapters = Record<string, string[]>;
