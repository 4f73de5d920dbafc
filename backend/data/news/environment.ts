/*
 * Holds the article templates of the Environment category as plain data, with no logic. Each story
 * ties headlines, a four-part summary and a quiz question together through placeholders in braces,
 * whose values come from the story's own words lists. One chosen value has to serve the whole
 * story: with 'otters' for {animals}, the summary tells of otters and the answer to the question
 * is 'otters' too. {town} and {school} have no list here, so the code that fills the texts must
 * supply them. The index puts the array under the key 'Environment', a Category that publishers
 * refer to as well.
 */
import type { Story } from './story';

/**
 * Keys in words belong to one story: {number} counts volunteers on the beach but corals on the
 * reef, and {place} is 'town hall' in one story but 'under the playground', with its preposition,
 * in another. A new value must fit each sentence that uses it, so {animals} takes plurals. A
 * question without wrong has a placeholder in its answer, and its list leaves at least three other
 * values: '2,000' corals leaves '3,500', '1,400' and '5,000'. A fixed answer such as 'Three
 * tonnes' brings three wrong ones. The tags 'Animals', 'Oceans' and 'Food' must match the decks
 * letter by letter.
 */
export const environment: Story[] = [
  {
    headers: ['{animals} return to the river in {town}', 'After {years} years, {town} has {animals} again'],
    subCategory: 'WILDLIFE',
    tags: ['Animals', 'Rivers'],
    words: {
      animals: ['otters', 'beavers', 'kingfishers', 'herons', 'salmon', 'crayfish', 'storks'],
      years: ['forty', 'thirty', 'sixty', 'twenty-five'],
    },
    summary: [
      'The water is clean enough again, and the old neighbours have noticed. For the first time in {years} years, {animals} live in the river in {town}.',
      'A new sewage plant and a row of willow trees have made the difference.',
      'Walkers are asked to keep dogs on a lead until the young ones have grown up.',
      'A camera on the bridge shows them live, best of all in the early morning.',
    ],
    question: { text: 'Which animals live in the river in {town} again?', answer: '{animals}' },
  },
  {
    headers: ['{school} plants a forest as big as a classroom', 'A tiny forest grows in {town}'],
    subCategory: 'FORESTS',
    tags: ['Trees', 'Schools', 'Climate'],
    words: { trees: ['300', '450', '280', '360'] },
    summary: [
      'It is only as big as a classroom, but {trees} trees and bushes stand in it. Pupils of {school} have planted a tiny forest where cars used to park.',
      'The trees stand very close together and race each other towards the light.',
      'In summer the air inside is up to six degrees cooler than in the street.',
      'The classes count beetles and birds, and the list gets longer every month.',
    ],
    question: {
      text: 'What was there before {school} planted its tiny forest?',
      answer: 'A place to park cars',
      wrong: ['A swimming pool', 'A supermarket', 'A lake'],
    },
  },
  {
    headers: ['Beach of {town} is cleaned by {number} volunteers', 'What {number} people found on a beach'],
    subCategory: 'OCEANS',
    tags: ['Oceans', 'Waste', 'Helping'],
    words: {
      number: ['800', '350', '1,200', '640', '470'],
      find: ['a piano lid', 'a message in a bottle', 'forty-one left shoes', 'a traffic light', 'a set of false teeth'],
    },
    summary: [
      'With gloves, sieves and sun hats, {number} people have cleaned the beach of {town}. They collected three tonnes of rubbish and {find}.',
      'Most of it had come down the rivers, some of it from far inland.',
      'Every piece was counted, because the list shows where the rubbish comes from.',
      'Two cafés on the beach have now stopped using plastic cups.',
    ],
    question: {
      text: 'How much rubbish was collected on the beach of {town}?',
      answer: 'Three tonnes',
      wrong: ['Three bags', 'Thirty kilos', 'Three hundred tonnes'],
    },
  },
  {
    headers: ['{town} turns off its lights for the {animals}', 'Dark nights help the {animals} of {town}'],
    subCategory: 'WILDLIFE',
    tags: ['Animals', 'Night', 'Energy'],
    words: { animals: ['moths', 'bats', 'sea turtles', 'fireflies', 'owls', 'hedgehogs', 'frogs'] },
    summary: [
      'From eleven at night, every second street lamp in {town} stays dark. It saves electricity, and it helps the {animals}, which get confused by bright light.',
      'At crossings and stairs the lamps stay on, so that nobody stumbles.',
      'People who look up have noticed another change: the Milky Way is back.',
      'After one year the town will count again and decide how to go on.',
    ],
    question: {
      text: 'How many street lamps in {town} stay dark late at night?',
      answer: 'Every second one',
      wrong: ['All of them', 'Every third one', 'Every tenth one'],
    },
  },
  {
    headers: ['{town} heats its school with summer sun', 'Sand keeps {school} warm in winter'],
    subCategory: 'ENERGY',
    tags: ['Energy', 'Climate', 'R&D'],
    words: { hot: ['500', '450', '600'] },
    summary: [
      'In {town} a tower full of sand stores the heat of the summer. In winter it keeps {school} warm, without any gas or oil.',
      'Solar power heats the sand to {hot} degrees, and a thick coat keeps the warmth inside for months.',
      'Sand is cheap, does not burn and never wears out.',
      'Researchers watch the tower closely, and guests from nine countries have come to see it.',
    ],
    question: {
      text: 'What keeps {school} warm in winter?',
      answer: 'A tower full of hot sand',
      wrong: ['A tank full of hot water', 'A stove that burns wood', 'The heat of a factory'],
    },
  },
  {
    headers: ['Bees move onto the roofs of {town}', 'Honey from the roof of the {place}'],
    subCategory: 'INSECTS',
    tags: ['Animals', 'Bees', 'Food'],
    words: { place: ['town hall', 'opera house', 'police station', 'public library', 'museum', 'cinema'] },
    summary: [
      'Half a million bees now live on the roof of the {place} in {town}. They find more flowers in parks and on balconies than out in the fields.',
      'A beekeeper looks after them once a week, in a white suit and with slow movements.',
      'The first honey tastes of lime blossom and, some say, a little of the city.',
      'Anyone can help with a pot of herbs on the window sill, and bees like thyme best.',
    ],
    question: { text: 'Where in {town} do half a million bees live?', answer: 'On the roof of the {place}' },
  },
  {
    headers: ['Coral garden off {town} comes back to life', 'Divers near {town} plant {number} corals'],
    subCategory: 'OCEANS',
    tags: ['Oceans', 'Animals', 'R&D'],
    words: { number: ['2,000', '3,500', '1,400', '5,000'] },
    summary: [
      'Six years ago the reef off {town} was grey and silent. Since then, divers have planted {number} small corals, and the fish have moved back in.',
      'The corals first grow in a nursery, hanging on lines like washing.',
      'Loudspeakers play the crackling sounds of a healthy reef, and young fish follow them.',
      'Scientists choose kinds that cope with warmer water, but say that the sea must not heat up much more.',
    ],
    question: { text: 'How many corals have divers planted off {town}?', answer: '{number}' },
  },
  {
    headers: ['{town} collects the rain', 'Why {town} has no more puddles'],
    subCategory: 'WATER',
    tags: ['Water', 'Cities', 'Climate'],
    words: { place: ['under the playground', 'below the market square', 'beneath the sports field'] },
    summary: [
      'When it pours, {town} used to be under water. Now the rain runs into a huge basin {place} and waters the trees in summer.',
      'New paving stones let the drops through, and flat roofs have been covered with grass.',
      'Engineers call it a sponge city, because it soaks up water and gives it back later.',
      'The first heavy storm was the test, and all the cellars stayed dry.',
    ],
    question: {
      text: 'What happens to the rain in {town} now?',
      answer: 'It waters the trees in summer',
      wrong: ['It flows into the sea', 'It fills the swimming pool', 'It is used to wash the buses'],
    },
  },
];
