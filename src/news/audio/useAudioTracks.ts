import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { articleId } from '@/core/records/articles';
import type { QuizCard } from '@/core/records/quiz';
import { useAppDispatch } from '@/core/store';
import { audioQueue } from '@/device/audioQueue';
import { queueFrom, trackOf } from './audioTracks';
import { recordHeard } from './listener';
import { useQueueState } from './useQueueState';

/** In milliseconds; who skips on sooner has not heard the article. */
const HEARD_AFTER = 300;
/** A late word of the article before may still tell how far that one was. */
const FIRST_WORDS = 3000;

/** Plays the articles while the screen is on show, from the chosen one round to the one before it. */
export function useAudioTracks(articles: readonly QuizCard[], chosen: QuizCard | undefined) {
  const dispatch = useAppDispatch();
  const tracks = useMemo(() => articles.map(trackOf), [articles]);
  const queue = useMemo(() => (chosen ? queueFrom(tracks, articleId(chosen)) : []), [tracks, chosen]);
  const index = useQueueState('index');
  const track = queue[index];
  const [heard, setHeard] = useState<ReadonlySet<string | undefined>>(new Set());

  useFocusEffect(
    useCallback(() => {
      audioQueue.load(queue);
      audioQueue.play();
      return audioQueue.stop;
    }, [queue]),
  );
  useEffect(() => () => audioQueue.load([]), []);

  useFocusEffect(
    useCallback(() => {
      if (!track) return;
      const note = () => {
        stop();
        setHeard((ids) => new Set(ids).add(track.id));
        dispatch(recordHeard(track));
      };
      const timer = setTimeout(note, HEARD_AFTER);
      // Timers stand still while Android has the app in the background, and the player goes on.
      const unsubscribe = audioQueue.subscribe(() => {
        const heardFor = audioQueue.getState().position * 1000;
        if (heardFor >= HEARD_AFTER && heardFor < FIRST_WORDS) note();
      });
      const stop = () => {
        clearTimeout(timer);
        unsubscribe();
      };
      return stop;
    }, [track, dispatch]),
  );

  return {
    track,
    /** The place in the caller's order, from 1; 0 while nothing is queued. */
    place: track ? tracks.indexOf(track) + 1 : 0,
    count: tracks.length,
    isFirst: index === 0,
    isLast: index === queue.length - 1,
    readCount: tracks.filter(({ id, view }) => view || heard.has(id)).length,
  };
}
