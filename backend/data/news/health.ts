/*
 * Supplies the Health stories from which finished articles and their quiz questions can be made.
 * The texts of a story depend on each other: the first summary part carries the fact that the
 * question asks for, and the other three add background. Placeholders let one story appear in
 * several versions, with values from its words lists, while {town}, {school} and {name} have to
 * come from outside the story. The same values must be used in headline, summary, question and
 * answer, or the quiz would ask about something that the reader has not read.
 */
import type { Story } from './story';

/**
 * Word lists keep to what the fixed text already says. {day} leaves out Monday, because the
 * headline puts the lesson on Monday and the rescue after it, and the summary says that only days
 * lay between them. {illness} brings its own article where it needs one, so that both 'has asthma'
 * and 'has a milk allergy' read well. The five colours of the school lunch are fixed text in a
 * headline, the summary and the answer, so a new number means changing all three and checking that
 * it is not among the wrong answers 'Three', 'Four' and 'Seven'. '{what}' needs no wrong list,
 * since six other values remain.
 */
export const health: Story[] = [
  {
    headers: ['School in {town} starts later, and marks go up', 'Half an hour more sleep changes a school in {town}'],
    subCategory: 'SLEEP',
    tags: ['Sleep', 'Schools', 'R&D'],
    words: { time: ["nine o'clock", 'half past eight', 'a quarter to nine'] },
    summary: [
      'Since last autumn, lessons at {school} begin at {time}. A study now shows that the pupils sleep longer, and that they are ill less often.',
      'Teenagers get tired later in the evening than children do. That is biology, not laziness.',
      'Teachers noticed something else: the first lesson has become much livelier.',
      'The researchers advise everybody to leave the phone outside the bedroom, whatever the timetable says.',
    ],
    question: {
      text: 'What changed at {school} when lessons began later?',
      answer: 'The pupils are ill less often',
      wrong: ['The pupils get more homework', 'The lunch break is shorter', 'The pupils do more sport'],
    },
  },
  {
    headers: ['Doctors in {town} prescribe {what}', 'Take {what} twice a week, says the doctor'],
    subCategory: 'WELLBEING',
    tags: ['Wellbeing', 'Doctors'],
    words: {
      what: [
        'museum visits',
        'a walk in the woods',
        'choir practice',
        'gardening lessons',
        'an hour of dancing',
        'time by the sea',
        'board games',
      ],
    },
    summary: [
      'Not every medicine comes in a bottle. Some doctors in {town} now write {what} on their prescriptions, and the town pays for it.',
      'It is meant for people who feel lonely, worried or simply worn out.',
      'Medicine and therapy are still there for everyone who needs them. This comes on top.',
      'Nine out of ten patients say that they will carry on after the last visit on the list.',
    ],
    question: { text: 'What do some doctors in {town} prescribe now?', answer: '{what}' },
  },
  {
    headers: [
      'The {minutes}-minute break that helps you think',
      'Jump, stretch, sit down: {school} moves between lessons',
    ],
    subCategory: 'FITNESS',
    tags: ['Exercise', 'Schools'],
    words: { minutes: ['five', 'six', 'four', 'seven', 'three'] },
    summary: [
      'In the middle of each lesson, everybody at {school} gets up for {minutes} minutes and moves. After that, pupils solve problems faster.',
      'When the heart beats faster, more oxygen reaches the brain.',
      'The classes take turns to choose the exercise, and the crab walk is the clear favourite.',
      'Teachers join in, and one of them has given up coffee.',
    ],
    question: {
      text: 'What does everybody at {school} do in the middle of a lesson?',
      answer: 'Get up and move',
      wrong: ['Sing a song', 'Eat a snack', 'Close their eyes'],
    },
  },
  {
    headers: ['A clown team cheers up the hospital in {town}', 'Red noses on ward {ward}'],
    subCategory: 'HOSPITALS',
    tags: ['Hospitals', 'Laughing'],
    words: { ward: ['three', 'five', 'seven', 'two', 'nine'] },
    summary: [
      'Every Tuesday, two clowns visit the children on ward {ward} of the hospital in {town}. They look for a lost elephant and never find it.',
      'Nurses say that a child who has just laughed is less afraid of a needle.',
      'The clowns learn for a year before their first visit, and they always knock before they come in.',
      'They have time for parents, too, who often need a joke just as much.',
    ],
    question: {
      text: 'What do the clowns in the hospital of {town} look for?',
      answer: 'A lost elephant',
      wrong: ['The way out', 'A left shoe', 'Their red noses'],
    },
  },
  {
    headers: [
      'New test finds {illness} with a single breath',
      'Breathe out, please: a test from {town} spots {illness}',
    ],
    subCategory: 'MEDICINE',
    tags: ['Doctors', 'Inventors', 'R&D'],
    words: { illness: ['asthma', 'a stomach infection', 'diabetes', 'pneumonia', 'a milk allergy'] },
    summary: [
      'No needle, no waiting room full of worried faces: researchers in {town} have built a device that can tell from one breath whether somebody has {illness}.',
      'Our breath carries hundreds of tiny substances, and some of them change when we are ill.',
      'In a first study with 900 people, the device was right 94 times out of 100.',
      'It must now pass stricter tests before it may be used in every practice.',
    ],
    question: {
      text: 'What does the new test for {illness} need?',
      answer: 'A single breath',
      wrong: ['A drop of blood', 'A lock of hair', 'A photo of your tongue'],
    },
  },
  {
    headers: ['Five colours on a plate: {town} changes its school lunch', 'Pupils rewrite the lunch menu at {school}'],
    subCategory: 'NUTRITION',
    tags: ['Food', 'Schools'],
    words: { dish: ['rainbow wraps', 'pumpkin noodles', 'spinach pancakes', 'chickpea burgers', 'beetroot dumplings'] },
    summary: [
      'Too much food came back uneaten at {school}, so the cooks asked the pupils for help. Together they wrote a menu with at least five colours a day.',
      'The biggest surprise is the success of the {dish}.',
      'Different colours mean different vitamins, so a bright plate is often a healthy one.',
      'There are still chips in {town}, but only on the last Friday of the month.',
    ],
    question: {
      text: 'At least how many colours a day has the new lunch menu at {school}?',
      answer: 'Five',
      wrong: ['Three', 'Four', 'Seven'],
    },
  },
  {
    headers: ['{name}, {age}, saves a neighbour with first aid', 'First aid lesson on Monday, first rescue on {day}'],
    subCategory: 'FIRST AID',
    tags: ['First aid', 'Helping', 'Young people'],
    words: { age: ['12', '14', '11', '13'], day: ['Tuesday', 'Thursday', 'Friday', 'Saturday', 'Wednesday'] },
    summary: [
      'When a neighbour fell off a ladder in {town}, {name} knew what to do: stay calm, call for help, keep the person warm. The lesson had been only days before.',
      'The ambulance needed eight minutes, and the neighbour is already back in the garden.',
      'Experts say that anyone from about the age of ten can learn the most important steps.',
      'The school now offers the course to parents, and it is fully booked.',
    ],
    question: {
      text: 'A neighbour fell off a ladder in {town}. What was the right thing to do?',
      answer: 'Stay calm and call for help',
      wrong: ['Pull the person up at once', 'Look for the ladder first', 'Wait and see if it gets better'],
    },
  },
  {
    headers: ['Too loud! {town} measures its noise', 'The quietest place in {town} is {place}'],
    subCategory: 'HEARING',
    tags: ['Noise', 'Cities', 'Experiments'],
    words: {
      place: [
        'the tea house',
        'the old cemetery',
        'a bench behind the library',
        'the fish market on a Monday',
        'the rose garden',
      ],
    },
    summary: [
      'Pupils walked through {town} with sound meters and drew a map of its noise. The loudest spot was the school canteen, the quietest {place}.',
      'Very loud sounds damage tiny hairs deep in the ear, and these never grow back.',
      'A simple rule for headphones: if others can hear your music, it is too loud.',
      'The canteen has hung up felt panels and is now about as loud as a normal street.',
    ],
    question: {
      text: 'What was the loudest spot on the noise map of {town}?',
      answer: 'The school canteen',
      wrong: ['The railway station', 'The fire station', 'The airport'],
    },
  },
];
