import type { NavigationProp } from '@react-navigation/native';
import type { NewsArticle } from '@/core/records/articles';
import { settings } from '@/core/settings';
import { isWebAddress, openAddress } from '@/device/openAddress';

/** These sites do not work inside the app. */
const opensOutside = ['FirstPost', 'Deccan Chronicle', 'TechCrunch', 'WION'];

/** The article's page in the web app, for sharing. */
export const articleLink = ({ slug = '' }: NewsArticle) =>
  `${settings.WEB_APP_BASE_URL}details/${encodeURIComponent(slug)}`;

/** The article's page on its publisher's own site; an empty text when it has none. */
export const sourcePage = ({ newsUrl = '' }: NewsArticle) => (isWebAddress(newsUrl) ? newsUrl : '');

/** Shows the article on its publisher's own site. */
export function openSourcePage(
  article: NewsArticle,
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>,
) {
  const url = sourcePage(article);
  if (url && opensOutside.includes(article.name ?? '')) openAddress(url);
  else navigation.navigate('LinkView', { url, slug: articleLink(article) });
}
