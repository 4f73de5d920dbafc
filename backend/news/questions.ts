import { type Article, tellingAt, writer } from './articles';

export type Question = ReturnType<typeof questionAbout>;

/** A question that whoever has read the article can answer. */
export function questionAbout({ _id }: Article) {
  const place = Number(_id.replace('article-', ''));
  const { number, round, story } = tellingAt(place - 1);
  const text = writer(story, number, round);
  const { answer, wrong } = story.question;
  const right = text(answer);
  // The article's other tellings give other answers.
  const others = wrong?.map(text) ?? [1, 2, 3].map((step) => writer(story, number, round + step)(answer));
  return {
    _id: `question-${place}`,
    question: text(story.question.text),
    options: [right, ...others].sort((one, other) => one.localeCompare(other, 'en', { numeric: true })),
    answer: right,
  };
}
