/*
 * Provides the Innovations stories, each a small set of sentences with gaps rather than a finished
 * article. A value from words goes into the gap of the same name wherever it occurs, so a single
 * choice shapes headline, summary and question at once. Take {days} as 'six': the headline says
 * that the town builds in 6 days in words, the summary says 'only six days', and the answer
 * '{days} days' becomes 'six days'. {town}, {school} and {name} are not listed in any story here
 * and need a value from the code that fills the gaps.
 */
import type { Story } from './story';

/**
 * The two headlines of a story must each make sense alone, and they need not use the same
 * placeholders: 'A printed house for a family in {town}' does without {days}. Where a sentence has
 * the article, the list leaves it out, as in 'a {object}' with 'desk lamp'; {idea} and {use} carry
 * their own, as in 'first prize to a silent drum kit'. Numbers such as '40,000' are strings, so
 * the comma is part of the text. Six of the eight stories have the tag 'Inventors', which the deck
 * 'Young and old inventors' looks for, so renaming it here alone would take them out of that deck.
 */
export const innovations: Story[] = [
  {
    headers: ['{name}, {age}, invents a bicycle that cleans the air', 'Ride to school and clean the air in {town}'],
    subCategory: 'YOUNG INVENTORS',
    tags: ['Inventors', 'Cycling', 'Young people'],
    words: { age: ['14', '13', '16', '15', '12'] },
    summary: [
      'A fan, a filter and two strong legs: the bicycle of {name} from {town} sucks in dusty air at the front and lets out clean air at the back.',
      "After an hour's ride, the filter is as grey as a mouse.",
      'One bicycle does not change a city, says the young inventor, but a thousand might.',
      'The prize money from a science fair will pay for the next ten.',
    ],
    question: {
      text: 'What does the bicycle that {name} invented do?',
      answer: 'It cleans the air',
      wrong: ['It charges a phone', 'It folds into a school bag', 'It finds the way by itself'],
    },
  },
  {
    headers: ['Rain in {town} can now charge {use}', 'Rain makes the light: an idea from {town}'],
    subCategory: 'ENERGY',
    tags: ['Inventors', 'Energy', 'R&D'],
    words: { use: ['a reading lamp', 'a phone', 'a small radio', 'a bicycle light'] },
    summary: [
      'Every raindrop that hits the new cloth from a laboratory in {town} makes a tiny bit of electricity. A heavy shower is enough for {use}.',
      'The cloth bends a little under each drop, and this movement becomes power.',
      'It has been tested as an umbrella, as a tent and as the roof of a bus stop.',
      'It still costs too much for shops, so the next step is a cheaper thread.',
    ],
    question: {
      text: 'What does the new cloth from {town} make out of rain?',
      answer: 'Electricity',
      wrong: ['Drinking water', 'Warmth', 'Music'],
    },
  },
  {
    headers: ['Edible {thing} from {town}: eat it, do not bin it', 'The {thing} you can eat'],
    subCategory: 'MATERIALS',
    tags: ['Inventors', 'Food', 'Waste', 'R&D'],
    words: { thing: ['spoon', 'cup', 'straw', 'plate', 'sweet wrapper', 'ice-cream tub', 'chopstick'] },
    summary: [
      'A young company in {town} makes a {thing} out of oats and seaweed. It holds for an hour, and then you can eat it.',
      'It tastes a little like a cracker, and a sweet version is on its way.',
      'Whoever is full can leave it in the garden, where it is gone after three weeks.',
      'The inventors tried 260 recipes, and their dog helped with the early ones.',
    ],
    question: {
      text: 'What is the {thing} from {town} that you can eat made of?',
      answer: 'Oats and seaweed',
      wrong: ['Rice and sugar', 'Potatoes and salt', 'Nuts and honey'],
    },
  },
  {
    headers: [
      'Students in {town} teach a wheelchair to climb stairs',
      'No lift? No problem for a wheelchair from {town}',
    ],
    subCategory: 'MOBILITY',
    tags: ['Inventors', 'Inclusion', 'Robots'],
    words: { steps: ['twenty', 'thirty', 'fifteen'] },
    summary: [
      'Students in {town} have built a wheelchair that can climb stairs. It lowers two rubber tracks, leans forward a little and takes {steps} steps a minute.',
      '{name}, who tested it for a year, went up the old town tower for the first time.',
      'The chair always keeps its seat level, so that even a cup of tea arrives safely.',
      'The plans are public, and workshops everywhere may build it.',
    ],
    question: {
      text: 'What can the new wheelchair from {town} do?',
      answer: 'Climb stairs',
      wrong: ['Fold itself up', 'Drive through deep snow', 'Follow its owner'],
    },
  },
  {
    headers: ['The {object} that reminds you to drink', 'Thirsty? Ask your {object}'],
    subCategory: 'EVERYDAY IDEAS',
    tags: ['Inventors', 'Wellbeing'],
    words: { object: ['bottle', 'pencil case', 'desk lamp', 'lunch box', 'school bag', 'bookmark', 'key ring'] },
    summary: [
      'When we concentrate, we forget to drink. A pupil at {school} built a {object} that blinks blue after an hour without water.',
      'It cost less than a cinema ticket and took four afternoons.',
      'The class tried it out for a month and had fewer headaches in the sixth lesson.',
      'A company from {town} wants to make it, and the young inventor insisted on a battery that can be changed.',
    ],
    question: {
      text: 'What does a {object} from {school} do after an hour without water?',
      answer: 'It blinks blue',
      wrong: ['It rings like a bell', 'It turns red', 'It begins to shake'],
    },
  },
  {
    headers: ['Houses from a printer: {town} builds in {days} days', 'A printed house for a family in {town}'],
    subCategory: 'BUILDING',
    tags: ['Building', 'Robots', 'Materials'],
    words: { days: ['five', 'eight', 'six', 'nine'], stuff: ['clay', 'earth and straw', 'recycled concrete'] },
    summary: [
      'Layer by layer, like icing on a cake, a machine in {town} has printed the walls of a house. It used {stuff} and needed only {days} days.',
      'The walls are curved, because a printer does not care about corners.',
      'Carpenters, plumbers and painters did the rest, so nobody is out of work.',
      'A family of five has moved in and reports that posters are hard to hang.',
    ],
    question: { text: 'How long did a machine in {town} need to print the walls of a house?', answer: '{days} days' },
  },
  {
    headers: ['Drones plant trees on the slopes above {town}', 'Seeds from the sky over {town}'],
    subCategory: 'NATURE TECH',
    tags: ['Trees', 'Robots', 'Climate', 'R&D'],
    words: { seeds: ['40,000', '25,000', '60,000', '33,000'] },
    summary: [
      'The slopes above {town} are too steep for planting by hand. So drones drop small balls of earth, each with a seed inside: {seeds} in one day.',
      'A pinch of chilli in the earth keeps hungry mice away.',
      'About every fifth seed becomes a tree, which is as good as in a normal forest.',
      'Researchers will come back each spring to find out which mixture works best.',
    ],
    question: {
      text: 'What do drones drop over the slopes above {town}?',
      answer: 'Balls of earth with seeds',
      wrong: ['Young trees in pots', 'Food for birds', 'Bags of water'],
    },
  },
  {
    headers: ["Inventors' fair in {town}: {idea} wins", 'First prize for {idea}'],
    subCategory: 'FAIRS',
    tags: ['Inventors', 'Schools', 'Young people'],
    words: {
      idea: [
        'a self-watering flowerpot',
        'a snore-proof pillow',
        'an alarm clock that runs away',
        'a silent drum kit',
        'a one-handed shoelace',
        'a bin that says thank you',
        'a homework catapult',
      ],
    },
    summary: [
      'More than three hundred young inventors showed their work in {town}. The jury laughed, tested and gave the first prize to {idea}.',
      'Its inventor, {name}, had failed with the idea twice and came back each time.',
      'The prize is a week in a real workshop, with all machines and an expert to help.',
      'The audience award went to a machine that does nothing at all, but very beautifully.',
    ],
    question: { text: "What won the first prize at the inventors' fair in {town}?", answer: '{idea}' },
  },
];
