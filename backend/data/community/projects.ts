/*
 * Gathers the sample projects of the school communities into one typed list that other modules can
 * import as plain data. Thirteen entries are written out here and the five from riverbendProjects
 * are appended at the end, so eighteen come out. The entries are sparse: state, team, body and the
 * like are left out where a default is meant, and nothing in this module fills them in, so whoever
 * reads the list has to apply those defaults. People, schools and pictures appear as short keys or
 * paths, not as objects, and the compiler does not check that they exist.
 */
import type { CategoryKey, TopicKey } from './categories';
import { riverbendProjects } from './riverbendProjects';
import type { Written } from './written';

/**
 * Has the same shape as the type of this name in projectText, which riverbendProjects is typed
 * with. TypeScript compares shapes, not names, so the two lists can be joined below without a
 * cast. Keep both declarations in step: a new required field added here alone makes the appended
 * entries fail to compile, because their type would not promise it.
 */
export type ProjectText = {
  /**
   * Not unique in the list: ART_AND_CRAFT, for example, holds both the quilt and the museum. A
   * lookup by community therefore has to expect several projects.
   */
  community: CategoryKey;
  /**
   * Chosen independently of the community. CHALLENGES occurs under nature, sports and science
   * alike, so neither key can be derived from the other.
   */
  topic: TopicKey;
  /**
   * Plain text without markup, like the brief. Titles are distinct across both lists, and as there
   * is no id field, a new entry should keep them so to stay recognisable.
   */
  title: string;
  /**
   * Required even when a body is given, because it also has to stand in for a missing one. Most
   * entries rely on that, so write it as a complete sentence that can be read alone.
   */
  brief: string;
  /** HTML; the brief where there is none. */
  body?: string;
  /** The picture, under /images. */
  picture: string;
  /** A school, or a country in the open community. */
  at: { school: string } | { country: string };
  /**
   * The class as an English number word in capitals, such as 'EIGHT', not a digit. It is a plain
   * string to the compiler, so a misspelt class passes unnoticed. Projects placed in a country
   * carry one as well.
   */
  studentClass: string;
  /** Running, if none is given. A completed one waits for its approver. */
  state?: 'draft' | 'running' | 'completed' | 'approved';
  /** People by their user ids, without "user-". */
  creator: string;
  /**
   * Given in the entries that are completed or approved, and absent from drafts and running ones.
   * With 'completed' it names the person who is still to decide, with 'approved' the one attached
   * to the finished decision. The type does not tie it to the state, so set both together. In the
   * data it differs from the creator each time.
   */
  approver?: string;
  /** Students of the school, if none are given. */
  team?: string[];
  /**
   * Optional, and left out by the thirteen entries below; among the appended ones the hamster
   * bridge sets it, as two consecutive years joined by a hyphen. Code that reads it must cope with
   * undefined.
   */
  session?: string;
  /**
   * Attachments of the project as a whole, separate from the document that a single contribution
   * may carry. Here the link is a full path from the site root, including the extension where it
   * is a file, whereas a contribution gives a title and a bare file name such as 'science-fair'.
   * The type is an unchecked string, so copy an existing spelling exactly.
   */
  documents?: { type: string; link: string }[];
  /**
   * Required but allowed to be empty, as two of the appended projects show, so do not read the
   * first element without a check. Each contribution in the data has a text; headline, pictures,
   * film and document are extras. Its pictures are bare names like 'telescope', while the
   * project's own picture includes the folder, as in 'community/telescope'.
   */
  contributions: Written[];
};

/**
 * Adds the prefix that school ids carry, so entries can use the short key: inSchool('riverbend')
 * gives { school: 'school-riverbend' }. Pass the key without the prefix, or it is doubled. Any
 * string is accepted, so a typing error yields an id that matches no school instead of a compile
 * error. Do not confuse the result with a creator of the same key: 'lakeside' as creator means the
 * user id user-lakeside, not the school.
 */
