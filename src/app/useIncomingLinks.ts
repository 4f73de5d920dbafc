import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { targetOfLink } from '@/core/navigation/incomingLinks';
import { newsReader, readerId, readSession } from '@/core/session';
import { getLaunchLink, onLink } from '@/device/links';
import { getNewsBySlug } from '@/news/api';
import { showSnackbar } from '@/ui/snackbar';

/** The link that started the app counts once, however often the tabs are built anew. */
let launchLinkFollowed = false;

/** Follows links from outside while the tabs exist: to an article, the flash cards or the sign-in. */
export function useIncomingLinks() {
  const navigation = useNavigation();

  const follow = useCallback(
    async (link: string) => {
      const target = targetOfLink(link);
      if (!target) return;
      const session = await readSession();
      if (target === 'flash cards') navigation.navigate('Flashcards');
      else if (target !== 'sign-in') {
        const reply = await getNewsBySlug(readerId(newsReader(session)) ?? null, target.article);
        if (!reply?.data) return showSnackbar('This article could not be opened.', { isFailure: true });
        navigation.navigate('HomeBase', {
          screen: 'NewsNavigation',
          params: { screen: 'NewsDetails', params: { item: reply.data, newsData: [] }, initial: false },
        });
      } else if (!session.signedIn) navigation.navigate('Login');
    },
    [navigation],
  );

  useEffect(() => {
    const report = (problem: unknown) => console.warn('Link not followed:', describeFailure(problem));
    if (!launchLinkFollowed) {
      launchLinkFollowed = true;
      getLaunchLink()
        .then((link) => (link ? follow(link) : undefined))
        .catch(report);
    }
    return onLink((link) => follow(link).catch(report));
  }, [follow]);
}
