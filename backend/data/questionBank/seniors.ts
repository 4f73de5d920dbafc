import type { Written } from './chapters';

/** For classes 9 to 11. */
export const seniors: Written[] = [
  {
    by: 'deepa-krishnan',
    studentClass: 'NINE',
    subject: 'maths',
    chapters: {
      'Coordinate geometry': [
        'Where do the two axes meet? | At (0, 0) | At (1, 1) | At (0, 1) | Nowhere',
        'In which quadrant does (-3, 5) lie? | The second | The first | The third | The fourth',
        'How far is (3, 4) from the origin? | 5 | 7 | 12 | 1',
      ],
    },
  },
  {
    by: 'deepa-krishnan',
    studentClass: 'TEN',
    subject: 'maths',
    chapters: {
      Probability: [
        'How likely is heads when you toss a fair coin? | 1/2 | 1/4 | 1 | 2',
        'How likely is a number above 4 with one fair die? | 1/3 | 1/2 | 2/3 | 1/6',
        'How likely are two sixes with two fair dice? | 1/36 | 1/6 | 1/12 | 1/18',
      ],
      Trigonometry: [
        'What is sin 30°? | 1/2 | 1 | 0 | √3/2',
        'What is sin² x + cos² x? | 1 | 0 | 2 | tan² x',
        'A tower throws a shadow as long as it is high. How high is the sun? | 45° | 30° | 60° | 90°',
      ],
    },
  },
  {
    by: 'esther-muthoni',
    studentClass: 'NINE',
    subject: 'english',
    chapters: {
      'Poetry and its devices': [
        'What is "as brave as a lion"? | A simile | A metaphor | A rhyme | A pun',
        'What is repeated in "silver sails set slowly"? | The first sound | The last word | The rhythm of a line | A whole sentence',
        'What gives a thing the ways of a person? | Personification | Alliteration | Exaggeration | Irony',
      ],
    },
  },
  {
    by: 'rukmini-hegde',
    studentClass: 'TEN',
    subject: 'science',
    chapters: {
      Electricity: [
        'In which unit is current measured? | Ampere | Volt | Ohm | Watt',
        '12 V drive a current through 4 ohms. How large is it? | 3 A | 48 A | 8 A | 16 A',
        'Two resistors of 6 ohms are connected in parallel. What do they amount to? | 3 ohms | 12 ohms | 6 ohms | 36 ohms',
      ],
      Heredity: [
        'What carries the features of parents to their children? | Genes | Vitamins | Hormones | Red blood cells',
        'How many chromosomes has a human body cell? | 46 | 23 | 44 | 92',
        'Both parents are Tt. How many of their offspring are tt on average? | One in four | One in two | Three in four | None',
      ],
    },
  },
  {
    by: 'oliver-grant',
    studentClass: 'TEN',
    subject: 'computer',
    chapters: {
      'First programs in Python': [
        'What does print("Hi") do? | It shows Hi | It saves Hi | It sends Hi to a printer | Nothing',
        'What is 7 // 2 in Python? | 3 | 3.5 | 4 | 1',
        'What does range(3) count? | 0, 1, 2 | 1, 2, 3 | 0, 1, 2, 3 | Only 3',
      ],
    },
  },
  {
    by: 'faisal-ahmed',
    studentClass: 'ELEVEN',
    subject: 'physics',
    chapters: {
      'Work and energy': [
        'Which unit is used for energy? | Joule | Newton | Pascal | Hertz',
        'The speed of a car doubles. What happens to its kinetic energy? | It grows four times | It doubles | It stays the same | It halves',
        'How much work lifts 2 kg by 5 m, with g = 10 m/s²? | 100 J | 10 J | 50 J | 20 J',
      ],
    },
  },
  {
    by: 'indira-chatterjee',
    studentClass: 'ELEVEN',
    subject: 'chemistry',
    chapters: {
      Hydrocarbons: [
        'Which two elements make up a hydrocarbon? | Hydrogen and carbon | Hydrogen and oxygen | Carbon and oxygen | Carbon and nitrogen',
        'Which of these has a double bond? | Ethene | Ethane | Methane | Propane',
        'How many hydrogen atoms has butane? | 10 | 8 | 4 | 12',
      ],
    },
  },
  {
    by: 'manisha-gupta',
    studentClass: 'ELEVEN',
    subject: 'biology',
    chapters: {
      'Human physiology': [
        'Which blood cells carry oxygen? | Red ones | White ones | Platelets | All of them',
        'Where is most of the food taken up into the blood? | In the small intestine | In the mouth | In the stomach | In the large intestine',
        'Which part of the kidney filters the blood? | The nephron | The ureter | The bladder | The neuron',
      ],
    },
  },
];
