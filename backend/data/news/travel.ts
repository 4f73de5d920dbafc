/*
 * Provides eight travel stories, each of which can give many articles by combining one headline,
 * values from its lists and a place or person from outside. Nothing is computed here: the marks
 * stay in the strings, and the code that uses the array has to replace them in headline, text,
 * question and answer alike, or the braces would show. The opening summary part holds the fact
 * that the question asks for, because later parts can be missing from an article. Four of the
 * questions have fixed answers with three wrong ones beside them, and the other four take the
 * answer from a list in words.
 */
import type { Story } from './story';

/**
 * Some marks follow 'a', as in 'A night in a {place}' and 'A {companion}', so entries there must
 * start with a consonant sound; 'igloo' would read wrongly. {museum} comes after 'the', so
 * 'umbrella museum' fits. {hours} appears only in the second train headline, and an article with
 * the first headline never mentions it, so the question asks for the 44 stations of the opening
 * instead. The cycling story shows how a longer list helps: with '62' the answer is '62
 * kilometres', and four lengths, 48, 75, 54 and 39, remain for three wrong answers, so that the
 * choices can vary.
 */
export const travel: Story[] = [
  {
    headers: ['By bicycle around the lake of {town}', '{km} kilometres, no hills: a new cycle path near {town}'],
    subCategory: 'CYCLING',
    tags: ['Cycling', 'Holidays'],
    words: { km: ['62', '48', '75', '54', '39'], treat: ['plum cake', 'fried fish', 'cold buttermilk', 'fresh figs'] },
    summary: [
      'The new path around the lake of {town} is {km} kilometres long, flat and free of cars. Families need two days, and fast riders one morning.',
      'There is a pump and a map every five kilometres, and a ferry for tired legs.',
      'Do not miss the farm on the north shore, which is famous for its {treat}.',
      'The best time to start is early in the day, when the wind comes from behind.',
    ],
    question: { text: 'How long is the new cycle path around the lake of {town}?', answer: '{km} kilometres' },
  },
  {
    headers: ['A night in a {place}', 'Sleep well in the old {place} of {town}'],
    subCategory: 'PLACES TO STAY',
    tags: ['Holidays', 'History'],
    words: {
      place: ['lighthouse', 'windmill', 'water tower', 'signal box', 'tree house', 'castle tower', 'boathouse'],
    },
    summary: [
      'The {place} near {town} stood empty for years. Now up to five guests can spend the night there and wake up to a wide view.',
      'There is no television, but a telescope, a shelf of board games and a very old guest book.',
      'Two friends repaired it, using old photographs as their plan.',
      'It is booked up for the summer, but in spring there are still free nights.',
    ],
    question: {
      text: 'Up to how many guests can sleep in the old {place} near {town}?',
      answer: 'Five',
      wrong: ['Two', 'Eight', 'Twelve'],
    },
  },
  {
    headers: ['From {town} to {neighbour} by slow train', '{hours} hours on a train from {town}, and nobody is bored'],
    subCategory: 'TRAIN JOURNEYS',
    tags: ['Trains', 'Holidays'],
    words: {
      hours: ['nine', 'eleven', 'seven', 'thirteen'],
      window: ['wild horses', 'a hundred waterfalls', 'three castles', 'salt flats full of pink birds'],
    },
    summary: [
      'The slow train from {town} to {neighbour} stops at 44 stations and takes its time. Out of the window you can see {window}.',
      'The conductor knows a story about every tunnel and tells it if you ask.',
      'Travellers share their food, so bring something that can be cut into pieces.',
      'A family ticket costs less than the petrol for the same way, and children under eight go free.',
    ],
    question: {
      text: 'At how many stations does the slow train from {town} stop?',
      answer: '44',
      wrong: ['4', '14', '144'],
    },
  },
  {
    headers: ['Five things to do in {town} when it rains', 'Rainy day in {town}? Lucky you!'],
    subCategory: 'CITY TRIPS',
    tags: ['Cities', 'Holidays', 'Museums'],
    words: {
      museum: ['umbrella museum', 'museum of clocks', 'chocolate museum', 'museum of lost things', 'toy museum'],
    },
    summary: [
      'The sun is not everything. On a grey day in {town} you can visit the {museum}, ride the oldest lift in the country and eat soup in a cellar.',
      'The covered market has nine bakers, and it would be unfair to try only one.',
      'The swimming hall has a glass roof, so you can watch the rain while you float.',
      'And if it stops? Then climb the tower and look for the rainbow.',
    ],
    question: { text: 'Which museum can you visit in {town} on a grey day?', answer: 'The {museum}' },
  },
  {
    headers: ['{name} walks from {town} to the sea', '{name} and a {companion} walk for {days} days'],
    subCategory: 'HIKING',
    tags: ['Walking', 'Animals'],
    words: { days: ['31', '24', '45', '19'], companion: ['donkey', 'goat', 'very small dog', 'llama'] },
    summary: [
      '{name} has walked from {town} to the coast in {days} days. A {companion} came along and set the pace.',
      'Strangers offered a bed on most evenings, and on the others there was a tent.',
      'The heaviest thing in the rucksack was a book that was never opened.',
      'A good pair of shoes, says the traveller, is worth more than any map.',
    ],
    question: { text: 'Who walked from {town} to the coast with {name}?', answer: 'A {companion}' },
  },
  {
    headers: [
      'The island near {town} without a single clock',
      'Off {town}, {people} people live without cars and clocks',
    ],
    subCategory: 'ISLANDS',
    tags: ['Islands', 'Holidays'],
    words: { people: ['ninety', 'sixty', 'two hundred', 'a hundred and forty'] },
    summary: [
      'On a small island off {town}, {people} people live by the tide. The ferry leaves when the water is high enough, and lunch is ready when it smells good.',
      'Visitors hand in their watches at the harbour, if they like, and get them back at the end.',
      'There are no cars, only wheelbarrows, and each family has painted its own.',
      'In the evening everybody meets on the western beach to watch the sun go down.',
    ],
    question: {
      text: 'What decides when the ferry leaves the island off {town}?',
      answer: 'The tide',
      wrong: ['The timetable', 'The number of passengers', 'The sunrise'],
    },
  },
  {
    headers: ['Pack light: {name} travels with {things} things', 'A summer with one small bag: tips from {name}'],
    subCategory: 'TIPS',
    tags: ['Holidays', 'Tips'],
    words: { things: ['19', '22', '17', '25'], item: ['a piece of string', 'a large scarf', 'a tin mug', 'a pencil'] },
    summary: [
      '{name} from {town} has been on the road for three months, with only {things} things. The most useful one is {item}.',
      'The rule is simple: lay out everything you want to take, and then put half of it back.',
      'Clothes are washed in the evening and are dry by breakfast.',
      'Small presents for hosts weigh nothing if they are songs or card tricks.',
    ],
    question: { text: 'How many things has {name} taken on the road?', answer: '{things}' },
  },
  {
    headers: ['The market of {town} floats', 'Shopping by boat on the canals of {town}'],
    subCategory: 'FOOD TRIPS',
    tags: ['Food', 'Markets', 'Rivers'],
    words: { food: ['coconut pancakes', 'grilled corn', 'mango with chilli', 'noodle soup'] },
    summary: [
      'Before sunrise, two hundred boats meet on the canals of {town}. They carry fruit, flowers, hats and the best {food} for miles around.',
      'Buyers wave from the bank or paddle from boat to boat.',
      'The money goes across in a basket on a long stick, and the change comes back the same way.',
      "By nine o'clock it is all over, so visitors should set an alarm.",
    ],
    question: {
      text: 'Where do the traders of {town} meet before sunrise?',
      answer: 'On boats',
      wrong: ['Under a bridge', 'On the town wall', 'In the market hall'],
    },
  },
];
