import type { Story } from './story';

export const art: Story[] = [
  {
    headers: ['{name} paints the grey walls of {town}', 'A grey wall in {town} becomes {picture}'],
    subCategory: 'STREET ART',
    tags: ['Painting', 'Cities'],
    words: {
      picture: [
        'a jungle',
        'an ocean',
        'a night sky',
        'a flock of cranes',
        'a giant bookshelf',
        'a field of poppies',
        'a sleeping fox',
      ],
    },
    summary: [
      'For thirty years it was the ugliest wall in {town}. Then {name} came with forty buckets of paint, and now it shows {picture}.',
      'Neighbours helped with the lower part, and every handprint belongs to somebody.',
      'The paint takes dirt out of the air and should last for fifteen years.',
      'More walls have been offered, and the painter has had to buy a longer ladder.',
    ],
    question: { text: 'What does the ugliest wall in {town} show now?', answer: '{picture}' },
  },
  {
    headers: [
      'Museum in {town} lets children hang the pictures',
      '{town} has an exhibition for people under {height} centimetres',
    ],
    subCategory: 'MUSEUMS',
    tags: ['Museums', 'Young people'],
    words: { height: ['140', '130', '150', '135'] },
    summary: [
      'In the new exhibition in {town}, adults have to bend down. Pupils of {school} chose the pictures and hung them at their own eye level.',
      'They also wrote the labels, and one of them simply says: "Look at the cat."',
      'The museum has had twice as many visitors as usual, and they stay longer.',
      'The director calls it the best exhibition for years and admits to a sore back.',
    ],
    question: {
      text: 'Who hung the pictures in the new exhibition in {town}?',
      answer: 'Pupils of {school}',
      wrong: ['The painters themselves', 'The director of the museum', 'Students of the art academy'],
    },
  },
  {
    headers: ['A {animal} made of {stuff}', 'Rubbish becomes art: a {animal} for {town}'],
    subCategory: 'SCULPTURE',
    tags: ['Sculpture', 'Recycling', 'Oceans'],
    words: {
      animal: ['whale', 'horse', 'crab', 'pelican', 'rhino', 'tortoise', 'squid'],
      stuff: ['bottle tops', 'old keys', 'fishing nets', 'flip-flops', 'spoons', 'broken toys', 'garden hoses'],
    },
    summary: [
      'On the square in front of the station of {town} stands a {animal} as high as a bus. It is made entirely of {stuff}.',
      'People from the whole region had sent in what they no longer needed.',
      '{name}, the artist, worked on it for seven months and sorted everything by colour.',
      'It may be touched, and small children like to hide underneath.',
    ],
    question: { text: 'What is the big {animal} in {town} made of?', answer: '{stuff}' },
  },
  {
    headers: ['Lost painting found in {place} in {town}', 'The treasure in {place}'],
    subCategory: 'PAINTING',
    tags: ['Painting', 'History', 'Discoveries'],
    words: { place: ['a henhouse', 'a school cellar', 'a piano', 'a wardrobe', 'a barn', 'an old tent', 'a bakery'] },
    summary: [
      'It had been missing for ninety years. Now a small painting of a harbour has turned up in {place} in {town}, wrapped in newspaper.',
      "Experts looked at the paint under X-rays and found the artist's first sketch below it.",
      'The finders could have sold it for a lot of money, but they gave it to the town museum.',
      'As a thank-you, they may visit it whenever they like, even at night.',
    ],
    question: { text: 'Where in {town} was a lost painting found?', answer: 'In {place}' },
  },
  {
    headers: ['One photo a day: {name} shows a year in {town}', '365 photos of the same {thing}'],
    subCategory: 'PHOTOGRAPHY',
    tags: ['Photography', 'Cities'],
    words: { thing: ['tree', 'bench', 'window', 'bus stop', 'bridge', 'front door'] },
    summary: [
      'Every morning for a year, {name} took a picture of the same {thing} in {town}. Side by side, the photos tell a story.',
      'You see snow, blossom, a lost glove and two people who first sit apart and later hold hands.',
      'All the pictures were taken with an ordinary phone.',
      'The exhibition is open until the end of the month, and visitors may bring a picture of their own.',
    ],
    question: { text: 'What did {name} take a picture of every morning?', answer: 'The same {thing}' },
  },
  {
    headers: ['The longest {thing} in the country hangs in {town}', 'Knit one, purl one: {town} makes a giant {thing}'],
    subCategory: 'CRAFTS',
    tags: ['Crafts', 'Records', 'Grandparents'],
    words: {
      thing: ['scarf', 'patchwork quilt', 'ribbon', 'paper chain', 'woven rug'],
      metres: ['900', '640', '1,100', '780'],
    },
    summary: [
      'It winds through eleven streets and around the church tower: the {thing} from {town} is {metres} metres long.',
      'Three hundred people worked on it, and the oldest taught the youngest.',
      'Every metre looks different, because everybody used the colours they had at home.',
      'In autumn it will be cut up and made into blankets for an animal shelter.',
    ],
    question: { text: 'How long is the {thing} from {town}?', answer: '{metres} metres' },
  },
  {
    headers: ['Comic drawn by a class in {town} sells out', 'Meet {hero}, the superhero from {town}'],
    subCategory: 'COMICS',
    tags: ['Comics', 'Schools', 'Books'],
    words: {
      hero: [
        'Captain Crumb',
        'The Mighty Mop',
        'Wonder Gran',
        'Rubber Boot Girl',
        'Professor Pigeon',
        'The Silent Sneeze',
        'Doctor Doorbell',
      ],
    },
    summary: [
      'A class at {school} has drawn a comic of sixty pages. Its hero is called {hero} and has only one power: never giving up.',
      'Every pupil drew two pages, and the pictures match because all used the same three pens.',
      'The first five hundred copies were gone in a weekend.',
      'A second book is planned, and readers from {town} may suggest the villain.',
    ],
    question: {
      text: 'What is the only power of {hero}?',
      answer: 'Never giving up',
      wrong: ['Flying', 'Being invisible', 'Talking to animals'],
    },
  },
  {
    headers: ['Dancers from {town} teach the town to move', 'Everybody dances at the {place} of {town}'],
    subCategory: 'DANCE',
    tags: ['Dance', 'Exercise'],
    words: { place: ['bus station', 'fish market', 'town hall', 'ice rink', 'car wash'] },
    summary: [
      'At noon the music starts, and people who were only passing by begin to dance. For a week, eight dancers turned the {place} of {town} into a stage.',
      'The steps are made of everyday movements such as waving, waiting and looking for your keys.',
      'Nobody has to join in, but by Friday even the security guard did.',
      'A film of the last day shows four hundred people who turn around at the same moment.',
    ],
    question: { text: 'What became a stage in {town} for a week?', answer: 'The {place}' },
  },
];
