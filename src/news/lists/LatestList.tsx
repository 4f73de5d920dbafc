/*
 * Shows the latest news with an audio entry as the list's header; retrying the list reloads the
 * audio too.
 */
import { useLoad } from '@/core/api/useLoad';
import { getLatesNewsAudio } from '../api';
import { AudioEntry } from '../audio/AudioEntry';
import { ArticleListScreen } from './ArticleListScreen';

export function LatestList() {
  const audio = useLoad(['latest news audio'], getLatesNewsAudio);
  return (
    <ArticleListScreen name="latest" title="Latest News" header={<AudioEntry audio={audio} />} onRetry={audio.reload} />
  );
}
