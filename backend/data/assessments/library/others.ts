import type { Chapters } from './chapters';

export const english: Chapters = {
  'Naming words': [
    'Which word is a naming word? | Lantern | Quickly | Run | Soft | It names a thing.',
    'Which word names a person? | Baker | Oven | Bread | Bake | A baker is somebody who bakes.',
    'Which is right for more than one? | Leaves | Leafs | Leafes | Leave | The f turns into v.',
  ],
  'Doing words': [
    'Which is the doing word: "The kitten chased a leaf"? | Chased | Kitten | Leaf | The | It tells what the kitten did.',
    'Which word fits: "Every morning Ravi ... to school"? | walks | walk | walking | walken | One person: the word ends with s.',
    'Which word tells of yesterday? | Swam | Swim | Swims | Swimming | Swim changes its vowel.',
  ],
  'Describing words': [
    'Which is the describing word: "a rusty gate"? | Rusty | A | Gate | None | It tells what the gate is like.',
    'Which word means the opposite of "narrow"? | Wide | Long | Thin | Tall | A narrow path has room for one, a wide path for many.',
    'Which word fits: "This hill is ... than that one"? | higher | highest | high | more high | Two things are compared.',
  ],
  Tenses: [
    'Which tense is "She has finished the puzzle"? | Present perfect | Simple past | Past perfect | Future | Has, and the third form of the verb.',
    'Which word fits: "When the bell rang, we ... lunch"? | were eating | are eating | eat | have eaten | Something was going on when something else happened.',
    'Which is the past of "teach"? | Taught | Teached | Tought | Teach | It follows the pattern of catch and caught.',
  ],
  'Direct and indirect speech': [
    'Turn it into indirect speech: Maya said, "I am tired." | Maya said that she was tired. | Maya said that I am tired. | Maya says she is tired. | Maya said was she tired. | The person and the tense both change.',
    'Which mark belongs around the words that somebody says? | Quotation marks | Brackets | Dashes | Colons | They open before the first word and close after the last mark.',
    'What does "tomorrow" become in indirect speech? | The next day | Today | Yesterday | That day | The day is now seen from later on.',
  ],
  'Active and passive voice': [
    'Which sentence is passive? | The bridge was built in a year. | The workers built the bridge. | They are building a bridge. | The bridge shakes. | The bridge does nothing here: something is done to it.',
    'Make it passive: "The gardener waters the roses." | The roses are watered by the gardener. | The roses water the gardener. | The roses were watering. | The gardener is watered. | The tense stays the same.',
    'When does a passive sentence help most? | When nobody knows who did it | When it has to be short | In every dialogue | In a list | My bicycle was stolen: who the thief is, nobody can say.',
  ],
};

export const computer: Chapters = {
  'Parts of a computer': [
    'Which part do you use to type? | The keyboard | The screen | The speaker | The printer | Each key sends a letter, a digit or an order.',
    'Which part shows pictures? | The screen | The mouse | The keyboard | The cable | Tiny coloured dots make up every picture.',
    'What does a printer do? | It puts pages on paper | It plays music | It takes photos | It saves power | What is on the screen comes out on paper.',
  ],
  'How the internet works': [
    'What is a web page sent in? | Small packets | One long wave | Envelopes | Folders | Each packet finds its own way, and the computer puts them in order.',
    'What does a browser need to find a site? | Its address | Its colour | Its age | Its owner | The name in the address is looked up and turned into a number.',
    'What does the lock beside an address mean? | The connection is encrypted | The site is honest | The site is free | The page is old | Nobody can read along, but the site itself may still be a bad one.',
  ],
};

export const social: Chapters = {
  'Early cities': [
    'Why did many early cities grow beside rivers? | For water, soil and transport | For the view | To hide | To be near the snow | Floods left fertile mud on the fields.',
    'What does an archaeologist study? | What people left behind | The stars | The weather | Living animals | A broken pot can tell what a family ate.',
    'What were the oldest streets of the Indus cities like? | Straight, and paved with drains | Round | Made of glass | Under the sea | Covered drains ran along the houses.',
  ],
};

export const physics: Chapters = {
  'Units and measurement': [
    'Which of these is a base unit of the SI? | Kelvin | Newton | Joule | Litre | Newton and joule are put together from base units.',
    'How many significant figures has 0.0450? | 3 | 2 | 4 | 5 | Zeros in front do not count, the one at the end does.',
    'What are the dimensions of speed? | L/T | L T | L/T² | M L/T | Length divided by time.',
  ],
};

export const chemistry: Chapters = {
  'Structure of the atom': [
    'What gives an element its place in the periodic table? | The number of protons | The number of neutrons | Its mass | Its colour | This is its atomic number.',
    'How many electrons fit into the second shell? | 8 | 2 | 18 | 4 | 2n² with n = 2.',
    'What are atoms with as many protons but other numbers of neutrons? | Isotopes | Ions | Isomers | Alloys | Carbon-12 and carbon-14 are the best known.',
  ],
  'Chemical bonding': [
    'What holds table salt together? | Ionic bonds | Covalent bonds | Metallic bonds | Hydrogen bonds | Sodium has given an electron to chlorine.',
    'What is the shape of a methane molecule? | A tetrahedron | A line | A flat square | A ring | Four equal pairs of electrons keep as far apart as they can.',
    'How many pairs of electrons do the two atoms of a nitrogen molecule share? | 3 | 1 | 2 | 4 | A triple bond makes nitrogen slow to react.',
  ],
};
