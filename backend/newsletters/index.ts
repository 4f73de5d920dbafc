/*
 * Puts the newsletter feature together and adds its routes to the app. The stores are built from
 * one another: issues need the configurations and birthdays, and the quiz needs the issues. They
 * are then seeded and handed to the page modules, which thereby work on the same instances.
 */
import type { Hono } from 'hono';
import { createCandidates } from '../assessments/candidates';
import { createNewsQuestions } from '../assessments/newsQuestions';
import type { Files } from '../files';
import type { Article } from '../news/articles';
import type { FindReader } from '../news/readers';
import type { People } from '../people';
import type { School } from '../school';
import type { Sessions } from '../sessions';
import { createAccess } from './access';
import { createBirthdays } from './birthdays';
import { addConfigPages } from './configPages';
import { addIssuePages } from './issuePages';
import { createIssues } from './issues';
import { addLayouts } from './layouts';
import { createQuiz } from './quiz';
import { addQuizPages } from './quizPages';
import { seed } from './seed';

/**
 * The orders are left out of the school, so nothing here can come to depend on them.
 */
type Surroundings = {
  people: People;
  files: Files;
  articles: Article[];
  findReader: FindReader;
  school: Omit<School, 'orders'>;
};

/** A school's newsletters, from setting them up to who has read them. Gives what a test or a demonstration can order. */
export function addNewsletters(app: Hono, surroundings: Surroundings, sessions: Sessions) {
  const { people, articles, school } = surroundings;
  const { schools, newsletters: configs } = school;
  const access = createAccess(people, sessions);
  const news = createNewsQuestions(articles);
  const candidates = createCandidates(people);
  const birthdays = createBirthdays(people, candidates);
  const issues = createIssues(configs, articles, birthdays, schools);
  const quiz = createQuiz(issues, birthdays, news);
  // Seeding fills the very stores that the pages below are given, so it has to follow their
  // creation.
  seed({ configs, issues, quiz, birthdays, access }, articles);

  const books = { ...surroundings, schools, access, news, candidates, configs, birthdays, issues, quiz };
  addConfigPages(app, books, sessions);
  // Calling addLayouts also registers the layout routes, so it must run once per app; only the
  // issue pages need what it returns.
  addIssuePages(app, { ...books, layouts: addLayouts(app, schools, surroundings.files, sessions) }, sessions);
  addQuizPages(app, books, sessions);
  return { issueNewsletters: issues.issueNow };
}
