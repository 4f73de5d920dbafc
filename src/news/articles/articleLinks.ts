import type { NavigationProp } from '@react-navigation/native';
import { settings } from '@/core/settings';
import type { NewsArticle } from '@/core/store/records';
import { openAddress } from '@/device/openAddress';
import { shareAddress } from '@/device/share';
import { showSnackbar } from '@/ui/snackbar';

/** These sites do not work inside the app. */
const opensOutside = ['FirstPost', 'Deccan Chronicle', 'TechCrunch', 'WION'];

/** The article's page in the web app, for sharing. */
export const articleLink = ({ slug = '' }: NewsArticle) =>
  `${settings.WEB_APP_BASE_URL}details/${encodeURIComponent(slug)}`;

/** Shows the article on its publisher's own site. */
export function openSourcePage(
  article: NewsArticle,
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>,
) {
  const { name = '', newsUrl = '' } = article;
  if (opensOutside.includes(name)) openAddress(newsUrl);
  else navigation.navigate('LinkView', { url: newsUrl, slug: articleLink(article) });
}

export async function shareLink(address: string) {
  const outcome = await shareAddress(address);
  if (outcome === 'copied') showSnackbar('Link copied');
  if (outcome === 'failed') showSnackbar('The link could not be shared.', { isFailure: true });
}
