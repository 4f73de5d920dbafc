import { useParams } from '@/core/navigation/useParams';
import type { QuizCard } from '@/core/records/quiz';
import { MinimumReadPrompt } from '@/quiz/MinimumReadPrompt';
import { Notice } from '@/ui/Notice';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { PlaybackControls } from './PlaybackControls';
import { PlaybackProgress } from './PlaybackProgress';
import { PlayerHeader } from './PlayerHeader';
import { SpokenArticle } from './SpokenArticle';
import { useAudioTracks } from './useAudioTracks';
import { useLeavePlayer } from './useLeavePlayer';
import { useMinimumRead } from './useMinimumRead';

const noArticles: readonly QuizCard[] = [];

/** Reads a list of articles aloud. */
export function NewsAudioList() {
  const params = useParams('newsAudioList');
  const { data = noArticles, quizData, min = '', quizEligibility = false } = params;
  const { track, place, count, isFirst, isLast, readCount } = useAudioTracks(data, quizData);
  const prompt = useMinimumRead(readCount, { min, quizEligibility });
  const leave = useLeavePlayer(params);

  return (
    <ScreenWithPadding>
      <PlayerHeader place={place} count={count} onBack={leave} />
      {track ? (
        <>
          <SpokenArticle key={track.id} track={track} />
          <PlaybackProgress expectedDuration={track.duration} />
          <PlaybackControls isFirst={isFirst} isLast={isLast} />
        </>
      ) : (
        <Notice text="There is nothing to listen to here." />
      )}
      <MinimumReadPrompt {...prompt} />
    </ScreenWithPadding>
  );
}
