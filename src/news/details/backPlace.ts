import type { AccountRoutes, NewsPage, NewsRoutes, Place, TabRoutes } from '@/core/navigation/routes';

const inNews = (place: Place<NewsRoutes>) => ({ screen: 'NewsNavigation', params: { ...place, pop: true } }) as const;
const inAccount = (place: Place<AccountRoutes>) => ({ screen: 'Account', params: { ...place, pop: true } }) as const;

/** Made anew each time: parameters that the router has seen before open nothing. */
const places: Record<NewsPage, () => Place<TabRoutes> | 'previous'> = {
  home: () => inNews({ screen: 'CurrentAffairs' }),
  latest: () => inNews({ screen: 'LatestListScreen' }),
  trending: () => inNews({ screen: 'NewsListScreen' }),
  recent: () => inNews({ screen: 'RecentListScreen' }),
  recomended: () => inNews({ screen: 'RecomendedListScreen' }),
  deck: () => inNews({ screen: 'Decks' }),
  save: () => inAccount({ screen: 'SavedItem' }),
  newsletterDetails: () => inAccount({ screen: 'Newsletter' }),
  categoryDetails: () => 'previous',
};

/** Where an article's back button leads; "previous" is the screen beneath. */
export function backPlace({
  item,
  list,
  page = 'home',
}: NonNullable<NewsRoutes['NewsDetails']>): Place<TabRoutes> | 'previous' {
  if (list) {
    return inNews({ screen: 'PublicationDetails', params: { name: item?.name, imageUrl: item?.publicationUrl } });
  }
  return places[page]();
}
