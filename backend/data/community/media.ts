/*
 * Holds the material for posts with media: picture paths and one video text and one document for
 * each community, plus closing paragraphs for articles. The picture lists are put together once,
 * when the module loads; the rest is literal data. Texts carry their variants inline, as groups in
 * braces split by bars, and nothing here expands them: two groups of four and three variants, as
 * in the first document, allow 12 wordings. A document's file name is no unique key, since several
 * communities present the same file under their own title, and the page count has to agree
 * wherever that file recurs.
 */
import type { CategoryKey, TopicKey } from './categories';

/** `later` is the topic of every second telling. */
export type Told = { topic: TopicKey; later?: TopicKey; category: CategoryKey; text: string };

/**
 * Builds four numbered paths without a file extension: news('art') gives news/art-1 to news/art-4.
 * The numbers are fixed and start at 1, so each name passed in needs all four pictures, and a
 * longer list here would lengthen every community's list at once. It has to stand above pictures,
 * which calls it while the module loads; a const cannot be used before its own line has run. The
 * name need not match the community: MATHS_AND_PUZZLES borrows technology. SCIENCE_AND_TECHNOLOGY
 * calls it twice and so has ten pictures, two of its own and eight from here.
 */
const news = (name: string) => [1, 2, 3, 4].map((number) => `news/${name}-${number}`);

/** The pictures that fit each community, under /images. */
export const pictures: Record<CategoryKey, string[]> = {
  SCIENCE_AND_TECHNOLOGY: ['community/volcano', 'community/telescope', ...news('science'), ...news('innovations')],
  ART_AND_CRAFT: ['community/hands', 'community/notebook', ...news('art')],
  SPORTS_AND_FITNESS: ['community/sports-day', 'community/cricket', ...news('sports')],
  MUSIC_AND_DANCE: ['community/choir', 'community/dancers', ...news('entertainment')],
  BOOKS_AND_WRITING: ['community/notebook', ...news('education')],
  NATURE_AND_CLIMATE: ['community/garden', 'community/kites', ...news('environment')],
  MATHS_AND_PUZZLES: ['community/puzzle', ...news('technology')],
  DEBATE_AND_SPEAKING: ['community/debate', ...news('world')],
  HEALTH_AND_WELLBEING: ['community/lunch', 'community/kites', ...news('health')],
  COMMUNITY_SERVICE: ['community/clean-up', 'community/hands', 'community/garden', ...news('travel')],
};

/** The boat race, as each community tells of it. */
export const videos: Told[] = [
  {
    topic: 'EVENTS',
    later: 'ACADEMICS',
    category: 'SCIENCE_AND_TECHNOLOGY',
    text: '{Our paper boats are on the water!|Physics homework, but with sails.} {Guess which one wins before you press play.|We now know that a wide boat is slow, and a narrow one gets wet.}',
  },
  {
    topic: 'JUNIOR_REPORTERS',
    later: 'CURRENT_AFFAIRS',
    category: 'BOOKS_AND_WRITING',
    text: '{Live from the pond|Our reporter at the water’s edge}: three boats, one winner, no tears. {The captain of the pink one refused to comment.|The full report follows on paper, as soon as it is dry.}',
  },
  {
    topic: 'INNOVATIONS',
    later: 'HISTORY',
    category: 'ART_AND_CRAFT',
    text: 'Built from one sheet of paper each, without glue. {The fold at the bow is the secret.|Our grandparents folded them the same way.}',
  },
  {
    topic: 'AWARDS',
    later: 'STUDENT_SPOTLIGHTS',
    category: 'SPORTS_AND_FITNESS',
    text: '{She started last. Watch what happens.|He had practised in the bathtub for a week.} The champion of our boat race, in slow motion.',
  },
  {
    topic: 'FUN',
    category: 'MUSIC_AND_DANCE',
    text: 'Sound on! Our boats, our tune. {The splash at the end is not part of the music.|The drummer fell in, but in time.}',
  },
  {
    topic: 'AWARENESS',
    category: 'NATURE_AND_CLIMATE',
    text: 'After the race we fished every boat out again. {Paper is gone in weeks, wax is not.|The ducks thank you.}',
  },
  {
    topic: 'CHALLENGES',
    category: 'MATHS_AND_PUZZLES',
    text: 'How fast is the fastest boat? {The pond is four metres long, and you have a clock in your hand.|Pause at the start and at the finish, then divide.}',
  },
  {
    topic: 'STORIES',
    later: 'AWARDS',
    category: 'DEBATE_AND_SPEAKING',
    text: 'Was that a fair start? {The jury needed longer than the race.|Two speakers, one minute each, and then we raced again.}',
  },
  {
    topic: 'TIPS_AND_TRICKS',
    category: 'HEALTH_AND_WELLBEING',
    text: 'Bad day? Watch paper boats for half a minute. {It helps. We have tested it before a maths test.|Breathe out when they turn.}',
  },
  {
    topic: 'EVENTS',
    later: 'JUNIOR_REPORTERS',
    category: 'COMMUNITY_SERVICE',
    text: 'The boat race for the new roof of the kindergarten: {each boat brought ten rupees.|the neighbours bet biscuits, and everybody won.}',
  },
];