const inSchool = (key: string) => ({ school: `school-${key}` });

/**
 * The annotation checks each literal on the spot, so a state outside the four allowed words is an
 * error here and not at some distant reader. Order is kept: the entries below take positions 0 to
 * 12 and the appended ones 13 to 17. The spread runs once, when the module loads, and copies
 * references: both arrays share the same five project objects, but an element added to
 * riverbendProjects later does not turn up here.
 */
export const projects: ProjectText[] = [
  {
    community: 'SCIENCE_AND_TECHNOLOGY',
    topic: 'INNOVATIONS',
    title: 'A weather station from scrap',
    brief:
      'We measure wind, rain and warmth with what others threw away, and compare it with the real forecast for a term.',
    picture: 'community/telescope',
    at: inSchool('riverbend'),
    studentClass: 'EIGHT',
    creator: 'tomas-faculty',
    team: ['mira', 'daniel-mensah', 'aditi-nair', 'vikram-chauhan', 'sofia-marino'],
    body: `<h2>What we build</h2><p>A wind vane from a ruler, a rain gauge from a bottle, and a thermometer that we were allowed to buy.</p>
<h2>What we want to know</h2><p class="ql-indent-1">Who is right more often: the forecast, or our caretaker’s knee?</p>
<p class="ql-align-right"><em>Measured daily at 8:15, also in the rain. Especially in the rain.</em></p>`,
    documents: [{ type: 'GOOGLE_DOCS', link: '/images/community/documents/science-fair.pdf' }],
    contributions: [
      {
        text: 'Wind from the west, 14 turns of the cup wheel in a minute. The knee had said so yesterday.',
        pictures: ['telescope'],
      },
      { text: 'Day 12: the rain gauge was full of leaves. We measured 3 mm of rain and 40 mm of autumn.' },
      {
        text: 'Our three stations: on the roof, in the yard, and the one that the goat ate.',
        pictures: ['garden', 'kites', 'volcano'],
      },
      { text: 'The boat pond is our wind tunnel. Watch the little flag!', film: true },
      {
        headline: 'Forecast against knee: the first ten days',
        text: 'It rained on nine of the ten days for which the forecast had said so. The knee got seven. We are looking for a second knee.',
        pictures: ['notebook'],
      },
      {
        text: 'Our station goes to the science fair! The plan, and what the jury wants to see.',
        document: { title: 'Weather station at the science fair', file: 'science-fair' },
      },
    ],
  },
  {
    community: 'NATURE_AND_CLIMATE',
    topic: 'CHALLENGES',
    title: 'One hundred days, one square metre',
    brief: 'Each team looks after one square metre of ground and writes down everything that lives on it.',
    picture: 'community/garden',
    at: inSchool('riverbend'),
    studentClass: 'FIVE',
    creator: 'erik-faculty',
    team: ['jonas', 'aditi-nair', 'harriet-cole', 'tenzin-dolma'],
    contributions: [
      { text: 'Day 1: grass. Day 2: grass. Day 3: GRASSHOPPER.', pictures: ['garden'] },
      { text: 'We have counted 31 kinds of living things now. One of them is Harriet, who lay in it.' },
      { text: 'Our square in the morning and after the football match.', pictures: ['clean-up', 'sports-day'] },
    ],
  },
  {
    community: 'ART_AND_CRAFT',
    topic: 'STORIES',
    title: 'The quilt of all languages',
    brief: 'Every family gives a piece of cloth and one word. We sew them together and learn to say them.',
    picture: 'community/hands',
    at: inSchool('banyan'),
    studentClass: 'SEVEN',
    creator: 'anika-banyan-faculty',
    contributions: [
      { text: 'My grandmother’s word is "aaram". It means that you may sit down now.', pictures: ['hands'] },
      { text: 'We have 24 pieces and 17 languages. Two families brought the same word for bread.' },
      {
        headline: 'Stitch by stitch',
        text: 'How to sew a straight line, by somebody who cannot.',
        pictures: ['notebook'],
      },
    ],
  },
  {
    community: 'MUSIC_AND_DANCE',
    topic: 'EVENTS',
    title: 'An orchestra without instruments',
    brief: 'Bottles, bowls and broomsticks: we build what we play, and give a concert at the end.',
    picture: 'community/choir',
    at: inSchool('lakeside'),
    studentClass: 'SIX',
    creator: 'lakeside',
    state: 'approved',
    approver: 'anika-lakeside-faculty',
    contributions: [
      { text: 'Eight bottles make a scale if nobody drinks from them.', pictures: ['choir'] },
      { text: 'The splash at the end is our cymbal.', film: true },
      { text: 'Our concert lasted eleven minutes and the applause for twelve.', pictures: ['dancers', 'choir'] },
    ],
  },
  {
    community: 'BOOKS_AND_WRITING',
    topic: 'HISTORY',
    title: 'The street remembers',
    brief: 'We ask the oldest people of our street about the youngest they can remember, and print their stories.',
    picture: 'community/notebook',
    at: inSchool('harbour'),
    studentClass: 'NINE',
    creator: 'george-thomas',
    contributions: [
      { text: 'Mrs Fernandes is 91 and remembers the day when the street got its first lamp.' },
      { text: 'A door that has been blue for sixty years.', pictures: ['notebook'] },
    ],
  },
  {
    community: 'COMMUNITY_SERVICE',
    topic: 'AWARENESS',
    title: 'Repair Saturday',
    brief:
      'Once a month we repair toasters, toys and torn bags with our neighbours, and count what did not become waste.',
    picture: 'community/clean-up',
    at: { country: 'India' },
    studentClass: 'TEN',
    creator: 'noor',
    documents: [{ type: 'GOOGLE_DRIVE', link: '/web-app/shared/repair-saturday' }],
    contributions: [
      {
        text: 'Forty-two things came in broken, thirty-three went home in one piece. The toaster is still thinking.',
        pictures: ['clean-up'],
      },
      { text: 'Please bring the screws, too. All of them.' },
      {
        text: 'Two of our repairers have exams. This is how they still come on Saturday.',
        document: { title: 'Exams and repairs: a calm plan', file: 'exam-planner' },
      },
    ],
  },
  {
    community: 'SPORTS_AND_FITNESS',
    topic: 'CHALLENGES',
    title: 'Games of our grandparents',
    brief: 'Twelve games that need no screen, no battery and hardly any rules, tried out by four classes.',
    picture: 'community/sports-day',
    at: inSchool('hilltop'),
    studentClass: 'FOUR',
    creator: 'hilltop',
    contributions: [
      { text: 'Marbles are harder than they look. My grandfather has not lost since 1961.', pictures: ['sports-day'] },
      { text: 'Nobody knows who invented "the bear is tired", but everybody knows the rules.' },
    ],
  },
  {
    community: 'MATHS_AND_PUZZLES',
    topic: 'ACADEMICS',
    title: 'How big is our school, really?',
    brief: 'In steps, in desks, in elephants: we measure the building in every unit that we can think of.',
    picture: 'community/puzzle',
    at: inSchool('riverbend'),
    studentClass: 'EIGHT',
    creator: 'tomas-faculty',
    state: 'approved',
    approver: 'erik-faculty',
    team: ['mira', 'vikram-chauhan', 'thomas-okafor', 'daniel-mensah', 'lukas-brandt'],
    body: '<p>Result: <strong>214 desks</strong> long, 61 wide, and eleven elephants high if they stand carefully.</p>',
    contributions: [
      { text: 'The corridor is 96 steps long for me and 71 for Mr Ferreira.', pictures: ['puzzle'] },
      { text: 'We borrowed the elephant from the zoo’s web page: 3.2 metres at the shoulder.' },
      {
        text: 'Our elephants take part in the science fair. Page three tells what they get points for.',
        document: { title: 'Elephants at the science fair', file: 'science-fair' },
      },
      {
        headline: 'Why we still need the metre',
        text: 'A metre is what we agree on. The step is what we have with us.',
        pictures: ['notebook'],
      },
    ],
  },
  {
    community: 'HEALTH_AND_WELLBEING',
    topic: 'TIPS_AND_TRICKS',
    title: 'Lunch boxes of the world',
    brief: 'Classes in three countries show each other what they eat at noon, and cook one of the dishes.',
    picture: 'community/lunch',
    at: { country: 'Canada' },
    studentClass: 'SEVEN',
    creator: 'ida-strand',
    state: 'completed',
    approver: 'deepa-krishnan',
    contributions: [
      { text: 'Monday in Regina: soup in a flask, still hot at noon.', pictures: ['lunch'] },
      { text: 'We cooked the pancakes from Class 7 in Pune. They were supposed to be round.' },
    ],
  },
  {
    community: 'DEBATE_AND_SPEAKING',
    topic: 'CURRENT_AFFAIRS',
    title: 'A parliament for one week',
    brief: 'Three classes make their own laws, live by them for a week, and repeal most of them on Friday.',
    picture: 'community/debate',
    at: inSchool('sunrise'),
    studentClass: 'ELEVEN',
    creator: 'sunrise',
    contributions: [
      { text: 'Law number one: no law on a Monday. Repealed on Tuesday.', pictures: ['debate'] },
      { text: 'The opposition has walked out, but only as far as the canteen.' },
    ],
  },
  {
    community: 'ART_AND_CRAFT',
    topic: 'FUN',
    title: 'The museum of useless things',
    brief: 'We invent, build and exhibit twenty objects that solve no problem at all, with proper labels.',
    picture: 'community/notebook',
    at: inSchool('hilltop'),
    studentClass: 'SIX',
    creator: 'hilltop',
    state: 'approved',
    approver: 'peter-lindgren',
    contributions: [
      { text: 'Exhibit 7: a comb for soup.', pictures: ['hands'] },
      { text: 'Exhibit 12 was so useless that nobody noticed it. It was the door.' },
    ],
  },
  {
    community: 'BOOKS_AND_WRITING',
    topic: 'JUNIOR_REPORTERS',
    title: 'One town, twelve newspapers',
    brief: 'Each class prints a page about the same day. Then we lay them side by side and compare.',
    picture: 'community/debate',
    at: inSchool('lakeside'),
    studentClass: 'NINE',
    creator: 'lakeside',
    state: 'completed',
    approver: 'anika-lakeside-faculty',
    contributions: [
      {
        text: 'Same day, same fire engine, twelve headlines. Ours was the only one with the cat.',
        pictures: ['notebook'],
      },
      {
        text: 'What our school magazine made of the same street. The baker is on page two.',
        document: { title: 'The Paper Kite: the same street', file: 'school-magazine' },
      },
    ],
  },
  {
    community: 'SPORTS_AND_FITNESS',
    topic: 'AWARDS',
    title: 'Our own cup',
    brief: 'We design a prize for fair play, cast it in the workshop, and agree on who may win it.',
    picture: 'community/cricket',
    at: inSchool('riverbend'),
    studentClass: 'EIGHT',
    creator: 'erik-faculty',
    state: 'completed',
    approver: 'tomas-faculty',
    team: ['mira', 'jonas', 'vikram-chauhan', 'lukas-brandt', 'sofia-marino'],
    documents: [{ type: 'GOOGLE_DOCS', link: '/images/community/documents/school-magazine.pdf' }],
    contributions: [
      { text: 'Cast number three, and this time the handle stayed on.', pictures: ['cricket'] },
      { text: 'Who may win it? Whoever tells the referee the truth when it hurts.' },
      { text: 'The handing over, by the pond.', film: true },
      {
        text: 'Sketches from eleven people. We took the ears of one and the foot of another.',
        pictures: ['hands', 'notebook'],
      },
    ],
  },
  ...riverbendProjects,
];
