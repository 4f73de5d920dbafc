import type { CategoryKey, TopicKey } from './categories';

type Told = { topic: TopicKey; category: CategoryKey; text: string };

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

/** The boat race, as its schools tell of it. */
export const video: Told = {
  topic: 'EVENTS',
  category: 'SCIENCE_AND_TECHNOLOGY',
  text: '{Our paper boats are on the water!|Folded on Monday, raced on Friday.|The great paper boat race, third edition.|Sound on! Our boats, our tune.|Physics homework, but with sails.|Three boats, one winner, no tears.} {Guess which one wins before you press play.|The pink one started last. Watch what happens.|Built from one sheet of paper each, without glue.|We now know that a wide boat is slow, and a narrow one gets wet.|Two of them even survived the finish.}',
};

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
    topic: 'TIPS_AND_TRICKS',
    category: 'HEALTH_AND_WELLBEING',
    text: '{Exams ahead? Breathe.|A plan for the exam weeks, made by students for students.|Print this and put it on the fridge.|What helped us last year, on two pages.} {Yes, the walk at 16:25 is important.|Lights out at half past nine. We mean it.|Share it with somebody who needs it.}',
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
