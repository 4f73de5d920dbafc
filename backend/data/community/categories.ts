export type CategoryKey = (typeof categories)[number]['key'];
export type TopicKey = (typeof topics)[number];

const category = <Key extends string>(key: Key, name: string, shortDescription: string) => ({
  key,
  name,
  title: name,
  slug: key.toLowerCase().replaceAll('_', '-'),
  imageUrl: `/images/community/icons/${key.toLowerCase().replaceAll('_', '-')}.svg`,
  shortDescription,
});

export const categories = [
  category('SCIENCE_AND_TECHNOLOGY', 'Science And Technology', 'Experiments, gadgets and good questions.'),
  category('ART_AND_CRAFT', 'Art And Craft', 'Paint, clay, paper, and what came of them.'),
  category('SPORTS_AND_FITNESS', 'Sports And Fitness', 'Matches, training and the team spirit between them.'),
  category('MUSIC_AND_DANCE', 'Music And Dance', 'Rehearsals, performances and first steps on stage.'),
  category('BOOKS_AND_WRITING', 'Books And Writing', 'What we read, and what we wrote after it.'),
  category('NATURE_AND_CLIMATE', 'Nature And Climate', 'Gardens, birds, weather, and looking after them.'),
  category('MATHS_AND_PUZZLES', 'Maths And Puzzles', 'Riddles, patterns and tricks that really work.'),
  category('DEBATE_AND_SPEAKING', 'Debate And Speaking', 'Good arguments, well told, and well listened to.'),
  category('HEALTH_AND_WELLBEING', 'Health And Wellbeing', 'Food, sleep, friendship and a calm head.'),
  category('COMMUNITY_SERVICE', 'Community Service', 'What schools do for the streets around them.'),
] as const;

export const topics = [
  'ACADEMICS',
  'AWARDS',
  'AWARENESS',
  'CHALLENGES',
  'CURRENT_AFFAIRS',
  'EVENTS',
  'FUN',
  'HISTORY',
  'INNOVATIONS',
  'JUNIOR_REPORTERS',
  'STORIES',
  'STUDENT_SPOTLIGHTS',
  'TIPS_AND_TRICKS',
] as const;
