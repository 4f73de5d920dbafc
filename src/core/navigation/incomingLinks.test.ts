import { settings } from '@/core/settings';
import { type LinkTarget, targetOfLink } from './incomingLinks';

test.each<[string, LinkTarget]>([
  [`${settings.WEB_APP_BASE_URL}details/otters-return?from=mail/7`, { article: 'otters-return' }],
  [`${settings.WEB_APP_BASE_URL}details/r%26d-day#top`, { article: 'r&d-day' }],
  ['zentrovia://details/otters-return', { article: 'otters-return' }],
  [`${settings.WEB_APP_BASE_URL}community/details/our-boat-race`, { post: 'our-boat-race' }],
  [`${settings.WEB_APP_BASE_URL}forum/details/phones-at-school/`, { forum: 'phones-at-school' }],
  [`${settings.WEB_APP_BASE_URL}details/`, undefined],
  [`${settings.WEB_APP_BASE_URL}details/100%`, undefined],
  // The navigator opens these itself.
  ['zentrovia://flash-cards/water-cycle', undefined],
  [`${settings.WEB_APP_BASE_URL}flash-cards`, 'flash cards'],
  [`${settings.WEB_BASE_URL}?type=OTHERS_LOGIN`, 'sign-in'],
  [`${settings.WEB_BASE_URL}#/start?type=LOGIN`, 'sign-in'],
  [`${settings.WEB_BASE_URL}?type=NEWS`, undefined],
  [`${settings.WEB_APP_BASE_URL}details/${new URL(settings.WEB_APP_BASE_URL).hostname}`, 'news'],
  [
    `${settings.WEB_BASE_URL}?email=a%2Bb+c@school.example&code=Zm9v==&from=mail`,
    { invitation: { email: 'a+b+c@school.example', code: 'Zm9v==' } },
  ],
  [`${settings.WEB_BASE_URL}?email=a@school.example&code=1&type=OTHER`, undefined],
])('%s', (link, target) => {
  expect(targetOfLink(link)).toEqual(target);
});
