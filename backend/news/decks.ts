/*
 * Groups articles into decks by tag, once at the start, and serves their pictures and their
 * articles. Opened articles are marked for the reader who asks. Whether a reader is still invited
 * to the decks is remembered on the reader.
 */
import type { Hono } from 'hono';
import { decks } from '../data/news';
import { refuse } from '../replies';
import { readFields, required } from '../requests';
import type { Article } from './articles';
import { type FindReader, isVisitor } from './readers';
import { answer, marked } from './replies';

export function addDecks(app: Hono, articles: Article[], findReader: FindReader) {
  const filled = decks.map(({ name, tag, pictures }) => {
    const tagged = articles.filter(({ tags }) => tags.includes(tag));
    // Articles can share a picture, so doubles go before the cut; otherwise a deck could show one
    // picture twice.
    const Images = [...new Set(tagged.map(({ imageUrl }) => imageUrl))].slice(0, pictures);
    return { name, Images, articles: tagged.slice(0, 12) };
  });

  app.get('/recommend/users/news-deck-category', (context) =>
    answer(
      context,
      filled.map(({ name, Images }) => ({ name, Images })),
    ),
  );

  app.post('/recommend/users/news-deck-category-details', async (context) => {
    const { userId, token } = await readFields(context);
    // A missing token is refused while comparing, an unknown one after all the decks.
    const deck = filled.find(({ name }) => name === required(token, 'token')) ?? refuse(404, 'No such deck');
    return answer(context, marked(findReader(userId), deck.articles));
  });

  /** Whether to point a reader to the decks, which is done until the first click. */
  app.get('/recommend/users/deck-eligibilty', (context) => {
    const { userId, eventType } = context.req.query();
    const reader = findReader(userId);
    // Set before the answer, so the click itself already gets false.
    if (eventType === 'CLICK') reader.knowsDecks = true;
    return answer(context, undefined, { is_eligible: !isVisitor(userId) && !reader.knowsDecks });
  });
}
