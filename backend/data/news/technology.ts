/*
 * Holds the technology articles as data: eight stories, each with two headlines, four summary
 * parts and a quiz question, tied together by marks in braces. A value has to be chosen once for
 * an article and put in wherever its mark stands, so that with 'Pebble' for {robot} the headline,
 * the text and the answer agree. The tuple types of Story make the compiler insist on two
 * headlines, four parts and, where given, three wrong answers. They do not link marks to lists, so
 * {robot} and the key robot must be kept in step by hand. The array is const but not frozen: a
 * change by one importer is seen by the others.
 */
import type { Story } from './story';

/**
 * In the artificial intelligence story the lists what and creature run in parallel: 'bat squeaks'
 * and 'bats' both stand third. The text makes sense only if both values come from the same
 * position, so add, remove or move entries in the two lists together; otherwise a computer that
 * knows frog calls might count whales. The number {signs} stands in the second summary part, which
 * an article may leave out, so the glove question asks what the glove does, which the opening
 * tells. The password answer, 'A long, silly sentence', has no mark, so the seven sentences cannot
 * yield wrong answers and the story lists its own.
 */
export const technology: Story[] = [
  {
    headers: ['A robot carries shopping up the hills of {town}', 'Meet {robot}, the delivery robot of {town}'],
    subCategory: 'ROBOTS',
    tags: ['Robots', 'Cities'],
    words: { robot: ['Pebble', 'Biscuit', 'Dot', 'Mango', 'Button', 'Pickle', 'Olive'] },
    summary: [
      'A robot the size of a suitcase brings groceries to people in {town} who cannot carry them uphill. It is called {robot} and rolls at walking pace.',
      'It stops for dogs, prams and puddles, and it waits at red lights like everybody else.',
      'When it gets stuck, it plays a tune, and most people who pass by give it a push.',
      'A driver in an office watches over ten robots at once and takes the wheel when one of them is unsure.',
    ],
    question: { text: 'What is the delivery robot of {town} called?', answer: '{robot}' },
  },
  {
    headers: ['An app in {town} tells you when the bus really comes', 'Three pupils from {town} fix the bus timetable'],
    subCategory: 'APPS',
    tags: ['Coding', 'Transport', 'Young people'],
    words: { language: ['in the holidays', 'in a computer club', 'after school', 'in eleven weeks'] },
    summary: [
      'The timetable in {town} said ten past eight, the bus said otherwise. Three pupils of {school} built an app that shows where each bus is right now.',
      'They wrote it {language} and tested it by riding every line from end to end.',
      'The bus company first said no and then, after a visit to the class, opened its data to everybody.',
      'About six thousand people use the app each morning, among them several drivers.',
    ],
    question: {
      text: 'What does the app by three pupils in {town} show?',
      answer: 'Where each bus is right now',
      wrong: ['The cheapest ticket', 'Which seats are free', 'The weather at each stop'],
    },
  },
  {
    headers: ['Computers learn to tell {what} apart', 'Listen closely: a computer in {town} knows its {what}'],
    subCategory: 'ARTIFICIAL INTELLIGENCE',
    tags: ['Artificial intelligence', 'Animals', 'R&D'],
    words: {
      what: ['bird songs', 'frog calls', 'bat squeaks', 'cricket chirps', 'whale songs'],
      creature: ['birds', 'frogs', 'bats', 'crickets', 'whales'],
    },
    summary: [
      'Researchers in {town} have taught a computer to recognise {what}. It listened to eighty thousand recordings before it was right nine times out of ten.',
      'The program helps to count {creature} without disturbing them.',
      'It still makes funny mistakes: once it reported a rare visitor, which turned out to be a squeaky gate.',
      'Anyone can send in a recording by phone, and experts check the difficult ones by ear.',
    ],
    question: { text: 'What has a computer in {town} learned to recognise?', answer: '{what}' },
  },
  {
    headers: ['Old phones from {town} start a second life', '{school} turns old phones into {use}'],
    subCategory: 'GADGETS',
    tags: ['Recycling', 'Inventors', 'Coding'],
    words: { use: ['weather stations', 'night lights', 'garden cameras', 'music boxes'] },
    summary: [
      'Most homes have an old phone in a drawer. A class at {school} collected 212 of them in {town} and turned the best ones into {use}.',
      'A phone is a small computer with a camera, a clock and many sensors, so there is a lot to reuse.',
      'Phones that no longer start go to a workshop that recovers the copper and the gold inside.',
      'Before anything else, the pupils delete all data and remove the batteries with an expert.',
    ],
    question: { text: 'What did a class in {town} make from old phones?', answer: '{use}' },
  },
  {
    headers: ['Wooden chips? {town} tests a computer that can rot', 'A computer case made of {stuff}'],
    subCategory: 'COMPUTERS',
    tags: ['Materials', 'Recycling', 'R&D'],
    words: { stuff: ['mushrooms', 'pressed leaves', 'seaweed', 'bamboo', 'coconut shells'] },
    summary: [
      'Computers last a few years, their plastic lasts for centuries. A laboratory in {town} has built a case from {stuff} that can go on the compost heap.',
      'It is as strong as plastic, a little heavier and smells faintly of forest.',
      'The electronics inside are taken out first and used again.',
      'The team has dropped it, baked it and left it in the rain. Now forty offices will try it for a year.',
    ],
    question: { text: 'What is the new computer case from {town} made of?', answer: '{stuff}' },
  },
  {
    headers: [
      'What makes a password like "{sentence}" so strong',
      'Experts in {town}: long passwords beat clever ones',
    ],
    subCategory: 'SAFETY',
    tags: ['Safety online', 'Passwords'],
    words: {
      sentence: [
        'seven penguins ride my bus',
        'grandma paints purple clouds',
        'no soup before the sunrise',
        'my shoes sing on Mondays',
        'two frogs argue about cheese',
        'the moon forgot its socks',
        'eleven spoons went sailing',
      ],
    },
    summary: [
      'A short password with odd signs is hard to remember and easy to guess for a computer. A silly sentence such as "{sentence}" is the other way round.',
      'Safety experts from {town} tried both in a test, and the sentence held out thousands of times longer.',
      'Do not use a line from a song, and never use the same password twice.',
      'And if a message asks for your password? Real companies never do that, so tell a grown-up.',
    ],
    question: {
      text: 'Which password is the hardest to guess for a computer?',
      answer: 'A long, silly sentence',
      wrong: ['A short word with odd signs', 'Your birthday', 'The name of your pet'],
    },
  },
  {
    headers: ['A village near {town} builds its own internet', 'No signal near {town}? Neighbours dig their own cable'],
    subCategory: 'INTERNET',
    tags: ['Internet', 'Teamwork'],
    words: { km: ['eleven', 'seven', 'sixteen', 'nine'] },
    summary: [
      'No company wanted to lay a cable to a small village near {town}. So the people who live there borrowed a digger and laid {km} kilometres themselves.',
      'Farmers let the cable pass under their fields, and in return they were connected first.',
      "Lessons, doctor's visits and calls to grandchildren no longer freeze in the middle of a word.",
      'The village now helps its neighbours to do the same and lends them the digger.',
    ],
    question: { text: 'How much cable did the villagers near {town} lay themselves?', answer: '{km} kilometres' },
  },
  {
    headers: ['{town}: a glove turns sign language into speech', '{name} builds a glove that speaks'],
    subCategory: 'INVENTIONS',
    tags: ['Inventors', 'Sign language', 'Young people'],
    words: { signs: ['60', '85', '120', '45'] },
    summary: [
      '{name} from {town} wanted to chat with a deaf friend and invented a glove. Sensors feel how the fingers bend, and a small speaker says the word.',
      'The glove knows {signs} signs so far, from "hello" to "pass me the ketchup".',
      'The friend tested every version and had the best advice: make it lighter, and learn some signs yourself.',
      'So the whole class did, and now nobody needs the glove at lunch.',
    ],
    question: {
      text: 'What does the glove that {name} invented do?',
      answer: 'It says what the hands sign',
      wrong: ['It warms cold fingers', 'It translates a menu', 'It plays music'],
    },
  },
];
