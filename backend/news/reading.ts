/*
 * Records views, bookmarks and abuse reports on the reader object that findReader returns. Each
 * route checks the sent fields before it changes anything, so a refused request leaves the reader
 * as it was. Views are accepted from visitors, while bookmarks and reports need a user id.
 */
import type { Hono } from 'hono';
import { refuse } from '../replies';
import { type Fields, readFields, required } from '../requests';
import type { Article } from './articles';
import { type FindReader, isVisitor, putFirst } from './readers';
import { answer } from './replies';

/** What readers do with one article. */
export function addReading(app: Hono, articles: Article[], findReader: FindReader) {
  const ids = new Set(articles.map(({ _id }) => _id));
  // Refuses ids that belong to no article, so the reader's lists hold only ids that can be looked
  // up.
  const articleOf = ({ articleId }: Fields) => {
    const id = required(articleId, 'articleId');
    return ids.has(id) ? id : refuse(404, 'No such article');
  };
  // A visitor's reader is thrown away after the request, so a bookmark or report without a user
  // would be lost. It is refused instead.
  const readerOf = ({ userId }: Fields) => (isVisitor(userId) ? refuse(400, 'userId is missing') : findReader(userId));

  app.post('/recommend/users/article-view/', async (context) => {
    const sent = await readFields(context);
    // Visitors read, too.
    const reader = findReader(sent.userId);
    const id = articleOf(sent);
    required(sent.createTime, 'createTime');
    const eventType = required(sent.eventType, 'eventType');
    if (!['LIKE', 'DISLIKE', 'QUIZ_CARD'].includes(eventType)) refuse(400, 'No such eventType');
    if (eventType === 'QUIZ_CARD') {
      required(sent.category, 'category');
      // The quiz reads this set to tell which of its cards have been viewed.
      reader.quizCards.add(id);
    }
    // A dislike is accepted but does not count as reading. The other two move the article to the
    // front of the reads.
    if (eventType !== 'DISLIKE') reader.reads = putFirst(id, reader.reads);
    return answer(context, 'Successful');
  });

  app.post('/recommend/users/user-bookmark/', async (context) => {
    const sent = await readFields(context);
    const reader = readerOf(sent);
    const id = articleOf(sent);
    required(sent.createTime, 'createTime');
    if (sent.type === 'SAVE') reader.saves = putFirst(id, reader.saves);
    else if (sent.type === 'UNSAVE') reader.saves = reader.saves.filter((each) => each !== id);
    else refuse(400, 'type is neither SAVE nor UNSAVE');
    return answer(context, 'Successful');
  });

  app.post('/recommend/users/user-report-abuse', async (context) => {
    const sent = await readFields(context);
    const { reports } = readerOf(sent);
    const articleId = articleOf(sent);
    const reason = required(sent.reportAbuse, 'reportAbuse');
    if (!['Fake', 'Inappropriate', 'Other'].includes(reason)) refuse(400, 'No such reason');
    // The description is demanded for "Other" alone, but is stored with whatever reason it comes.
    if (reason === 'Other') required(sent.description, 'description');
    reports.push({ articleId, reason, description: sent.description });
    return answer(context, 'Successful');
  });
}
