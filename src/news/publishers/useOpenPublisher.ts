import type { Publication } from '@/core/records/articles';
import { useAppDispatch } from '@/core/store';
import { setPublicationName } from '@/core/store/newsFilter';
import { useNewsNavigation } from '../useNewsNavigation';

/** Opens a publisher's news. */
export function useOpenPublisher() {
  const { open } = useNewsNavigation();
  const dispatch = useAppDispatch();

  return (publisher: Publication) => {
    // The screen reads from the store whose news it shows.
    dispatch(setPublicationName(publisher));
    open({ screen: 'PublicationDetails', params: { name: publisher.title, imageUrl: publisher.imageUrl } });
  };
}
