/*
 * Tests the recommendation service through its addresses, as an app would use it. Each test opens
 * a backend of its own, so filters, saves and searches of one test do not reach another. Most
 * checks compare a reader with a second reader or a visitor, to show that choices stay with the
 * one who made them.
 */
import { createBackend } from '..';
import type { Article } from './articles';

/**
 * The extra fields are optional where just some replies have them: articleId for saved articles,
 * view for quiz cards.
 */
type Card = Article & { isSaved: boolean; articleId?: string; view?: boolean };

function open() {
  // Without encryption the replies can be read as plain JSON.
  const { app } = createBackend({ encrypt: false });
  const get = async (path: string) => (await app.request(`/recommend${path}`)).json();
  const list = async (path: string): Promise<Card[]> => (await get(path)).data;
  const post = async (path: string, body: object) => {
    const headers = { 'Content-Type': 'application/json' };
    return (await app.request(`/recommend${path}`, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  };
  return { get, list, post };
}

const NOOR = 'userId=user-noor';
/**
 * All events carry this same time, so the orders expected below follow from the order of the
 * requests.
 */
const createTime = 1;

test('600 different articles, newest first, in pages', async () => {
  const { list } = open();
  // Without page and size the whole list comes back.
  const all = await list('/users/latest/?userId=null');
  expect(new Set(all.map(({ slug }) => slug)).size).toBe(600);
  // A brace or the word undefined would mean that a blank in a story was not filled in.
  expect(all.filter(({ header, summary }) => /[{}]|undefined/.test(header + summary))).toEqual([]);
  // The second map makes a copy, so sorting it leaves the order under test alone.
  expect(all.map((each) => each.createTime)).toEqual(all.map((each) => each.createTime).sort((a, b) => b - a));
  // Pages count from 0: page 2 of 20 holds places 40 to 59.
  expect(await list('/users/latest/?userId=null&page=2&size=20')).toEqual(all.slice(40, 60));
});

// Each row names a filter, the titles to choose, the lists it narrows and the lists it must leave
// whole.
test.each([
  ['categoryFilter', ['Art', 'Travel'], ['/users/latest/', '/recommended/news/'], ['/users/trending/']],
  ['publicationFilter', ['Market & Maker'], ['/users/latest/', '/recommended/news/'], ['/users/trending/']],
  ['trendingFilter', ['Art', 'Travel'], ['/users/trending/'], ['/users/latest/', '/recommended/news/']],
])('the %s narrows its own lists, for its reader only', async (filter, titles, narrowed, others) => {
  const { list, post } = open();
  expect(await post('/users/apply-filter/', { userId: 'user-noor', [filter]: titles })).toMatchObject({ status: 200 });

  const chosen = titles.map((title) => title.toUpperCase());
  // One check serves categories and publishers. Categories are in capitals already, names are
  // raised to match.
  const fits = ({ category, name }: Card) => [category, name.toUpperCase()].some((title) => chosen.includes(title));
  for (const path of narrowed) {
    const found = await list(`${path}?${NOOR}`);
    // every() would also hold for an empty list.
    expect(found.length).toBeGreaterThan(0);
    expect(found.every(fits)).toBe(true);
    // Another reader still gets all the articles.
    expect(await list(`${path}?userId=user-pavel`)).toHaveLength(600);
  }
  for (const path of others) expect(await list(`${path}?${NOOR}`)).toHaveLength(600);
});

test('the choices on offer tell what is chosen; a filter that makes no sense changes nothing', async () => {
  const { get, post } = open();
  const apply = (filter: object) => post('/users/apply-filter/', { userId: 'user-noor', ...filter });
  // Two requests, as one request may set one filter.
  await apply({ categoryFilter: ['Science'] });
  await apply({ publicationFilter: ['Green Compass'] });
  // No filter, an empty one, and two at once. The last has valid titles, so it would show below if
  // any of it were stored.
  for (const filter of [{}, { categoryFilter: [] }, { categoryFilter: ['Art'], trendingFilter: ['Art'] }]) {
    expect(await apply(filter)).toMatchObject({ statusCode: 400 });
  }

  const categories: object = (await get(`/recommended/news-category/?${NOOR}`)).data;
  expect(Object.keys(categories).slice(0, 2)).toEqual(['World', 'Business']);
  // Science is still the one choice, so the refused requests left no trace.
  expect(Object.entries(categories).filter(([, chosen]) => chosen)).toEqual([['Science', true]]);
  const { data } = await get(`/recommended/publication-category/?${NOOR}&eventType=FILTER`);
  const chosen = data.filter(({ userPublication }: { userPublication: boolean }) => userPublication);
  // The lengths of the arrays must agree too, so no second publisher may be chosen.
  expect(chosen).toMatchObject([{ title: 'Green Compass' }]);
});

test('a search wants every word, and finds "R&D"', async () => {
  const { list, get } = open();
  // Unencoded, the & in "R&D" would end the parameter.
  const search = (text: string) => list(`/recommended/search/?description=${encodeURIComponent(text)}&page=0&size=50`);
  const studies = await search('r&d');
  // Articles that repeat a study drop the tag, so each study is found once.
  expect(studies).toHaveLength(15);
  expect(new Set(studies.map(({ subCategory }) => subCategory)).size).toBeGreaterThan(10);
  // The words come from different fields, the story and its publisher; case and the double space
  // do not matter.
  const footprints = await search('DINOSAUR  science courier');
  expect(footprints.length).toBeGreaterThan(0);
  expect(footprints.every(({ name }) => name === 'The Science Courier')).toBe(true);
  // One word without a match is enough to find nothing.
  expect(await search('dinosaur zebra')).toEqual([]);
  // Suggestions come from categories and publishers alike.
  expect((await get('/recommended/suggested-tag/?description=sci&page=0&size=20')).data).toEqual([
    'Science',
    'The Science Courier',
  ]);
});

test('a saved article is marked everywhere, until it is removed', async () => {
  const { list, post } = open();
  const [first, second] = await list(`/users/latest/?${NOOR}&page=0&size=2`);
  const save = (article: Card | undefined, type: string) =>
    post('/users/user-bookmark/', { userId: 'user-noor', articleId: article?._id, createTime, type });
  await save(first, 'SAVE');
  await save(second, 'SAVE');
  const saved = () => list(`/users/user-bookmark-details?${NOOR}&page=0&size=100`);
  // The article saved last leads.
  expect((await saved()).map(({ articleId }) => articleId)).toEqual([second?._id, first?._id]);
  expect((await saved())[0]).not.toHaveProperty('_id');

  await save(second, 'UNSAVE');
  // The marks are looked for in another list than the one the articles were saved from.
  const marks = (await list(`/recommended/news/?${NOOR}`)).filter(({ isSaved }) => isSaved);
  expect(marks.map(({ _id }) => _id)).toEqual([first?._id]);
  // A visitor sees no marks, not even those of the reader above.
  expect((await list('/recommended/news/?userId=null')).some(({ isSaved }) => isSaved)).toBe(false);
});

test("recent reads hold each article once, newest first, and no visitor's", async () => {
  const { list, post } = open();
  const view = (userId: string | null, articleId: string, eventType: string) =>
    post('/users/article-view/', { userId, articleId, eventType, createTime, category: 'WORLD' });
  // Reading article-1 twice must move it to the front and not list it twice.
  await view('user-noor', 'article-1', 'LIKE');
  await view('user-noor', 'article-2', 'QUIZ_CARD');
  // A dislike does not count as reading: article-3 is missing from the list expected below.
  await view('user-noor', 'article-3', 'DISLIKE');
  await view('user-noor', 'article-1', 'LIKE');
  await view(null, 'article-4', 'LIKE');
  // An unknown event is refused.
  expect(await view('user-noor', 'article-1', 'LOVE')).toMatchObject({ statusCode: 400 });

  expect((await list(`/users/recent-reads/?${NOOR}`)).map(({ _id }) => _id)).toEqual(['article-1', 'article-2']);
  expect(await list('/users/recent-reads/?userId=null')).toEqual([]);
  const cards = await list(`/users/userwise-quiz?${NOOR}&date=1&page=0&size=30&sessionId=null`);
  // The quiz marks what was seen as a quiz card, so article-1 stays unmarked although it was read.
  expect(cards.filter(({ view }) => view).map(({ _id }) => _id)).toEqual(['article-2']);
});

test('recent searches are kept once each, and removed one by one or all together', async () => {
  const { get, post } = open();
  // Sends one change and returns the list as it is afterwards. A type of null adds the search.
  const change = async (token: string | null, type: string | null) => {
    await post('/users/recent-search/', { userId: 'user-noor', token, type });
    return (await get(`/users/recent-search-list?${NOOR}`)).data;
  };
  await change('otters', null);
  await change('R&D', null);
  // Searching for otters again moves it to the front.
  expect(await change('otters', null)).toEqual(['otters', 'R&D']);
  expect(await change('otters', 'SINGLE')).toEqual(['R&D']);
  expect(await change(null, 'CLEAR_ALL')).toEqual([]);
});

test('a deck shows its pictures and opens; one click ends the invitation', async () => {
  const { get, post } = open();
  const { data } = await get('/users/news-deck-category');
  // The number of pictures differs from deck to deck, in the order of the decks.
  expect(data.map(({ Images }: { Images: string[] }) => Images.length)).toEqual([5, 12, 1, 8, 3]);
  // Visitors may open a deck too.
  const opened = await post('/users/news-deck-category-details', { userId: null, token: data[0].name });
  expect(opened.data.length).toBeGreaterThan(1);

  const invited = async (event: string) => (await get(`/users/deck-eligibilty?${NOOR}&eventType=${event}`)).is_eligible;
  // The calls run one after another. The third shows that the click is remembered, as its own
  // event is no click.
  expect([await invited('null'), await invited('CLICK'), await invited('null')]).toEqual([true, false, false]);
});
