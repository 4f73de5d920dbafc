import type { Story } from './story';

export const entertainment: Story[] = [
  {
    headers: ['Film made by pupils from {town} opens a festival', 'From the school yard in {town} to the big screen'],
    subCategory: 'FILM',
    tags: ['Films', 'Young people'],
    words: {
      plot: [
        'a lost tortoise',
        'a lift that only goes sideways',
        'the last day of a paper shop',
        'a ghost who is afraid of children',
      ],
    },
    summary: [
      "A film about {plot} will open this year's festival in {neighbour}. It was written, acted and filmed by pupils of {school}.",
      'They had one camera, eleven days and a budget of two hundred coins, most of which went on sandwiches.',
      'The rain in the best scene was not planned, but everybody kept on acting.',
      'After the festival it will be shown in {town}, on the wall of the fire station.',
    ],
    question: { text: 'What is the film by pupils of {school} about?', answer: '{plot}' },
  },
  {
    headers: ['An orchestra in {town} plays on {things}', 'Listen to the {things}!'],
    subCategory: 'MUSIC',
    tags: ['Music', 'Recycling'],
    words: {
      things: ['vegetables', 'old bicycles', 'flowerpots', 'garden hoses', 'kitchen pots', 'water pipes', 'ice'],
    },
    summary: [
      'They look odd and sound lovely: the nineteen musicians of an orchestra from {town} play on {things}.',
      'Finding the right note takes a file, a good ear and a lot of time.',
      'The concert ends with a lullaby, and after that the audience may try everything out.',
      'The next concerts are in {neighbour}, and a recording is planned.',
    ],
    question: { text: 'What does an orchestra from {town} play on?', answer: '{things}' },
  },
  {
    headers: ['A new board game from {town} has no losers', 'Roll the dice together: {name} invents a game'],
    subCategory: 'GAMES',
    tags: ['Games', 'Inventors', 'Teamwork'],
    words: {
      theme: ['a lighthouse', 'a runaway circus', 'a sinking library', 'a hungry dragon', 'a village in the fog'],
    },
    summary: [
      'In the new game by {name} from {town}, all players are on the same side. Together they must save {theme} before the candle burns down.',
      'The first version was drawn on a pizza box, and the rules have changed ninety times since.',
      'A game lasts about half an hour and is different each time.',
      'Testers liked one thing above all: there was no quarrel at the end.',
    ],
    question: { text: 'What do the players save together in the new game by {name}?', answer: '{theme}' },
  },
  {
    headers: ['The voice behind {hero} comes to {town}', '{name} lends {hero} a voice'],
    subCategory: 'CARTOONS',
    tags: ['Cartoons', 'Jobs'],
    words: { hero: ['a grumpy snail', 'Captain Turnip', 'a singing fridge', 'the smallest giant', 'Doctor Duck'] },
    summary: [
      'Everyone in {town} knows the voice, hardly anyone knows the face: {name} has been speaking for {hero} for six years.',
      'In the studio the actor waves, jumps and pulls faces, because you can hear a smile.',
      'The most difficult line so far was a sneeze that had to sound polite.',
      'At a workshop on Saturday, children may give a cartoon a new voice of their own.',
    ],
    question: { text: 'For which cartoon hero does {name} speak?', answer: '{hero}' },
  },
  {
    headers: ['{town} turns a tram into a theatre', 'Next stop, act two: a play on line four in {town}'],
    subCategory: 'THEATRE',
    tags: ['Theatre', 'Transport'],
    words: {
      play: [
        'a detective story',
        'a love story with pigeons',
        'a comedy about a lost hat',
        'a fairy tale for adults and children',
      ],
    },
    summary: [
      'The stage moves, and so does the audience: on line four in {town}, actors perform {play} between the seats.',
      'It lasts exactly as long as the ride, and a red light can add a song.',
      'Some passengers get on by accident and stay until the end.',
      'Tickets cost the same as a normal ride, because that is what they are.',
    ],
    question: {
      text: 'Where do actors perform a play in {town}?',
      answer: 'Between the seats of line four',
      wrong: ['On the steps of the town hall', 'On the deck of a ferry', 'In an empty swimming pool'],
    },
  },
  {
    headers: ['The circus of {town} has no animals, but {number} acrobats', 'A circus school in {town} learns to fly'],
    subCategory: 'CIRCUS',
    tags: ['Circus', 'Young people'],
    words: {
      number: ['40', '26', '33', '52'],
      act: ['a tower of nine people', 'a juggler on stilts', 'a dance on a slack rope'],
    },
    summary: [
      'In a striped tent behind the station of {town}, {number} young acrobats get ready for their summer tour. The highlight is {act}.',
      'They train three times a week and spend the first half hour on stretching.',
      'Whoever is afraid of heights can work on the lights, the costumes or the popcorn machine.',
      'The first show is free for everybody who helps to put up the tent.',
    ],
    question: { text: 'How many young acrobats has the circus of {town}?', answer: '{number}' },
  },
  {
    headers: ['Radio by children: {town} wakes up to a new show', 'On air at seven: the youngest radio team of {town}'],
    subCategory: 'RADIO',
    tags: ['Radio', 'Young people'],
    words: {
      part: [
        'the joke of the day',
        'a weather report in rhymes',
        'an interview with a pet',
        'news from the lost-property office',
      ],
    },
    summary: [
      'From Monday to Friday, pupils of {school} present ten minutes of radio before the first lesson. The favourite part is {part}.',
      'Two of them speak, one watches the clock, and one makes sure that nobody giggles too long.',
      'They check every piece of news with two sources before they read it out.',
      'The local station in {town} liked it so much that it moved its own show to half past seven.',
    ],
    question: { text: 'What is the favourite part of the radio show by {school}?', answer: '{part}' },
  },
  {
    headers: ['{name} writes a song with {number} classes', 'A song from {town} that everyone can sing'],
    subCategory: 'MUSIC',
    tags: ['Music', 'Schools'],
    words: { number: ['50', '35', '64', '28'], theme: ['rainy Mondays', 'the sea', 'a missing sock', 'best friends'] },
    summary: [
      'The singer {name} asked {number} school classes for one line each. The result is a song about {theme} that has been played on the radio all week.',
      'Some lines rhyme, some do not, and one is in a language that a pupil made up.',
      'The chorus has only four notes, so that nobody has to be shy.',
      'In June all the classes will sing it together in the stadium of {town}.',
    ],
    question: { text: 'What is the song by {name} and many school classes about?', answer: '{theme}' },
  },
];
