import type { CategoryKey, TopicKey } from './categories';

type ProjectText = {
  community: CategoryKey;
  topic: TopicKey;
  title: string;
  brief: string;
  /** The picture, under /images. */
  picture: string;
  /** A school, or a country in the open community. */
  at: { school: string } | { country: string };
  studentClass: string;
  completed?: true;
};

const inSchool = (key: string) => ({ school: `school-${key}` });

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
  },
  {
    community: 'NATURE_AND_CLIMATE',
    topic: 'CHALLENGES',
    title: 'One hundred days, one square metre',
    brief: 'Each team looks after one square metre of ground and writes down everything that lives on it.',
    picture: 'community/garden',
    at: inSchool('riverbend'),
    studentClass: 'FIVE',
  },
  {
    community: 'ART_AND_CRAFT',
    topic: 'STORIES',
    title: 'The quilt of all languages',
    brief: 'Every family gives a piece of cloth and one word. We sew them together and learn to say them.',
    picture: 'community/hands',
    at: inSchool('banyan'),
    studentClass: 'SEVEN',
  },
  {
    community: 'MUSIC_AND_DANCE',
    topic: 'EVENTS',
    title: 'An orchestra without instruments',
    brief: 'Bottles, bowls and broomsticks: we build what we play, and give a concert at the end.',
    picture: 'community/choir',
    at: inSchool('lakeside'),
    studentClass: 'SIX',
    completed: true,
  },
  {
    community: 'BOOKS_AND_WRITING',
    topic: 'HISTORY',
    title: 'The street remembers',
    brief: 'We ask the oldest people of our street about the youngest they can remember, and print their stories.',
    picture: 'community/notebook',
    at: inSchool('harbour'),
    studentClass: 'NINE',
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
  },
  {
    community: 'SPORTS_AND_FITNESS',
    topic: 'CHALLENGES',
    title: 'Games of our grandparents',
    brief: 'Twelve games that need no screen, no battery and hardly any rules, tried out by four classes.',
    picture: 'community/sports-day',
    at: inSchool('hilltop'),
    studentClass: 'FOUR',
  },
  {
    community: 'MATHS_AND_PUZZLES',
    topic: 'ACADEMICS',
    title: 'How big is our school, really?',
    brief: 'In steps, in desks, in elephants: we measure the building in every unit that we can think of.',
    picture: 'community/puzzle',
    at: inSchool('riverbend'),
    studentClass: 'EIGHT',
    completed: true,
  },
  {
    community: 'HEALTH_AND_WELLBEING',
    topic: 'TIPS_AND_TRICKS',
    title: 'Lunch boxes of the world',
    brief: 'Classes in three countries show each other what they eat at noon, and cook one of the dishes.',
    picture: 'community/lunch',
    at: { country: 'Canada' },
    studentClass: 'SEVEN',
  },
  {
    community: 'DEBATE_AND_SPEAKING',
    topic: 'CURRENT_AFFAIRS',
    title: 'A parliament for one week',
    brief: 'Three classes make their own laws, live by them for a week, and repeal most of them on Friday.',
    picture: 'community/debate',
    at: inSchool('sunrise'),
    studentClass: 'ELEVEN',
  },
  {
    community: 'ART_AND_CRAFT',
    topic: 'FUN',
    title: 'The museum of useless things',
    brief: 'We invent, build and exhibit twenty objects that solve no problem at all, with proper labels.',
    picture: 'community/notebook',
    at: inSchool('hilltop'),
    studentClass: 'SIX',
  },
  {
    community: 'BOOKS_AND_WRITING',
    topic: 'JUNIOR_REPORTERS',
    title: 'One town, twelve newspapers',
    brief: 'Each class prints a page about the same day. Then we lay them side by side and compare.',
    picture: 'community/debate',
    at: inSchool('lakeside'),
    studentClass: 'NINE',
  },
  {
    community: 'SPORTS_AND_FITNESS',
    topic: 'AWARDS',
    title: 'Our own cup',
    brief: 'We design a prize for fair play, cast it in the workshop, and agree on who may win it.',
    picture: 'community/cricket',
    at: inSchool('riverbend'),
    studentClass: 'EIGHT',
  },
];
