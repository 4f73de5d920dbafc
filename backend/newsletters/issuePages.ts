/*
 * Serves the newsletters that have gone out: as a list, as the articles of one issue, and as a
 * PDF. The list and the lookup by slug both go through the issue store's catch-up, so a mere read
 * can first create issues that have become due. The first two routes need a signed-in user and
 * check access to the school. The PDF is written from plain data by a separate document script.
 */
import type { Hono } from 'hono';
import { isGiven, pageOf } from '../community/lists';
import { pictureAt, writeDocument } from '../documents';
import type { Files } from '../files';
import type { FindReader } from '../news/readers';
import { success } from '../replies';
import type { Schools } from '../school/schools';
import type { Sessions } from '../sessions';
import type { Access } from './access';
import type { Issue, Issues } from './issues';
import type { Layouts } from './layouts';
import type { Quiz } from './quiz';

type Surroundings = {
  issues: Issues;
  quiz: Quiz;
  layouts: Layouts;
  schools: Schools;
  access: Access;
  files: Files;
  findReader: FindReader;
};

/**
 * The en-US order would give 'Mar 5, 2024'; dateOf takes the parts by their type and joins them as
 * '5 Mar 2024'. Two times count as the same day when these texts are equal.
 */
const day = new Intl.DateTimeFormat('en-US', { day: 'numeric', month: 'short', year: 'numeric' });
const dateOf = (time: number) => {
  const {
    day: number,
    month,
    year,
  } = Object.fromEntries(day.formatToParts(time).map(({ type, value }) => [type, value]));
  return `${number} ${month} ${year}`;
};

/** The days that an issue tells of. */
export const daysOf = ({ since, createTime }: Issue) =>
  dateOf(since) === dateOf(createTime) ? dateOf(createTime) : `${dateOf(since)} - ${dateOf(createTime)}`;

/** The newsletters that have gone out. */
export function addIssuePages(app: Hono, books: Surroundings, { signedIn }: Sessions) {
  const { issues, quiz, layouts, schools, access, files, findReader } = books;

  app.get('/daily-news/list', signedIn, (context) => {
    const { instituteId, fromDate, toDate, studentClass } = context.req.query();
    const school = schools.find(instituteId);
    const reader = access.reader(context, school);
    // An absent, unreadable or zero bound leaves that side open: fromDate=0 and toDate=0 together
    // let every date through. Both bounds are inclusive.
    const [from, to] = [Number(fromDate) || 0, Number(toDate) || Number.POSITIVE_INFINITY];
    const list = issues
      .catchUp()
      .filter((each) => each.instituteId === school && each.createTime >= from && each.createTime <= to)
      .filter((each) => !isGiven(studentClass) || each.studentClass.includes(studentClass));
    // Counts and status are worked out from the attempts as they stand, so they change after each
    // submission without anything being stored on the issue.
    const show = (issue: Issue) => ({
      id: issue.id,
      slug: issue.slug,
      showSlug: `-${issue.slug}`,
      date: dateOf(issue.createTime),
      biffurcatedDate: daysOf(issue),
      studentClass: issue.studentClass,
      qnaSubmitCount: issues.attemptsAt(issue).length,
      qnaCanidateStatus: quiz.statusFor(issue, reader),
      qnaDetailShow: issue.qna,
      birthdayWishesShow: issue.birthdays.length > 0,
      announcementShow: issue.announcements.length > 0,
    });
    return context.json(success(pageOf(context, list, show)));
  });

  app.get('/daily-news/related/articles', signedIn, (context) => {
    const issue = issues.find(context.req.query('slug'));
    // The school is known only from the issue, so the check has to follow the lookup.
    access.checkAtSchool(context, issue.instituteId);
    // There may be several user ids here; an article is marked as saved if any one of them has
    // saved it.
    const saves = access.savers(context).flatMap((userId) => findReader(userId).saves);
    // Without listenNews the s3url is undefined, which JSON leaves out, so the articles arrive
    // without clips.
    return context.json(
      success(
        issue.articles.map((article) => ({
          ...article,
          s3url: issue.listenNews ? article.s3url : undefined,
          isSaved: saves.includes(article._id),
        })),
      ),
    );
  });

  /** Phones load files without a token: whoever has the link can read the newsletter. */
  app.get('/daily-news/download', async (context) => {
    const issue = issues.find(context.req.query('slug'));
    // The layout is looked up at each download, so a changed layout also alters the PDFs of older
    // issues.
    const layout = layouts.inUse(issue.instituteId);
    // The script runs as a worker, so it gets only data that can be copied to it: names, texts and
    // resolved pictures, no stores or functions.
    const data = await writeDocument('newsletters/issue.mjs', {
      school: schools.profile(issue.instituteId).name,
      days: daysOf(issue),
      layout: { ...layout, logo: layout.logo && pictureAt(layout.logo, files) },
      articles: issue.articles.map(({ header, summary, category, name, imageUrl }) => ({
        header,
        summary,
        about: `${category}  |  ${name}`,
        picture: pictureAt(imageUrl, files),
      })),
      announcements: issue.announcements,
      birthdays: quiz.birthdaysIn(issue).map(({ username }) => username),
      birthdayWishesMessage: issue.birthdayWishesMessage,
    });
    // The slug has served to find the issue, but the file is named after the issue's own slug,
    // without any school prefix from the address.
    return context.body(data, 200, {
      'Content-Type': 'application/pdf',
      'Content-Disposition': `attachment; filename="${issue.slug}.pdf"`,
    });
  });
}
