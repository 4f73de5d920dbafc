/*
 * Contains the Science stories as templates that turn into many different articles, depending on
 * which words are put into the braces. Some values stand alone, such as the {age} of the comet
 * finder, while others come in pairs that are only true together, such as an animal and the sense
 * that guides it. The question of each story can be answered from the first part of its summary,
 * so those two have to be edited together. {town}, {school} and {name} are used without a list and
 * must be supplied when the texts are filled.
 */
import type { Story } from './story';

/**
 * In two stories the lists in words run in parallel, and the facts are right only if both are read
 * at the same position. The third of {animals} is 'salmon' and the third {sense} is 'the smell of
 * the water'; the first {food} is 'popcorn' and the first {secret} is 'a tiny drop of water in
 * each grain'. Adding, removing or sorting values in one list means doing the same in the other.
 * Both stories also bring their own wrong answers. {creature} and {size} are different: with six
 * and four values they have no such pairing. {age} follows the article 'A', which 11 or 18 would
 * break.
 */
export const science: Story[] = [
  {
    headers: ['Pupils in {town} build a telescope from a {tube}', 'Seen from a school roof in {town}: {sight}'],
    subCategory: 'SPACE',
    tags: ['Space', 'Young people', 'Inventors'],
    words: {
      tube: ['drainpipe', 'carpet roll', 'rain barrel', 'poster tube'],
      sight: ['the rings of Saturn', 'the moons of Jupiter', 'craters on the Moon', 'a cloud of newborn stars'],
    },
    summary: [
      'A {tube}, two lenses and a lot of black paint: that is all a class at {school} needed for a telescope. On the first clear night it showed {sight}.',
      'The pupils ground one of the lenses by hand, which took five weeks and much patience.',
      'The telescope stands on the school roof in {town} and can be booked by anybody who brings cocoa.',
      'The building plan is free, and two other schools have already started.',
    ],
    question: { text: 'What did a class in {town} see through its own telescope?', answer: '{sight}' },
  },
  {
    headers: ['New {creature} found in a pond near {town}', 'Nobody had seen this {creature} before'],
    subCategory: 'BIOLOGY',
    tags: ['Animals', 'Discoveries', 'R&D'],
    words: {
      creature: ['frog', 'beetle', 'water snail', 'dragonfly', 'spider', 'shrimp'],
      size: ['a thumbnail', 'a grain of rice', 'a coin', 'a pea'],
    },
    summary: [
      'It is as small as {size}, and it has lived near {town} all along. Scientists have described a {creature} that was missing in every book.',
      'It was found by chance, when a student dropped a glove into the water.',
      'To be sure, the researchers compared it with 140 relatives in museums.',
      'The name is still open, and children may send in ideas until the end of the month.',
    ],
    question: { text: 'How big is the {creature} that was discovered near {town}?', answer: 'As small as {size}' },
  },
  {
    headers: ['How do {animals} find their way home?', 'The secret compass of {animals}'],
    subCategory: 'ANIMALS',
    tags: ['Animals', 'Nature', 'R&D'],
    words: {
      animals: ['sea turtles', 'pigeons', 'salmon', 'bees', 'storks', 'eels', 'ants'],
      sense: [
        "the pull of the Earth's magnetism",
        'landmarks and the sun',
        'the smell of the water',
        'the light of the sky',
        'the stars at night',
        'the taste of the sea',
        'the number of their own steps',
      ],
    },
    summary: [
      'For {animals}, a long way back is no problem, and they have no map. A new study shows how much they rely on {sense}.',
      'The scientists followed two hundred of them with tags that weigh less than a raindrop.',
      'Some got lost at first, but they learned from the older ones.',
      'The results will help to plan roads, lights and harbours so that the travellers are not confused.',
    ],
    question: {
      text: 'What helps {animals} to find their way home?',
      answer: '{sense}',
      wrong: ['The sound of the wind', 'Signals from satellites', 'The warmth of the ground'],
    },
  },
  {
    headers: ['A {age}-year-old spots a comet over {town}', 'First a smudge, then a comet: a lucky night in {town}'],
    subCategory: 'SPACE',
    tags: ['Space', 'Discoveries', 'Young people'],
    words: { age: ['13', '12', '14', '15', '16'] },
    summary: [
      '{name}, who is {age}, saw a smudge in a photo of the night sky that had not been there the day before. It was a comet that nobody knew.',
      'A comet is a ball of ice and dust that grows a bright tail when it comes near the Sun.',
      'Two observatories checked the find and sent their congratulations to {town}.',
      'With binoculars it can be seen low in the west for the next two weeks, right after sunset.',
    ],
    question: {
      text: 'What did {name} discover in the sky over {town}?',
      answer: 'A comet',
      wrong: ['A new planet', 'A second moon', 'A space station'],
    },
  },
  {
    headers: [
      'Volcano near {town} wakes up, slowly and safely',
      'After {years} years, a mountain near {town} grumbles again',
    ],
    subCategory: 'EARTH',
    tags: ['Volcanoes', 'Earth'],
    words: { years: ['eighty', 'sixty', 'a hundred and ten', 'ninety-five'] },
    summary: [
      'After {years} quiet years, the mountain behind {town} has begun to rumble. Nobody is in danger, and scientists could not be happier.',
      'They have placed thirty sensors on the slopes that feel even the footsteps of a goat.',
      'Hot rock rises very slowly, about as fast as fingernails grow.',
      'The hiking path to the top is closed, but a camera shows the crater day and night.',
    ],
    question: { text: 'For how long had the mountain near {town} been quiet?', answer: '{years} years' },
  },
  {
    headers: [
      'Dinosaur footprints appear on the beach of {town}',
      'A walk with the dog leads to {number} dinosaur footprints',
    ],
    subCategory: 'FOSSILS',
    tags: ['Dinosaurs', 'Discoveries'],
    words: { number: ['17', '23', '9', '31', '14'], long: ['a bus', 'two cars', 'a rowing boat', 'a tram'] },
    summary: [
      'A winter storm washed the sand off a beach in {town}, and there they were: {number} footprints, each as wide as a dinner plate.',
      'They were left by a plant eater as long as {long} that crossed a muddy shore 130 million years ago.',
      'A family found them on a morning walk and covered them with seaweed until the experts came.',
      'The museum is making copies, because the tide will take the real ones within a year or two.',
    ],
    question: { text: 'How many dinosaur footprints appeared on the beach of {town}?', answer: '{number}' },
  },
  {
    headers: ['Why is {food} so good? Scientists have an answer', 'The science of perfect {food}'],
    subCategory: 'CHEMISTRY',
    tags: ['Food', 'Experiments', 'R&D'],
    words: {
      food: ['popcorn', 'toast', 'chocolate', 'pizza', 'ice cream', 'pancakes', 'bread'],
      secret: [
        'a tiny drop of water in each grain',
        'the brown crust',
        'six kinds of crystals',
        'cheese that stretches',
        'very small bubbles',
        'ten minutes of rest for the batter',
        'slow dough',
      ],
    },
    summary: [
      'A laboratory in {town} has spent two years on a tasty question: what makes {food} so good? The secret is {secret}.',
      'The team used scales, heat cameras and forty hungry volunteers.',
      'Smell turned out to matter more than taste, which is why food seems dull when you have a cold.',
      'Teachers can order the experiments as a set, and the leftovers may be eaten.',
    ],
    question: {
      text: 'What makes {food} so good, according to a laboratory in {town}?',
      answer: '{secret}',
      wrong: ['A secret spice', 'A pinch of sea salt', 'Its bright colour'],
    },
  },
  {
    headers: ['Astronauts harvest {crop} in space', 'Dinner in orbit: the first {crop} from a space garden'],
    subCategory: 'SPACE',
    tags: ['Space', 'Food', 'R&D'],
    words: { crop: ['tomatoes', 'lettuce', 'radishes', 'chillies', 'peas', 'strawberries', 'cress'] },
    summary: [
      'Four astronauts have eaten {crop} that they grew high above the Earth. Plants there do not know which way is up, so lamps show them the direction.',
      'Water floats away in space, so the roots drink from a kind of sponge.',
      'The same seeds were planted at {school}, where the pupils compare the two gardens every week.',
      'On a trip to Mars, a garden like this would bring fresh food and something green to look at.',
    ],
    question: { text: 'What did four astronauts grow and eat in space?', answer: '{crop}' },
  },
];
