import type { Written } from './chapters';

/** For class 8. */
export const middle: Written[] = [
  {
    by: 'tomas-faculty',
    studentClass: 'EIGHT',
    subject: 'science',
    chapters: {
      Sound: [
        'What makes a sound? | Something that vibrates | Something bright | Something heavy | Something warm',
        'Through which of these can sound not travel? | Empty space | Water | Steel | Air',
        'What does a higher frequency change? | The pitch | The loudness | The colour | The weight',
        'You hear thunder 6 seconds after the flash. How far away was it, at 340 m/s? | About 2 km | About 6 km | About 340 m | About 20 km',
      ],
      Friction: [
        'Which surface has the least friction? | Wet ice | Dry sand | A rough road | A carpet',
        'Why do the soles of sports shoes have a pattern? | For more grip | To weigh less | To stay dry | To look larger',
        'What does oil do between two moving parts? | It lowers friction | It raises friction | It cools the air | It glues them together',
        'Which kind of friction is the smallest for the same box? | Rolling | Sliding | Static | All are the same',
      ],
      Cells: [
        'What is the smallest living part of a plant or an animal? | A cell | An atom | An organ | A leaf',
        'What steers what happens in a cell? | The nucleus | The cell wall | The vacuole | The cytoplasm',
        'What does a plant cell have that an animal cell lacks? | A cell wall | A nucleus | A membrane | Cytoplasm',
        'Which of these consists of a single cell? | An amoeba | A mosquito | A mushroom | A moss',
      ],
      'Light and shadows': [
        'In which lines does light travel? | Straight ones | Circles | Zigzags | Spirals',
        'Which of these gives off light of its own? | A glow-worm | The moon | A mirror | A white wall',
        'What blocks the light in an eclipse of the sun? | The moon | A cloud | The Earth | Mars',
      ],
    },
  },
  {
    by: 'tomas-faculty',
    studentClass: 'EIGHT',
    subject: 'maths',
    chapters: {
      'Simple equations': [
        'x + 7 = 12. What is x? | 5 | 19 | 7 | 12',
        '3x = 27. What is x? | 9 | 24 | 30 | 81',
        '2x - 5 = 11. What is x? | 8 | 3 | 6 | 16',
        'Three numbers in a row add up to 48. Which is the smallest? | 15 | 16 | 14 | 17',
      ],
    },
  },
  {
    by: 'erik-faculty',
    studentClass: 'EIGHT',
    subject: 'science',
    chapters: {
      'Crop production': [
        'What is done to the soil before sowing? | It is loosened | It is salted | It is frozen | It is covered with glass',
        'Which of these is a natural manure? | Compost | Plastic | Sand | Chalk',
        'Which way of watering wastes the least? | Drip irrigation | Flooding the field | A sprinkler at noon | An open channel',
        'Why do farmers grow beans between two crops of wheat? | Their roots bring nitrogen into the soil | They need no sun | They drive away birds | They grow on wheat',
      ],
    },
  },
  {
    by: 'erik-faculty',
    studentClass: 'EIGHT',
    subject: 'maths',
    chapters: {
      Triangles: [
        'What do the angles of a triangle add up to? | 180° | 90° | 360° | 270°',
        'Two angles are 50° and 60°. How large is the third? | 70° | 110° | 80° | 60°',
        'Which sides can form a triangle? | 3, 4 and 6 | 1, 2 and 4 | 2, 3 and 5 | 5, 5 and 11',
        'The legs of a right triangle are 6 and 8. How long is the longest side? | 10 | 14 | 12 | 48',
      ],
    },
  },
  {
    by: 'nadia-rahman',
    studentClass: 'EIGHT',
    subject: 'computer',
    chapters: {
      'Step by step: algorithms': [
        'What is an algorithm? | Steps that solve a task | A kind of screen | A fast cable | A secret code',
        'What does a loop do? | It repeats steps | It ends the program | It deletes steps | It draws a circle',
        'How often can you halve 16 until 1 is left? | 4 times | 8 times | 2 times | 16 times',
      ],
    },
  },
];
