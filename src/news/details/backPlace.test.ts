import { backPlace } from './backPlace';

test.each([
  ['home', 'CurrentAffairs'],
  ['latest', 'LatestListScreen'],
  ['trending', 'NewsListScreen'],
  ['recent', 'RecentListScreen'],
  ['recomended', 'RecomendedListScreen'],
  ['deck', 'Decks'],
  [undefined, 'CurrentAffairs'],
] as const)('an article opened from "%s" leads back to %s', (page, screen) => {
  expect(backPlace({ page })).toEqual({ screen: 'NewsNavigation', params: { screen, pop: true } });
});

test('other tabs, the publisher and the screen beneath', () => {
  expect(backPlace({ page: 'save' })).toEqual({ screen: 'Account', params: { screen: 'SavedItem', pop: true } });
  expect(backPlace({ page: 'newsletterDetails' })).toEqual({
    screen: 'Account',
    params: { screen: 'Newsletter', pop: true },
  });
  expect(backPlace({ page: 'categoryDetails' })).toBe('previous');
  expect(backPlace({ page: 'home', list: true, item: { name: 'Young Observer', publicationUrl: '/logo' } })).toEqual({
    screen: 'NewsNavigation',
    params: { screen: 'PublicationDetails', params: { name: 'Young Observer', imageUrl: '/logo' }, pop: true },
  });
});
