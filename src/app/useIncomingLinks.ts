import { useEffect } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { targetOfLink } from '@/core/navigation/incomingLinks';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { Place, TabRoutes } from '@/core/navigation/routes';
import { newsReaderId, readSession } from '@/core/session';
import { getLaunchLink, onLink } from '@/device/links';
import { getNewsBySlug } from '@/news/api';
import { leaveFor } from '@/ui/leaving/unsavedWork';
import { showSnackbar } from '@/ui/snackbar';

const openTab = (place: Place<TabRoutes>) => leaveFor(() => navigationRef.navigate('HomeBase', place, { pop: true }));

async function openLink(link: string) {
  const target = targetOfLink(link);
  if (!target) return;
  const session = await readSession();
  if (target === 'flash cards') navigationRef.navigate('Flashcards');
  else if (target === 'sign-in') {
    if (!session.signedIn) navigationRef.navigate('Login');
  } else if (target === 'news') {
    openTab({ screen: 'NewsNavigation', params: { screen: 'CurrentAffairs', pop: true } });
  } else if ('invitation' in target) navigationRef.navigate('InsSignupDeeplink', target.invitation);
  else if ('post' in target) {
    if (!session.signedIn) return navigationRef.navigate('FeedDetailsUnauth', { slug: target.post });
    const post = { screen: 'FeedDetails', params: { slug: target.post }, initial: false } as const;
    openTab({ screen: 'HomeNavigation', params: post });
  } else if ('forum' in target) {
    const params = { item: { slug: target.forum } };
    if (!session.signedIn) return navigationRef.navigate('UnauthForumView', params);
    const forum = { screen: 'ForumView', params, initial: false } as const;
    openTab({ screen: 'HomeNavigation', params: forum });
  } else {
    const item = await getNewsBySlug(newsReaderId(session), target.article).catch(() => null);
    if (!item) return showSnackbar('This article could not be opened.', { isFailure: true });
    const article = { screen: 'NewsDetails', params: { item, newsData: [] }, initial: false } as const;
    openTab({ screen: 'NewsNavigation', params: article });
  }
}

async function follow(link: string | null) {
  try {
    if (link) await openLink(link);
  } catch (problem) {
    console.warn('Link not followed:', describeFailure(problem));
  }
}

/** Follows links from outside, also for visitors: to the news, a post, a forum, the flash cards, an institution's sign-up or the sign-in. */
export function useIncomingLinks() {
  useEffect(() => {
    // The splash screen would take the place of whatever the link opens.
    const stopWaiting = navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.name === 'Splash') return;
      stopWaiting();
      getLaunchLink().then(follow);
    });
    const stopListening = onLink(follow);
    return () => {
      stopWaiting();
      stopListening();
    };
  }, []);
}
