import type { NewsPage, RouteName, RouteParams } from '@/core/navigation/routes';

type Place = { tab: 'NewsNavigation' | 'Account'; screen: RouteName; params?: object };

const inNews = (screen: RouteName): Place => ({ tab: 'NewsNavigation', screen });
const inAccount = (screen: RouteName): Place => ({ tab: 'Account', screen });

const places: Record<NewsPage, Place | 'previous'> = {
  home: inNews('CurrentAffairs'),
  latest: inNews('LatestListScreen'),
  trending: inNews('NewsListScreen'),
  recent: inNews('RecentListScreen'),
  recomended: inNews('RecomendedListScreen'),
  deck: inNews('Decks'),
  save: inAccount('SavedItem'),
  newsletterDetails: inAccount('Newsletter'),
  categoryDetails: 'previous',
};

/** Where an article's back button leads; "previous" is the screen beneath. */
export function backPlace({ item, list, page = 'home' }: NonNullable<RouteParams['NewsDetails']>) {
  if (list) return { ...inNews('PublicationDetails'), params: { name: item?.name, imageUrl: item?.publicationUrl } };
  return places[page];
}
