import { useNavigation } from '@react-navigation/native';
import { Refusal } from '@/core/api/refusal';
import { targetOfLink } from '@/core/navigation/incomingLinks';
import { readStoredSession } from '@/core/session';
import { getNewsBySlug } from '@/news/api';
import { SmallButton } from '@/ui/SmallButton';
import { showFailure } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';

async function readArticle(link: string) {
  const target = targetOfLink(link);
  const slug = typeof target === 'object' && 'article' in target ? target.article : undefined;
  const article = slug && (await getNewsBySlug((await readStoredSession()).user?.userId ?? null, slug));
  if (!article) throw new Refusal('This article could not be opened.');
  return article;
}

/** Opens the news article that a forum discusses. */
export function ArticleButton({ link }: { link: string }) {
  const navigation = useNavigation();
  const { busy, run } = useTask(showFailure, { quietOnceLeft: true });

  const open = () =>
    run(
      () => readArticle(link),
      (item) => {
        const params = { item, newsData: [], page: 'home' } as const;
        navigation.navigate('NewsNavigation', { screen: 'NewsDetails', params, initial: false });
      },
    );

  return <SmallButton glyph="News" label="Article" busy={busy} onPress={open} />;
}
