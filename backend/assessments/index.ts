/*
 * Assembles the assessment part of the backend: it creates the clock, the book and the helpers,
 * fills the book with seed data and then registers the groups of routes on the app. They all work
 * on the same book, so what one group changes the others see. The caller gets back the means to
 * move the clock and to require faces.
 */
import type { Hono } from 'hono';
import type { Files } from '../files';
import type { Article } from '../news/articles';
import type { People } from '../people';
import type { School } from '../school';
import type { Sessions } from '../sessions';
import { createAccess } from './access';
import { addAttempts } from './attempts';
import { addAuthoring } from './authoring';
import { createBook } from './book';
import { createCandidates } from './candidates';
import { createClock } from './clock';
import { addDownload } from './download';
import { addLists } from './lists';
import { addNewsQuestions, createNewsQuestions } from './newsQuestions';
import { seed } from './seed';

type Surroundings = { people: People; files: Files; articles: Article[]; school: Omit<School, 'orders'> };

/** Writing and taking assessments. Gives what a test or a demonstration can order. */
export function addAssessments(app: Hono, { people, files, articles, school }: Surroundings, sessions: Sessions) {
  const { curriculum, faculty, schools } = school;
  const clock = createClock();
  const book = createBook(clock);
  const news = createNewsQuestions(articles);
  const candidates = createCandidates(people);
  const access = createAccess(people, faculty, candidates, sessions);
  // Has to come before the next loop, which reads the authors from the assessments that seeding
  // has put into the book.
  seed(book, { curriculum, news, candidates, files });
  // Whoever wrote a seeded assessment is entered among the authors of the faculty.
  for (const { facultyId } of book.assessments) faculty.authors.add(facultyId);

  addNewsQuestions(app, news, sessions);
  addAuthoring(app, { book, access, files, news, schools, faculty, curriculum }, sessions);
  addLists(app, { book, access, candidates, schools, faculty }, sessions);
  addDownload(app, book, access, schools, sessions);
  const { requireFaces } = addAttempts(app, { book, access, schools, faculty }, sessions);
  return { moveClock: clock.move, requireFaces };
}
