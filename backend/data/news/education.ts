import type { Story } from './story';

export const education: Story[] = [
  {
    headers: ['At {school}, pupils give the teachers homework', 'Teachers do homework, too, at {school}'],
    subCategory: 'SCHOOLS',
    tags: ['Schools', 'Homework'],
    words: {
      task: ['learn a card trick', 'draw a horse', 'name thirty football players', 'write a rap', 'learn to juggle'],
    },
    summary: [
      'Once a month the roles change at {school}: the pupils set the homework and the teachers do it. The latest task was to {task}.',
      'The marks are fair but strict, and excuses about hungry dogs do not count.',
      'The headteacher got a "could do better" and asked for extra lessons.',
      'Everybody agrees that explaining something is the best way to understand it.',
    ],
    question: { text: 'What homework did the teachers at {school} get?', answer: '{task}' },
  },
  {
    headers: ['A {vehicle} becomes a classroom in {town}', 'School in a {vehicle}? In {town} it works'],
    subCategory: 'SCHOOLS',
    tags: ['Schools', 'Inventors'],
    words: { vehicle: ['bus', 'railway carriage', 'houseboat', 'caravan', 'tram'] },
    summary: [
      'The school in {town} was too small, and a new building would have taken three years. A {vehicle} was ready in six weeks.',
      'Parents put in tables, shelves and a wood stove, and the pupils chose the curtains.',
      'There is room for eighteen children, and the waiting list is long.',
      'When the new building opens, the old {vehicle} will stay as a reading room.',
    ],
    question: { text: 'What has become a classroom in {town}?', answer: 'A {vehicle}' },
  },
  {
    headers: ['{number} languages, one school: a day at {school}', 'Good morning in {number} languages'],
    subCategory: 'LANGUAGES',
    tags: ['Languages', 'Friendship'],
    words: { number: ['23', '31', '18', '27', '36'] },
    summary: [
      'The pupils of {school} speak {number} languages at home. Each week the whole school learns to say hello, thank you and a joke in one of them.',
      'The teachers of the week are the children who speak it.',
      'Research shows that a strong first language helps with every other one.',
      'At the summer party in {town}, parents will read the same fairy tale in all of them.',
    ],
    question: { text: 'How many languages do the pupils of {school} speak at home?', answer: '{number}' },
  },
  {
    headers: ['Maths on the market: a class from {town} sells {goods}', 'How selling {goods} makes fractions easy'],
    subCategory: 'MATHS',
    tags: ['Maths', 'Money', 'Markets'],
    words: { goods: ['apples', 'lemonade', 'second-hand books', 'soap', 'seedlings', 'pancakes', 'friendship bands'] },
    summary: [
      'Fractions are dull on paper, but not when a customer is waiting. A class from {school} sells {goods} on the market in {town} and does all sums by head.',
      'Three quarters of a kilo, ten per cent off, and how much change?',
      "The young traders were wrong only twice, and one mistake was in the customer's favour.",
      'The teacher reports that nobody has asked what maths is good for since.',
    ],
    question: { text: 'What does a class from {school} sell on the market?', answer: '{goods}' },
  },
  {
    headers: ['{name} learns to read at {age}', 'First day at school at {age}: a story from {town}'],
    subCategory: 'LIFELONG LEARNING',
    tags: ['Reading', 'Grandparents'],
    words: {
      age: ['72', '81', '69', '77'],
      first: ['a letter from an old friend', 'the names on a bus map', 'a recipe', 'a bedtime story'],
    },
    summary: [
      '{name} had to work as a child and never went to school. At {age}, with help from a class in {town}, the first text was read aloud: {first}.',
      'The reading partners meet on Wednesdays and have tea in the break.',
      'The children say that they have learned a lot, too, above all patience.',
      'About one adult in ten has trouble with reading, and many are too shy to say so.',
    ],
    question: { text: 'What was the first text that {name} read aloud?', answer: '{first}' },
  },
  {
    headers: ['No bags, no bells: {school} tries an outdoor week', 'A week of lessons in the {place}'],
    subCategory: 'SCHOOLS',
    tags: ['Schools', 'Nature'],
    words: { place: ['woods', 'dunes', 'park', 'vineyards', 'meadows', 'old quarry'] },
    summary: [
      'For five days, all lessons of {school} took place in the {place}. The pupils measured trees, wrote poems about mud and acted out a battle with pine cones.',
      'It rained on two days, and nobody asked to go back inside.',
      'Teachers saw quiet pupils take the lead who hardly speak in the classroom.',
      'The next outdoor week is planned for the winter, with soup.',
    ],
    question: { text: 'Where did {school} have its lessons for five days?', answer: 'In the {place}' },
  },
  {
    headers: ['Library in {town} lends out people', 'Borrow {who} for half an hour'],
    subCategory: 'LIBRARIES',
    tags: ['Books', 'Jobs'],
    words: {
      who: [
        'a firefighter',
        'a pilot',
        'a beekeeper',
        'a judge',
        'a deep-sea diver',
        'a clockmaker',
        'a lighthouse keeper',
      ],
    },
    summary: [
      'In the library of {town} you can now borrow {who}. Thirty people with a story to tell have joined the "living shelf".',
      'You sit down together for half an hour and may ask whatever you like.',
      'The "books" may refuse a question, but this has happened only once.',
      'Pupils use the talks to find out what a job is really like, and some have come back three times.',
    ],
    question: {
      text: 'What can you borrow in the library of {town} now?',
      answer: 'People with a story to tell',
      wrong: ['Board games', 'Musical instruments', 'Tools for the garden'],
    },
  },
  {
    headers: [
      'Handwriting helps you remember, says a study from {town}',
      'Pen or keyboard? A test in {town} has a winner',
    ],
    subCategory: 'LEARNING',
    tags: ['Learning', 'Memory', 'R&D'],
    words: { pupils: ['480', '320', '610', '250'] },
    summary: [
      'Researchers asked {pupils} pupils in {town} to take notes, half by hand and half on a keyboard. A week later, the pens were clearly ahead.',
      'Writing by hand is slower, so we have to think about what matters.',
      'For long texts the keyboard is still handy, and nobody needs to throw it away.',
      'Best of all was a mix: notes by hand, and a clean copy on the computer in the evening.',
    ],
    question: {
      text: 'Which notes were remembered best in a test in {town}?',
      answer: 'Those written by hand',
      wrong: ['Those typed on a keyboard', 'Those spoken into a phone', 'Those copied from the board'],
    },
  },
];
