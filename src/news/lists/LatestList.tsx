import { contentsOf } from '@/core/api/contents';
import { useLoad } from '@/core/api/useLoad';
import { readArticles } from '@/core/store/records';
import { getLatesNewsAudio } from '../api';
import { AudioEntry } from '../audio/AudioEntry';
import { ArticleListScreen } from './ArticleListScreen';

export function LatestList() {
  const audio = useLoad(['latest news audio'], async () => readArticles(contentsOf(await getLatesNewsAudio())));
  return (
    <ArticleListScreen name="latest" title="Latest News" header={<AudioEntry audio={audio} />} onRetry={audio.reload} />
  );
}
