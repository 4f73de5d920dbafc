import { articleId } from '@/core/records/articles';
import type { QuizCard } from '@/core/records/quiz';
import { settings } from '@/core/settings';

/** An article as the player queues it. */
export type AudioTrack = ReturnType<typeof trackOf>;

export const trackOf = (article: QuizCard) => ({
  id: articleId(article),
  url: article.s3url || settings.FALLBACK_CLIP_URL,
  title: article.header,
  artist: article.name,
  album: [article.category, article.subCategory].filter(Boolean).join(' '),
  genre: article.category,
  date: Number(article.createTime) ? new Date(Number(article.createTime)).toISOString() : undefined,
  artwork: article.imageUrl,
  /** In seconds, until the clip tells its own. */
  duration: 180,
  view: article.view,
  summary: article.summary,
});

/** Begins with the chosen track and goes round to the one before it; empty when the track is not in the list. */
export function queueFrom(tracks: readonly AudioTrack[], chosenId: string | undefined) {
  const start = tracks.findIndex(({ id }) => id === chosenId);
  return start < 0 ? [] : [...tracks.slice(start), ...tracks.slice(0, start)];
}
