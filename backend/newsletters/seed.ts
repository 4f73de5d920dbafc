/*
 * Fills the backend with demo newsletters and with pupils who have answered them. The
 * configurations go in first, dated back from today; catchUp then returns the issues that follow
 * from them, and attempts are submitted for those with a quiz. Nothing is random: who answers, and
 * how well, is computed from positions in the lists, so the same lists give the same picture after
 * every start.
 */
import { accounts } from '../data/accounts';
import { configData, leftOpen } from '../data/newsletters/configs';
import type { Article } from '../news/articles';
import type { Access } from './access';
import type { Birthdays } from './birthdays';
import type { Configs } from './configs';
import type { Issue, Issues } from './issues';
import type { Quiz } from './quiz';

const DAY = 24 * 60 * 60 * 1000;
const school = accounts.institute.user.id;
const { userId: mira } = accounts.candidate.user;

type Books = { configs: Configs; issues: Issues; quiz: Quiz; birthdays: Birthdays; access: Access };

function setUp({ configs, birthdays, access }: Books, articles: Article[], now: number) {
  for (const [index, data] of configData.entries()) {
    const { age, readers, isStopped, birthdays: celebrated = 0, ...content } = data;
    // The day lies the given number of days back, at five in the morning local time.
    const createTime = new Date(now - age * DAY).setHours(5, 0, 0, 0);
    const isCustom = content.frequency === 'CUSTOM';
    // A custom newsletter and the birthdays look at the fourteen days before its creation.
    const startTime = createTime - 14 * DAY;
    // Twice as many articles as the newsletter needs, none newer than the newsletter itself. A
    // custom one recommends them all and picks every second: with an articleCount of 3, up to 6
    // are suggested, and places 0, 2 and 4 are chosen.
    const suggested = articles
      .filter((each) => each.createTime <= createTime && content.categories.includes(each.category))
      .slice(0, content.articleCount * 2)
      .map(({ _id }) => _id);
    // With issuedUntil at the time of creation, everything due since then is still to be issued.
    configs.all.push({
      ...content,
      id: `newsletter-${index + 1}`,
      instituteId: school,
      createTime,
      issuedUntil: createTime,
      startNewsLetter: !isStopped,
      edit: true,
      emails: access.emailsOf(school).slice(0, readers),
      announcement: content.announcements.length > 0,
      executionDay: isCustom || content.frequency === 'MONTHLY' ? createTime : undefined,
      executionTime: content.executionTime ?? { hours: 12, minutes: 0, seconds: 0 },
      customNewsletterData: isCustom
        ? {
            startTime,
            endTime: createTime,
            articleIds: suggested.filter((_, place) => place % 2 === 0),
            recommendedArticleIds: suggested,
          }
        : undefined,
      birthdayWishUserId: birthdays
        .between(school, content.studentClass, startTime, createTime)
        .slice(0, celebrated)
        .map(({ userId }) => userId),
    });
  }
}

/** Some know much, some little, and some leave a question out. */
function answerLike(place: number, issue: Issue, quiz: Quiz) {
  const answers = quiz.questionsOf(issue).flatMap(({ id, correctOption, options }, index) => {
    // A number from 0 to 9 that differs by pupil and question. Below a limit of 4 to 8, depending
    // on the place, the answer is right. For place 2 and index 1 it is 79 % 10 = 9, so that
    // question is left out; the first question never is, which keeps an attempt from being empty.
    const luck = (place * 31 + index * 17) % 10;
    if (luck === 9 && index > 0) return [];
    // A wrong answer is the option after the right one, starting again at 1: of 4 options, 2
    // becomes 3 and 4 becomes 1. This relies on option ids that count from 1.
    return [[id, luck < 4 + (place % 5) ? correctOption : (correctOption % options.length) + 1]];
  });
  return Object.fromEntries(answers);
}

/** Sets the school's newsletters up; what they have issued until today follows from that. */
export function seed(books: Books, articles: Article[]) {
  const { issues, quiz, birthdays } = books;
  const now = Date.now();
  // Must come before catchUp, which has nothing of these newsletters to issue until they are set
  // up.
  setUp(books, articles, now);
  const withQuiz = issues.catchUp().filter(({ qna }) => qna);
  const miras = withQuiz.filter(({ studentClass }) => studentClass.includes('EIGHT'));
  for (const [age, issue] of withQuiz.entries()) {
    const pupils = birthdays
      .pupils(school)
      .filter(({ studentClass = '' }) => issue.studentClass.includes(studentClass));
    for (const [place, { userId }] of pupils.entries()) {
      // Mira leaves the first issues for her class open, as many as leftOpen says, so there is
      // something to answer in the demo. Of the others, one in five takes part in the first issue
      // of the list, two in the second and three in those after it.
      const hasAnswered = userId === mira ? miras.indexOf(issue) >= leftOpen : (place + age) % 5 < Math.min(age + 1, 3);
      // Now and then, everybody forgets.
      if (hasAnswered && (place * 7 + age) % 11 > 0) issues.submit(issue, userId, answerLike(place + age, issue, quiz));
    }
  }
}
