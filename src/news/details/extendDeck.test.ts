import { extendDeck } from './extendDeck';

const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((_id) => ({ _id })) as [object, object, object, object];

test('the opened article comes first, and each article once', () => {
  expect(extendDeck([], c, [a, b, c, d])).toEqual([c, a, b, d]);
  // Saved articles carry their id under another name.
  expect(extendDeck([], { articleId: 'a' }, [a, b])).toEqual([{ articleId: 'a' }, b]);
});

test('a deck on show keeps its order when its list changes, and starts anew only with another article', () => {
  const deck = [b, a];
  expect(extendDeck(deck, b, [d, c, a, b])).toEqual([b, a, d, c]);
  expect(extendDeck(deck, b, [a])).toBe(deck);
  expect(extendDeck(deck, a, [d])).toEqual([a, d]);
});
