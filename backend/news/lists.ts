/*
 * Serves the lists of articles: recommended, latest, trending, recently read, by publisher or
 * category, with audio, and saved. A request finds its reader, chooses articles, cuts out a page
 * and marks what is left for that reader. The mixed orders and the lookup by id are made once and
 * shared by all requests, while filters, reads and saves come from the reader each time.
 */
import type { Context, Hono } from 'hono';
import { publishers } from '../data/news/publishers';
import { refuse } from '../replies';
import { required } from '../requests';
import type { Article } from './articles';
import type { FindReader, Reader } from './readers';
import { answer, marked, paged } from './replies';

/** Titles in an address, with commas between them. None at all stand for every title. */
const titles = (text = '') => (/^(null|undefined)?$/.test(text) ? [] : text.split(','));

/**
 * Case is ignored because articles carry their category in capitals, while readers choose titles
 * such as "Art".
 */
const isAmong = (chosen: string[], title: string) =>
  chosen.length === 0 || chosen.some((each) => each.toUpperCase() === title.toUpperCase());

export const inCategories = (articles: Article[], chosen: string[]) =>
  articles.filter(({ category }) => isAmong(chosen, category));

const fromPublishers = (articles: Article[], chosen: string[]) => articles.filter(({ name }) => isAmong(chosen, name));

/**
 * Filters before it cuts, so ten are found even though every third article has no audio: the last
 * one comes from place 14.
 */
export const topTenWithAudio = (articles: Article[]) => articles.filter(({ s3url }) => s3url).slice(0, 10);

/** New articles lead, with some older ones among them; another step picks others. */
function mixed(articles: Article[], step: number) {
  // With step 17, ages 0 to 4 rank 0, -16, -32, -48 and -3, so the fourth article overtakes the
  // first. The bonus is at most 60, which keeps old articles from rising far.
  const ranked = articles.map((article, age) => ({ article, rank: age - ((age * step) % 61) }));
  // This sorts the new array made above; the articles keep their own order.
  return ranked.sort((one, other) => one.rank - other.rank).map(({ article }) => article);
}

export function addLists(app: Hono, articles: Article[], findReader: FindReader) {
  const byId = new Map(articles.map((article) => [article._id, article]));
  // Keeps the order of the ids and skips those without an article.
  const find = (ids: string[]) => ids.flatMap((id) => byId.get(id) ?? []);
  const recommended = mixed(articles, 17);
  const trending = mixed(articles, 44);
  // An article has to pass both filters; an empty one lets everything through.
  const forReader = (list: Article[], { filters }: Reader) =>
    fromPublishers(inCategories(list, filters.category), filters.publication);

  // Trending has a filter of its own and ignores the one for publishers. The name of a publication
  // must match exactly, its categories in any case.
  const lists: Record<string, (reader: Reader, context: Context) => Article[]> = {
    '/recommended/news/': (reader) => forReader(recommended, reader),
    '/users/latest/': (reader) => forReader(articles, reader),
    '/users/trending/': ({ filters }) => inCategories(trending, filters.trending),
    '/users/recent-reads/': ({ reads }) => find(reads),
    '/recommended/publication-wise-news/': (_, { req }) =>
      articles
        .filter(({ name }) => name === req.query('publication'))
        .filter(({ category }) => isAmong(titles(req.query('categories')), category)),
    '/recommended/category-wise-news-audio/': (_, { req }) =>
      topTenWithAudio(inCategories(articles, [required(req.query('category'), 'category')])),
    '/recommended/app-latest-news-audio/': () => topTenWithAudio(articles),
  };
  for (const [path, choose] of Object.entries(lists)) {
    app.get(`/recommend${path}`, (context) => {
      const reader = findReader(context.req.query('userId'));
      // Pages are cut after the choice, so they count the filtered articles, and just the page is
      // marked.
      return answer(context, marked(reader, paged(context, choose(reader, context))));
    });
  }

  app.get('/recommend/recommended/get-category-wise-news/', (context) => {
    const { userId, category, publishers: chosen } = context.req.query();
    const ofCategory = inCategories(articles, [required(category, 'category')]);
    const data = paged(context, fromPublishers(ofCategory, titles(chosen)));
    // Here the list sits one level deeper than in the routes above, in an object of its own.
    return answer(context, { data: marked(findReader(userId), data) });
  });

  app.get('/recommend/users/get-article-by-slug', (context) => {
    const article = articles.find(({ slug }) => slug === context.req.query('slug'));
    if (!article) refuse(404, 'No such article');
    // marked works on lists, so the one article is wrapped and taken out again.
    return answer(context, marked(findReader(context.req.query('userId')), [article])[0]);
  });

  app.get('/recommend/users/user-bookmark-details', (context) => {
    const reader = findReader(context.req.query('userId'));
    const saved = marked(reader, paged(context, find(reader.saves)));
    // Saved articles carry their id as articleId and not as _id.
    return answer(
      context,
      saved.map(({ _id, ...article }) => ({ articleId: _id, ...article })),
    );
  });

  /** Nobody saves a publisher as such: two saved articles of one make it a favourite. */
  app.get('/recommend/users/user-saved-publication/', (context) => {
    const names = find(findReader(context.req.query('userId')).saves).map(({ name }) => name);
    // names keeps its doubles, which are what is counted: saves from A, B and A make A the one
    // favourite.
    const favourites = publishers.filter(({ title }) => names.filter((name) => name === title).length > 1);
    return answer(
      context,
      paged(context, favourites).map(({ title, imageUrl }) => ({ title, imageUrl })),
    );
  });
}
