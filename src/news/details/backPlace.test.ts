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
  expect(backPlace({ page })).toEqual({ tab: 'NewsNavigation', place: { screen } });
});

test('other tabs, the publisher and the screen beneath', () => {
  expect(backPlace({ page: 'save' })).toEqual({ tab: 'Account', place: { screen: 'SavedItem' } });
  expect(backPlace({ page: 'newsletterDetails' })).toEqual({ tab: 'Account', place: { screen: 'Newsletter' } });
  expect(backPlace({ page: 'categoryDetails' })).toBe('previous');
  expect(backPlace({ page: 'home', list: true, item: { name: 'Young Observer', publicationUrl: '/logo' } })).toEqual({
    tab: 'NewsNavigation',
    place: { screen: 'PublicationDetails', params: { name: 'Young Observer', imageUrl: '/logo' } },
  });
});
