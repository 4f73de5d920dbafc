import type { Chapters } from './chapters';
import { maths } from './maths';
import { chemistry, computer, english, physics, social } from './others';
import { science } from './science';

/** The question library, by subject. */
export const libraryData: Record<string, Chapters> = {
  chemistry,
  computer,
  english,
  maths,
  physics,
  science,
  social,
};
