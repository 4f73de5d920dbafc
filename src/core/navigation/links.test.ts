import { settings } from '@/core/settings';
import { actionOfLink } from './links';

test.each([
  ['zentrovia://flash-cards/water-cycle', 'water-cycle'],
  [`${settings.WEB_APP_BASE_URL}flash-cards/water-cycle`, 'water-cycle'],
  [`${settings.GROUP_WEB_BASE_URL}flash-cards/a%20b?from=mail`, 'a b'],
  ['zentrovia://news/details/1', undefined],
  ['zentrovia://', undefined],
  ['https://elsewhere.example/flash-cards/water-cycle', undefined],
])('%s', (link, slug) => {
  const action = actionOfLink(link);
  if (slug) expect(action).toMatchObject({ payload: { name: 'Flashcards', params: { slug } } });
  else expect(action).toBeUndefined();
});
