import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { articleId } from '@/core/records/articles';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch } from '@/core/store';
import { setPublicationName } from '@/core/store/newsFilter';
import { toggleSaved } from '../articles/articleActions';
import { backPlace } from './backPlace';
import { SwipeCard } from './SwipeCard';
import { useDeck } from './useDeck';
import { useMayDiscuss } from './useMayDiscuss';

/** An article, and after it those of the list that it was opened from. */
export function NewsDetails() {
  const params = useParams('NewsDetails');
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const session = useSession();
  const deck = useDeck(params, session);
  const mayDiscuss = useMayDiscuss(session);

  const back = () => {
    const target = backPlace(params);
    if (target === 'previous') return navigation.goBack();
    const { name, publicationUrl = null } = params.item ?? {};
    // The publisher of another article may have been opened since.
    if (params.list && name) dispatch(setPublicationName({ title: name, imageUrl: publicationUrl }));
    // Not left behind in the news' own tab.
    if (target.screen !== 'NewsNavigation') navigation.goBack();
    navigation.navigate('HomeBase', target);
  };

  return (
    <SwipeCard
      // Another first article begins a new deck.
      key={articleId(deck[0] ?? {})}
      data={deck}
      signedIn={session?.signedIn ?? false}
      mayDiscuss={mayDiscuss}
      back={back}
      save={(article) => dispatch(toggleSaved(article))}
    />
  );
}
