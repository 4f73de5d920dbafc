import { stories } from '../data/news';
import { common, endings } from '../data/news/common';
import { publishers } from '../data/news/publishers';
import type { Story } from '../data/news/story';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;
const COUNT = 600;

export type Article = ReturnType<typeof createArticles>[number];

const pick = <T>(list: readonly T[], index: number) => list[index % list.length] as T;

const everyStory = Object.entries(stories).flatMap(([category, told]) => told.map((story) => ({ category, story })));

/** The story that the article at this place tells, and how often it has been told before. */
export function tellingAt(index: number) {
  // The step leads through all the stories, to another category each time.
  const number = (index * 37) % everyStory.length;
  return { number, round: Math.floor(index / everyStory.length), ...pick(everyStory, number) };
}

/** The same articles each time, newest first: every story is told several times, far apart and with other words. */
export function createArticles(now: number) {
  return Array.from({ length: COUNT }, (_, index) => {
    const { number, round, category, story } = tellingAt(index);
    const text = writer(story, number, round);

    const header = text(pick(story.headers, round));
    const slug = header.toLowerCase().replace(/'/g, '').replace(/\W+/g, '-').replace(/^-|-$/g, '');
    const writing = publishers.filter(({ writesAbout }) => writesAbout.some((subject) => subject === category));
    const publisher = pick(writing, number + round);

    return {
      _id: `article-${index + 1}`,
      slug,
      header,
      summary: sentences(story, index, round).map(text).join(' '),
      category: category.toUpperCase(),
      subCategory: story.subCategory,
      // Only the newest report on a study carries this tag: a search for it finds studies, not their repetitions.
      tags: story.tags.filter((tag) => tag !== 'R&D' || round === 0),
      imageUrl: `/images/news/${category.toLowerCase()}-${((number + round) % 4) + 1}.webp`,
      name: publisher.title,
      publicationUrl: publisher.imageUrl ?? undefined,
      newsUrl: `/website/articles/${slug}`,
      createTime: Math.round(now - (4 + index * 9) * MINUTE - (index / COUNT) ** 3 * 150 * DAY),
      views: 100 + ((index * 7919) % 2000),
      s3url: index % 3 === 2 ? undefined : `/audio/clip-${index + 1}.wav`,
    };
  });
}

/** Most summaries are three sentences or so; a few are very short or long. */
function sentences({ summary }: Story, index: number, round: number) {
  if (index % 23 === 11) return summary.slice(0, 1);
  if (index % 29 === 17) return [...summary, pick(endings, index)];
  return summary.filter((_, place) => place !== 3 - (round % 3));
}

/** Fills in the words in braces, the same ones throughout an article. */
export function writer({ words = {} }: Story, number: number, round: number) {
  const place = number * 5 + round * 11;
  const shared: Record<string, string> = {
    town: pick(common.town, place),
    neighbour: pick(common.town, place + 9),
    school: pick(common.school, place),
    name: pick(common.name, place),
  };
  return (text: string) => {
    const filled = text.replace(/\{(\w+)\}/g, (_, word) => shared[word] ?? pick(words[word] ?? [], round));
    return filled.charAt(0).toUpperCase() + filled.slice(1);
  };
}
