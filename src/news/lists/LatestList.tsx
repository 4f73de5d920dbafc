import { dataOf } from '@/core/api/usableReply';
import { useLoad } from '@/core/api/useLoad';
import { getLatesNewsAudio } from '../api';
import { AudioEntry } from '../audio/AudioEntry';
import { ArticleListScreen } from './ArticleListScreen';

export function LatestList() {
  const audio = useLoad(['latest news audio'], async () => dataOf(await getLatesNewsAudio()));
  return <ArticleListScreen name="latest" title="Latest News" header={<AudioEntry articles={audio.data ?? []} />} />;
}
