type FlashCardData = {
  title: string;
  /** How many days ago it came out. */
  age: number;
  /** Behind the words: a picture under /images. */
  picture: string;
  category: string;
  facts: string[];
  hasFilm?: boolean;
};

/** Newest first. */
export const flashCards: FlashCardData[] = [
  {
    title: 'Why does the Moon change its shape?',
    age: 0,
    picture: 'community/telescope',
    category: 'Science',
    facts: [
      'It does not: half of the Moon is always lit by the Sun.',
      'We see more or less of the lit half while the Moon travels around us.',
      'From one full moon to the next it takes about 29 and a half days.',
    ],
  },
  {
    title: 'Paper boats: why they float',
    age: 1,
    picture: 'community/boat-race',
    category: 'Science',
    facts: [
      'A boat pushes water aside, and the water pushes back.',
      'It floats as soon as it weighs as much as the water it pushes away.',
    ],
    hasFilm: true,
  },
  {
    title: 'The blue whale and its records',
    age: 3,
    picture: 'news/environment-1',
    category: 'Environment',
    facts: [
      'As far as we know, no larger animal has ever lived, not even among the dinosaurs.',
      'Its heart weighs about as much as two grown-ups.',
      'It lives on krill the size of your finger, and eats tonnes of it in a day.',
    ],
  },
  {
    title: 'The United Nations in four cards',
    age: 5,
    picture: 'news/world-2',
    category: 'World',
    facts: [
      'It was founded in 1945, after the Second World War, by 51 countries.',
      'Today it has 193 members, and each has one vote in the General Assembly.',
      'Its main office stands in New York, and others in Geneva, Vienna and Nairobi.',
      'It has six official languages: Arabic, Chinese, English, French, Russian and Spanish.',
    ],
  },
  {
    title: 'How a vaccine teaches the body',
    age: 8,
    picture: 'news/health-1',
    category: 'Health',
    facts: [
      'It shows the body a harmless piece or copy of a germ.',
      'The body learns to make antibodies, and remembers how.',
      'When the real germ comes, the defence is faster than the illness.',
    ],
  },
  {
    title: 'What is inflation?',
    age: 13,
    picture: 'news/business-3',
    category: 'Business',
    facts: [
      'Prices rise, and the same money buys less.',
      'To measure it, statisticians follow the price of a basket of everyday things.',
    ],
  },
  {
    title: 'A marathon has a strange length',
    age: 18,
    picture: 'news/sports-1',
    category: 'Sports',
    facts: [
      'It is 42.195 kilometres long.',
      'In London in 1908, the runners started at Windsor Castle and finished in front of the royal box.',
      'That length became the rule in 1921.',
    ],
  },
  {
    title: 'A blue from beyond the sea',
    age: 26,
    picture: 'news/art-1',
    category: 'Art',
    facts: [
      'Painters in Europe once made their best blue from a stone that came from Afghanistan.',
      'They called it ultramarine: from beyond the sea. It could cost as much as gold.',
      'Since 1828 it has been made in factories, and everybody can afford a blue sky.',
    ],
  },
  {
    title: 'How do search engines find things?',
    age: 41,
    picture: 'news/technology-2',
    category: 'Technology',
    facts: [
      'Long before you ask, programs visit pages and follow their links.',
      'They note which words stand where, like the index of a very thick book.',
      'Your question is looked up in that index, not in the whole web.',
    ],
  },
  {
    title: 'Up with a balloon',
    age: 64,
    picture: 'news/travel-3',
    category: 'Travel',
    facts: [
      'Warm air is lighter than cold air. That is the whole engine.',
      'The first passengers, in 1783, were a sheep, a duck and a rooster.',
      'A pilot cannot steer, but can climb or sink until the wind blows the right way.',
    ],
  },
  {
    title: 'Zero: a number with a history',
    age: 120,
    picture: 'news/education-2',
    category: 'Education',
    facts: [
      'In India, Brahmagupta wrote down rules for counting with zero in the year 628.',
      'Without it, 15, 105 and 150 would look much the same.',
    ],
  },
  {
    title: 'What makes a rocket fly?',
    age: 290,
    picture: 'news/innovations-1',
    category: 'Innovations',
    facts: [
      'It throws hot gas down, and the gas pushes it up.',
      'It needs no air to push against, so it flies in space, too.',
      'To stay in orbit it has to reach about 28,000 kilometres an hour.',
    ],
  },
];
