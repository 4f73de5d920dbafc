/*
 * Makes multiple-choice questions out of news articles and offers them over two routes. One
 * suggests questions for chosen categories and a range of days, the other fetches them by article
 * id. The question is worked out from the article whenever it is asked for, so the article's id
 * serves as the question's id and nothing else has to be stored.
 */
import type { Hono } from 'hono';
import type { Attachment } from '../files';
import type { Article } from '../news/articles';
import { questionAbout } from '../news/questions';
import { refuse, success } from '../replies';
import { readRecord } from '../requests';
import type { Sessions } from '../sessions';
import { textsIn } from '../values';
import type { Question } from './assessment';

export type NewsQuestions = ReturnType<typeof createNewsQuestions>;

/**
 * The id is derived from the article's, and findPicture rebuilds it in the same way to find the
 * article again. Both must use the same prefix.
 */
const pictureOf = ({ _id, imageUrl, createTime }: Article) => ({
  id: `picture-${_id}`,
  attachmentUrl: imageUrl,
  attachmentType: 'IMAGE',
  createTime,
});

/** Questions about the articles of the news. */
export function createNewsQuestions(articles: Article[]) {
  const suggest = (article: Article) => {
    // The answer comes as text and is turned into a number counted from 1: the third option gives
    // correctOption 3.
    const { question, options, answer } = questionAbout(article);
    return {
      _id: article._id,
      header: article.header,
      question,
      options,
      correctOption: options.indexOf(answer) + 1,
      comment: article.summary,
      category: article.category,
      createTime: article.createTime,
      attachment: pictureOf(article),
    };
  };
  // Both ends of the range count. The order of the articles is kept, so whoever cuts the result
  // short gets those that stand first in that list.
  const newest = (categories: string[], from: number, to: number) =>
    articles.filter(
      ({ category, createTime }) => categories.includes(category) && createTime >= from && createTime <= to,
    );

  return {
    suggest,
    newest,
    find: (id: string) => articles.find(({ _id }) => _id === id),
    findPicture(id: string): Attachment | undefined {
      const article = articles.find(({ _id }) => `picture-${_id}` === id);
      return article && pictureOf(article);
    },
    toQuestion(article: Article): Question {
      const { _id, question, options, correctOption, comment, attachment } = suggest(article);
      // Ids count from 1 as correctOption does, so the two can be compared directly when an answer
      // is marked.
      const numbered = options.map((text, index) => ({ id: index + 1, question: text }));
      return { id: _id, questionText: question, options: numbered, correctOption, comment, attachment };
    },
  };
}

export function addNewsQuestions(app: Hono, news: NewsQuestions, { signedIn }: Sessions) {
  /** Twice as many as are needed, to choose from. */
  app.post('/daily-news/recommended/data', signedIn, async (context) => {
    const { categories, articleCount, startTime, endDate, endTime } = await readRecord(context);
    // Categories are compared exactly in newest, so the names sent are brought to upper case
    // first.
    const names = textsIn(categories).map((name) => name.toUpperCase());
    const count = Number(articleCount);
    if (names.length === 0) refuse(400, 'categories are missing');
    if (!Number.isInteger(count) || count < 1) refuse(400, 'articleCount is not a number');
    // A newsletter names the last day, an assessment its last moment.
    const [from, to] = [Number(startTime), endDate ? Number(endDate) : new Date(Number(endTime)).setHours(24)];
    // Written as a negation so that a missing or unreadable time is refused too: it becomes NaN,
    // and no comparison with NaN holds.
    if (!(from <= to)) refuse(400, 'The range of days is wrong');
    return context.json(
      success(
        news
          .newest(names, from, to)
          .slice(0, count * 2)
          .map(news.suggest),
      ),
    );
  });

  app.get('/daily-news/get/articles', signedIn, (context) => {
    const ids = (context.req.query('articleIds') ?? refuse(400, 'articleIds is missing')).split(',');
    // Ids without an article are skipped, and the others keep the order in which they were asked
    // for.
    return context.json(success(ids.flatMap((id) => news.find(id) ?? []).map(news.suggest)));
  });
}
