/*
 * Gathers eight stories of world news as templates, to be turned into articles by picking a
 * headline, choosing list values and filling in the places. Marks belong to their own story:
 * {thing} is playground equipment in one and a damaged building or structure in another, and
 * {years} has two separate lists, so values must be looked up in the words of the story at hand,
 * not in a table shared by all. The question reuses the same marks as the text and depends on the
 * same choices. A subCategory does not identify a story, since 'COMMUNITIES' stands on two of
 * them.
 */
import type { Story } from './story';

/**
 * The lists minutes, place, books and boat have only three entries, which is enough for variety in
 * the text but not for a question, as two wrong answers would be left. None of them supplies an
 * answer, and a new question about one would need a fourth entry or its own wrong answers. In the
 * footbridge story {minutes} is the old walk, while the answer is the fixed 'Three minutes', so no
 * entry may be 'three'. For the postcard, '41' gives '41 years after it was posted' and the answer
 * '41 years': the unit stands in the template, and the list holds the bare number.
 */
export const world: Story[] = [
  {
    headers: ['Night trains return to {town}', 'Fall asleep in {town}, wake up in {neighbour}'],
    subCategory: 'TRANSPORT',
    tags: ['Trains', 'Climate'],
    words: { years: ['twelve', 'twenty', 'nine', 'fifteen', 'thirty'] },
    summary: [
      'A night train links {town} and {neighbour} for the first time in {years} years. The first hundred beds were gone within an hour.',
      'Passengers get a bunk, a blanket and a warm roll for breakfast, and many say the best part is the view at sunrise.',
      'A train needs far less energy for each traveller than a plane on the same route, so both towns helped to pay for it.',
      'If the beds stay full, a second train with a carriage for bicycles will follow next year.',
    ],
    question: {
      text: 'For how many years was there no night train between {town} and {neighbour}?',
      answer: '{years}',
    },
  },
  {
    headers: ['A new footbridge joins the two halves of {town}', '{town} crosses its river on foot at last'],
    subCategory: 'CITIES',
    tags: ['Bridges', 'Cities'],
    words: { minutes: ['forty', 'thirty-five', 'fifty'], colour: ['red', 'yellow', 'green', 'bright blue'] },
    summary: [
      'Until last week, a visit to friends across the river in {town} meant a walk of {minutes} minutes. The new {colour} footbridge makes it three.',
      'Children chose the colour in a vote, and the youngest voter cut the ribbon.',
      'The planners left room for benches in the middle, because people on bridges like to stop and look.',
      'Shops on both banks already report new customers, and one baker has started to sell "bridge buns".',
    ],
    question: {
      text: 'How long does the walk across the river in {town} take now?',
      answer: 'Three minutes',
      wrong: ['Ten minutes', 'Half an hour', 'An hour'],
    },
  },
  {
    headers: ['Near {town}, two countries share one playground', 'The seesaw near {town} with an end in each country'],
    subCategory: 'NEIGHBOURS',
    tags: ['Friendship', 'Borders'],
    words: { thing: ['a slide', 'a climbing net', 'a sandpit', 'a swing for four'] },
    summary: [
      'Two villages near {town} lie in different countries, but only a field apart. Now they share a playground that sits right on the border.',
      'It has {thing}, a water pump and a seesaw whose ends stand in two different countries.',
      'The children speak different languages at home and have made up a word of their own for "your turn".',
      'Parents from both sides built it over six weekends and take turns to mow the grass.',
    ],
    question: {
      text: 'Where is the playground that two villages near {town} share?',
      answer: 'Right on the border',
      wrong: ['On an island', 'In the middle of a forest', 'Behind a school'],
    },
  },
  {
    headers: ['Lost postcard reaches {town} after {years} years', 'A postcard takes {years} years to reach {town}'],
    subCategory: 'PEOPLE',
    tags: ['Letters', 'History'],
    words: {
      years: ['41', '36', '58', '29', '63', '47', '52'],
      place: ['behind an old sorting shelf', 'under the floor of a mail van', 'inside a disused letter box'],
    },
    summary: [
      'A holiday postcard has arrived in {town}, {years} years after it was posted. Workers found it {place} and decided to deliver it.',
      'The message is short: "The sea is cold, the ice cream is good, see you on Sunday."',
      'The sister of the sender opened the door and knew the handwriting at once.',
      'The post office has apologised for the delay and added a sheet of new stamps, so that she can write back.',
    ],
    question: { text: 'How long did the lost postcard take to reach {town}?', answer: '{years} years' },
  },
  {
    headers: ['Children in {town} help to spend the town budget', '{town} asks its youngest what to build next'],
    subCategory: 'SOCIETY',
    tags: ['Voting', 'Cities', 'Young people'],
    words: {
      winner: ['drinking fountains', 'a skate park', 'safer crossings', 'a roof for the bus stop', 'an open-air stage'],
    },
    summary: [
      'Everybody aged eight to sixteen in {town} could vote on how a part of the town budget is spent. The winner: {winner}.',
      'More than two thousand children took part, which is a larger share than at the last election for grown-ups.',
      'Each idea had to come with a price, so the classes called builders and gardeners and compared their offers.',
      'The mayor has promised that work will start before the end of the school year.',
    ],
    question: { text: 'What did the young people of {town} vote for?', answer: '{winner}' },
  },
  {
    headers: ['A library boat sets out for the islands off {town}', 'Books by boat: islands near {town} get a library'],
    subCategory: 'COMMUNITIES',
    tags: ['Books', 'Islands'],
    words: {
      books: ['3,000', '2,400', '4,500'],
      boat: ['an old fishing boat', 'a retired ferry', 'a former mail boat'],
    },
    summary: [
      'Seven small islands off {town} have no bookshop and no library. Now {boat} with {books} books on board calls at each of them once a month.',
      'Readers wait on the pier with their finished books, and the captain stamps the new ones.',
      'The shelves have a wooden bar in front, because the sea does not care about the alphabet.',
      'Adventure stories are borrowed most, followed closely by cookery books.',
    ],
    question: {
      text: 'How often does the library boat call at each island off {town}?',
      answer: 'Once a month',
      wrong: ['Every day', 'Once a week', 'Once a year'],
    },
  },
  {
    headers: ['Neighbours rebuild the {thing} of {town} in a weekend', 'After the storm, {town} gets its {thing} back'],
    subCategory: 'COMMUNITIES',
    tags: ['Helping', 'Weather'],
    words: { thing: ['bakery', 'ferry pier', 'village hall', 'bus shelter', 'bandstand'] },
    summary: [
      'A storm took the roof off the {thing} in {town}. By Sunday evening it had a new one, put up by about ninety neighbours.',
      'Some brought ladders, others soup, and a retired carpenter showed the beginners how to hold a hammer.',
      'Nobody was hurt in the storm, because a warning had reached every phone two hours earlier.',
      'The town will keep a list of helpers, so that the next repair can start even sooner.',
    ],
    question: { text: 'What did the storm in {town} damage?', answer: 'The {thing}' },
  },
  {
    headers: [
      'The whole of {town} has lunch at one table',
      'A lunch table {metres} metres long fills the streets of {town}',
    ],
    subCategory: 'CULTURE',
    tags: ['Food', 'Festivals'],
    words: { metres: ['400', '650', '280', '520'], dish: ['lentil soup', 'flatbread', 'rice with herbs', 'plum cake'] },
    summary: [
      'People in {town} carried their tables into the street and pushed them together. The result was one table of {metres} metres, and everybody was invited.',
      'Families cooked what their grandparents used to make, and recipes from thirty-one countries were counted.',
      'The pots with {dish} were empty first.',
      'The idea began with two neighbours who had lived side by side for years and had never eaten together.',
    ],
    question: { text: 'How long was the lunch table in {town}?', answer: '{metres} metres' },
  },
];
