import type { NewsPage, Place, RouteParams } from '@/core/navigation/routes';

type BackPlace = { tab: 'NewsNavigation' | 'Account'; place: Place };

const inNews = (place: Place): BackPlace => ({ tab: 'NewsNavigation', place });
const inAccount = (place: Place): BackPlace => ({ tab: 'Account', place });

const places: Record<NewsPage, BackPlace | 'previous'> = {
  home: inNews({ screen: 'CurrentAffairs' }),
  latest: inNews({ screen: 'LatestListScreen' }),
  trending: inNews({ screen: 'NewsListScreen' }),
  recent: inNews({ screen: 'RecentListScreen' }),
  recomended: inNews({ screen: 'RecomendedListScreen' }),
  deck: inNews({ screen: 'Decks' }),
  save: inAccount({ screen: 'SavedItem' }),
  newsletterDetails: inAccount({ screen: 'Newsletter' }),
  categoryDetails: 'previous',
};

/** Where an article's back button leads; "previous" is the screen beneath. */
export function backPlace({ item, list, page = 'home' }: NonNullable<RouteParams['NewsDetails']>) {
  if (list) {
    return inNews({ screen: 'PublicationDetails', params: { name: item?.name, imageUrl: item?.publicationUrl } });
  }
  return places[page];
}
