/*
 * Supplies sports articles as templates: importing it yields one array of eight plain objects,
 * without functions or side effects. A word in braces such as {track} matches a list under words
 * in the same story, while {town}, {neighbour}, {school} and {name} have no list here and must
 * come from whoever fills in the text. A mark can turn up in a headline, the summary and the
 * question, so one choice has to serve the whole article, or the quiz answer would contradict it.
 * Three stories bring fixed wrong answers; the other five draw the answer from a list, whose
 * remaining entries can serve as wrong ones.
 */
import type { Story } from './story';

/**
 * A list that supplies the answer needs at least four different entries: one is right and three
 * are left as wrong choices. In the football story, 'car park' gives the answer 'On top of the car
 * park' and leaves supermarket, bus station and swimming hall. Each list here has exactly four
 * entries, so dropping one from such a list leaves too few. Entries must also fit the words around
 * them: {building} follows 'the' and goes without an article, while {track} follows 'train on' and
 * brings its own. The compiler checks neither this nor the spelling of a mark against its key in
 * words.
 */
export const sports: Story[] = [
  {
    headers: ['Village relay team from {town} wins gold', 'Four cousins from {town} outrun the favourites'],
    subCategory: 'ATHLETICS',
    tags: ['Running', 'Teamwork'],
    words: { track: ['a farm track', 'a quiet beach', 'the road to the dairy', 'an old railway line'] },
    summary: [
      'Four cousins who train on {track} have won the national relay. They beat the favourites by a tenth of a second.',
      'The last change of the baton was perfect, and they had practised it at breakfast with a rolling pin.',
      'Half of {town} had travelled along, and the other half watched on a bed sheet in the village hall.',
      'The medals will hang in the bakery, where everybody can see them.',
    ],
    question: {
      text: 'By how much did four cousins from {town} win the relay?',
      answer: 'A tenth of a second',
      wrong: ['Ten seconds', 'A whole minute', 'Half a lap'],
    },
  },
  {
    headers: ['{name} takes up chess at {age} and beats the champion', 'Never too late: a chess surprise in {town}'],
    subCategory: 'CHESS',
    tags: ['Chess', 'Grandparents'],
    words: { age: ['71', '68', '80', '76'] },
    summary: [
      '{name} learned chess at the age of {age}, from a grandchild. Two years later came a win over the champion of {town}.',
      'The game lasted four hours, and the winner ate three bananas.',
      'The champion took it well and asked for lessons in patience.',
      'Chess clubs say that a mix of ages makes everybody better: the young are quick, the old are calm.',
    ],
    question: {
      text: 'Who taught {name} to play chess?',
      answer: 'A grandchild',
      wrong: ['The champion', 'A neighbour', 'A computer'],
    },
  },
  {
    headers: ['A football pitch on a roof in {town}', '{town} plays football above the traffic'],
    subCategory: 'FOOTBALL',
    tags: ['Football', 'Cities'],
    words: { building: ['car park', 'supermarket', 'bus station', 'swimming hall'] },
    summary: [
      'There was no room left for a pitch in the middle of {town}, except on top of the {building}. Now eighteen teams play up there.',
      'A net as high as a house makes sure that no ball lands on a passing bus.',
      'The floor is soft and springy, so the shops below hear nothing.',
      'The view is so good that some spectators forget to watch the match.',
    ],
    question: { text: 'Where do eighteen teams in {town} play football now?', answer: 'On top of the {building}' },
  },
  {
    headers: ['Goalkeeper from {town} stops {number} penalties in one match', '{neighbour} cannot get past {name}'],
    subCategory: 'HANDBALL',
    tags: ['Handball', 'Records'],
    words: { number: ['seven', 'five', 'six', 'eight'] },
    summary: [
      '{name} had an evening to remember: the goalkeeper of {town} saved {number} penalties against {neighbour}, and the last one with the tip of a shoe.',
      'The trick is to watch the shoulder and not the ball.',
      'The visitors from {neighbour} applauded after the final whistle and asked for a photo.',
      'The two teams meet again in a month, and tickets are already rare.',
    ],
    question: { text: 'How many penalties did {name} stop in one match?', answer: '{number}' },
  },
  {
    headers: [
      'Wheelchair basketball fills the hall in {town}',
      'Fast, loud and fair: {town} falls for wheelchair basketball',
    ],
    subCategory: 'BASKETBALL',
    tags: ['Basketball', 'Inclusion'],
    words: { score: ['58 to 55', '61 to 60', '49 to 46', '72 to 70'] },
    summary: [
      'Twelve hundred people came to see the wheelchair basketball team of {town}. They got a thriller that ended {score}.',
      'The chairs have slanted wheels, so they turn on the spot and seldom tip over.',
      'After the match, spectators could try it themselves, and most were out of breath within a minute.',
      'The club is open to everybody, with or without a disability, and lends out the chairs.',
    ],
    question: { text: 'How did the wheelchair basketball match in {town} end?', answer: '{score}' },
  },
  {
    headers: ['{school} swaps trophies for kindness points', 'Near {town}, two racers win by coming last'],
    subCategory: 'SCHOOL SPORTS',
    tags: ['Fair play', 'Schools'],
    words: { sport: ['a cross-country race', 'a bicycle race', 'a sailing race', 'a ski race'] },
    summary: [
      'In {sport} near {town}, the leader stopped to help a rival with a broken strap. Both came in last, and both got the loudest cheer.',
      'That gave {school} an idea: at its sports day there are now points for fair play, too.',
      'The referees write down good deeds, and they ran out of paper before noon.',
      'Fast runners still win races, of course, but they no longer win everything.',
    ],
    question: {
      text: 'What did the leader of a race near {town} do?',
      answer: 'Stop to help a rival',
      wrong: ['Take a short cut', 'Break the record', 'Give up in the rain'],
    },
  },
  {
    headers: ['{name} swims {km} kilometres for clean water', 'From {town} to {neighbour} in swimming trunks'],
    subCategory: 'SWIMMING',
    tags: ['Swimming', 'Oceans', 'Helping'],
    words: { km: ['34', '27', '41', '22'] },
    summary: [
      'It took eleven hours, two jellyfish stings and a lot of warm tea: {name} has swum the {km} kilometres from {town} to {neighbour}.',
      'Every kilometre brought in money for a project that removes old nets from the sea.',
      'A boat went alongside, with a friend on board who read out jokes.',
      'The last hour was the hardest, because the tide had turned and the harbour did not seem to come closer.',
    ],
    question: { text: 'How far did {name} swim?', answer: '{km} kilometres' },
  },
  {
    headers: ['Skateboarders in {town} train the beginners', 'Grandparents on wheels: a skate class in {town}'],
    subCategory: 'SKATEBOARDING',
    tags: ['Skateboarding', 'Grandparents', 'Young people'],
    words: { age: ['66', '74', '70', '63'] },
    summary: [
      'On Sunday mornings the skate park of {town} belongs to beginners of any age. The oldest is {age} and has just learned to turn.',
      'The teachers are between nine and sixteen and are strict about helmets.',
      'First everybody learns how to fall, on a mattress and with much laughter.',
      'It all began with a complaint about noise, followed by an invitation to try it.',
    ],
    question: { text: 'How old is the oldest beginner at the skate park of {town}?', answer: '{age}' },
  },
];