/** Documents by the name of their files, with the number of their pages. */
export const documents: (Told & { file: string; title: string; pages: number })[] = [
  {
    file: 'science-fair',
    title: 'Science fair: how to take part',
    pages: 3,
    topic: 'CHALLENGES',
    category: 'SCIENCE_AND_TECHNOLOGY',
    text: '{The science fair is coming!|You have four weeks.|Who has a question that nobody can answer yet?|Everything about the science fair, on three pages.} {The plan and the points of the jury are in here.|Please read page two before you ask for a place in the lab.|Teams of up to four, every class from 3 to 12.}',
  },
  {
    file: 'school-magazine',
    title: 'The Paper Kite: our school magazine',
    pages: 4,
    topic: 'JUNIOR_REPORTERS',
    category: 'BOOKS_AND_WRITING',
    text: '{The new Paper Kite is out!|Fresh from the printer: our school magazine.|Our magazine club has been busy.|हमारी पत्रिका का नया अंक आ गया है!} {Our reporter got up at four for the story on page two.|With a poem, a baker and five games.|Write to us if you would like to be in the next one.}',
  },
  {
    file: 'exam-planner',
    title: 'Exam weeks: a calm plan',
    pages: 2,
    topic: 'AWARENESS',
    later: 'TIPS_AND_TRICKS',
    category: 'HEALTH_AND_WELLBEING',
    text: '{Exams ahead? Breathe.|A plan for the exam weeks, made by students for students.|Print this and put it on the fridge.|What helped us last year, on two pages.} {Yes, the walk at 16:25 is important.|Lights out at half past nine. We mean it.|Share it with somebody who needs it.}',
  },
  {
    file: 'science-fair',
    title: 'Science fair: a table for artists',
    pages: 3,
    topic: 'FUN',
    later: 'EVENTS',
    category: 'ART_AND_CRAFT',
    text: 'The science fair needs posters, labels and one very large cardboard volcano. {Where and when is on page one.|Painters get free lemonade.}',
  },
  {
    file: 'exam-planner',
    title: 'Training before exams: a calm plan',
    pages: 2,
    topic: 'TIPS_AND_TRICKS',
    category: 'SPORTS_AND_FITNESS',
    text: 'Our team trains less before the exams, but it does not stop. {Here is the plan that we use.|Twenty minutes of running belong on it.}',
  },
  {
    file: 'school-magazine',
    title: 'The Paper Kite, with the songs of the year',
    pages: 4,
    topic: 'AWARDS',
    later: 'STUDENT_SPOTLIGHTS',
    category: 'MUSIC_AND_DANCE',
    text: 'The choir is in the magazine! {And so is the story of how we won.|With the words of the song that everybody asked for.}',
  },
  {
    file: 'science-fair',
    title: 'Science fair: green projects',
    pages: 3,
    topic: 'INNOVATIONS',
    later: 'CHALLENGES',
    category: 'NATURE_AND_CLIMATE',
    text: 'This year the fair has a prize for the best idea against waste. {Here is how to take part.|Soil, seeds and worms may be brought along.}',
  },
  {
    file: 'exam-planner',
    title: 'Eight weeks of maths, in small bites',
    pages: 2,
    topic: 'ACADEMICS',
    category: 'MATHS_AND_PUZZLES',
    text: 'A few problems a day instead of all of them on Sunday. {Fill in your own.|The empty boxes are meant to stay empty.}',
  },
  {
    file: 'school-magazine',
    title: 'The Paper Kite: the big interview',
    pages: 4,
    topic: 'JUNIOR_REPORTERS',
    later: 'CURRENT_AFFAIRS',
    category: 'DEBATE_AND_SPEAKING',
    text: 'Eleven questions, one of them rude. {How our reporters prepared for it is on page three.|She answered that one, too.}',
  },
  {
    file: 'school-magazine',
    title: 'The Paper Kite: neighbours',
    pages: 4,
    topic: 'STORIES',
    later: 'HISTORY',
    category: 'COMMUNITY_SERVICE',
    text: 'We asked at every door of our street. {What came out fills four pages.|Please take a copy to somebody who does not read on a screen.}',
  },
];

/** What follows in an article, after its own words. */
export const articleParagraphs = [
  '<p>It began, as so often, with a question during the break. Somebody laughed, somebody else took out a pencil, and by the end of the week half the class was part of it.</p>',
  '<p>Not everything worked. The first attempt lasted four minutes, the second fell off the table. <em>“Good,”</em> said our teacher, <em>“now you know two ways that do not work.”</em></p>',
  '<p>We asked around at other schools, too. Most had tried something like it; all of them had one piece of advice: <strong>start small, and start today</strong>.</p>',
  '<p>What would we do differently?</p><ul><li>Ask for help earlier.</li><li>Write everything down.</li><li>Bring more biscuits.</li></ul>',
  '<p>Thank you to our parents, to the caretaker for his ladder, and to everybody who stayed longer than they had planned.</p>',
  '<p>If you would like to join in, leave a comment or come to room 12 on Thursday afternoon. You need to bring nothing but time.</p>',
];
