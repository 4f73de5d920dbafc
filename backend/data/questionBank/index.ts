import { juniors } from './juniors';
import { middle } from './middle';
import { seniors } from './seniors';

/** What the teachers of Riverbend School have written. */
export const written = [...juniors, ...middle, ...seniors];

/** Chapters of which a teacher has taken all questions of the library. */
export const adopted = [
  { by: 'tomas-faculty', studentClass: 'EIGHT', topic: 'Separating mixtures' },
  { by: 'rukmini-hegde', studentClass: 'TEN', topic: 'Matter' },
];

/** The files that were fetched, the newest first; the questions are the first ones of the topics. */
export const fetched = [
  { by: 'tomas-faculty', studentClass: 'EIGHT', topics: ['Sound', 'Friction', 'Cells'], questions: 10, daysAgo: 2 },
  { by: 'riverbend', studentClass: 'TEN', topics: ['Electricity', 'Heredity'], questions: 6, daysAgo: 5 },
  { by: 'tomas-faculty', studentClass: 'EIGHT', topics: ['Light and shadows'], questions: 5, daysAgo: 9 },
  { by: 'erik-faculty', studentClass: 'EIGHT', topics: ['Triangles'], questions: 4, daysAgo: 12 },
  { by: 'deepa-krishnan', studentClass: 'TEN', topics: ['Probability', 'Trigonometry'], questions: 6, daysAgo: 16 },
  { by: 'rohini-kulkarni', studentClass: 'SIX', topics: ['Formal letters'], questions: 3, daysAgo: 21 },
  { by: 'riverbend', studentClass: 'ELEVEN', topics: ['Work and energy'], questions: 3, daysAgo: 26 },
  { by: 'tomas-faculty', studentClass: 'FIVE', topics: ['Our body', 'Water'], questions: 8, daysAgo: 33 },
  { by: 'dominic-fernando', studentClass: 'SIX', topics: ['Passwords'], questions: 3, daysAgo: 40 },
  { by: 'erik-faculty', studentClass: 'FIVE', topics: ['Time', 'Money'], questions: 6, daysAgo: 47 },
  { by: 'esther-muthoni', studentClass: 'NINE', topics: ['Poetry and its devices'], questions: 3, daysAgo: 55 },
  { by: 'riverbend', studentClass: 'EIGHT', topics: ['Magnets', 'Sound'], questions: 8, daysAgo: 64 },
];

/** Who has practised already, by user id, with how many questions. */
export const practised = { 'user-mira': 14, 'user-jonas': 4, 'user-helena': 6, 'user-noor': 9 };
