/**
 * Sets out the classes of a school and the subjects with their chapters, on which the question
 * bank and the faculty data rely for class names, subject keys and chapter titles. The classes run
 * upwards without a gap, so position plus 3 is the class number: 'EIGHT' is at 5, and 5 + 3 = 8.
 * Each subject has four chapter lists for bands of classes, and these bands differ in size: three,
 * three, two and two classes. Dividing the position by 3 therefore fails at 'ELEVEN': 8 / 3 rounds
 * down to 2, but its chapters are at 3.
 */
export const schoolClasses = ['THREE', 'FOUR', 'FIVE', 'SIX', 'SEVEN', 'EIGHT', 'NINE', 'TEN', 'ELEVEN', 'TWELVE'];

/**
 * The tuple has exactly four places, so a subject must fill a band it does not cover with an empty
 * string; leaving it out would not compile. A subject can be missing at one board at most, since
 * missingAt holds a single id, and without it no board is excluded.
 */
type SubjectData = {
  /**
   * Other data refers to a subject by this value, so it has to be unique and must change together
   * with the faculty's subjects and the question bank.
   */
  key: string;
  /**
   * Can be reworded without touching the faculty data or the question bank, which use the key.
   */
  name: string;
  /** Boards without this subject. */
  missingAt?: string;
  /** The chapters from class 3, 6, 9 and 11 on; none where the subject is not taught. */
  chapters: [string, string, string, string];
};

/**
 * Titles are separated by a semicolon and a space, because some contain commas or colons, as in
 * 'Numbers up to 10,000'. Splitting an empty string gives one empty title rather than none, so
 * test for it first. Science ends after class 10, where physics, chemistry and biology take over:
 * for 'ELEVEN', science has '' and physics nine titles. The question bank repeats titles letter by
 * letter, such as 'Light and shadows' for 'EIGHT' from the second list, so a title renamed here
 * must be renamed there too.
 */
export const subjectData: SubjectData[] = [
  {
    key: 'english',
    name: 'English',
    chapters: [
      'Naming words; Doing words; Describing words; My family; A letter to a friend; Rhymes and rhythm; The clever crow; Punctuation',
      'Tenses; Direct and indirect speech; Writing a diary; Reading for details; The story of a river; Poems of the seasons; Prefixes and suffixes; Formal letters; Debate',
      'Active and passive voice; Reported speech; Analytical paragraphs; The short story; Drama: reading aloud; Poetry and its devices; Editing',
      'Note making; Article writing; Speech writing; The novel; Modern poetry; Classified advertisements; Job applications',
    ],
  },
  {
    key: 'hindi',
    name: 'Hindi',
    missingAt: 'board-world',
    chapters: [
      'वर्णमाला; मात्राएँ; संज्ञा; मेरा गाँव; ऋतुएँ; कहानी लेखन',
      'सर्वनाम; विशेषण; काल; पत्र लेखन; मुहावरे; कविता पाठ',
      'संधि; समास; अलंकार; निबंध लेखन; संवाद लेखन; गद्य खंड',
      'आधुनिक काव्य; रस; जनसंचार माध्यम; रिपोर्ट लेखन; कहानी और समाज',
    ],
  },
  {
    key: 'maths',
    name: 'Mathematics',
    chapters: [
      'Numbers up to 10,000; Addition and subtraction; Multiplication tables; Sharing and division; Fractions; Shapes and patterns; Time; Money; Measuring length',
      'Integers; Fractions and decimals; Ratio and proportion; Simple equations; Lines and angles; Triangles; Area and perimeter; Reading charts',
      'Real numbers; Polynomials; Linear equations in two variables; Coordinate geometry; Circles; Trigonometry; Surface areas and volumes; Statistics; Probability',
      'Sets; Relations and functions; Complex numbers; Matrices; Limits and derivatives; Integrals; Vectors; Linear programming; Probability distributions',
    ],
  },
  {
    key: 'science',
    name: 'Science',
    chapters: [
      'Living and non-living things; Plants around us; Animals and their homes; Food and health; Water; Air; Our body; The sky at night',
      'Components of food; Separating mixtures; Light and shadows; Magnets; Electric circuits; Cells; Crop production; Friction; Sound; Rivers and lakes',
      'Matter; Atoms and molecules; Motion; Force and laws of motion; Gravitation; Life processes; Heredity; Electricity; Our environment',
      '',
    ],
  },
  {
    key: 'social',
    name: 'Social Science',
    chapters: [
      'My neighbourhood; Maps and directions; Festivals; People who help us; Means of transport; Our state; Rules and why we have them',
      'Early cities; Kingdoms and trade; The globe; Landforms; Climate; Village councils; Markets around us; Media and advertising',
      'Nationalism; The making of a global world; Water resources; Minerals and energy; Power sharing; Federalism; Development; Money and credit',
      '',
    ],
  },
  {
    key: 'computer',
    name: 'Computer Science',
    chapters: [
      'Parts of a computer; Typing; Drawing with shapes; Folders and files; Staying safe online',
      'How the internet works; Spreadsheets; Step by step: algorithms; Games with blocks; Passwords; Presentations',
      'Networks; Web pages; Databases; First programs in Python; Digital footprints; Cyber ethics',
      'Functions; Files; Stacks; Tables and queries; Network devices; Society and computers',
    ],
  },
  {
    key: 'art',
    name: 'Art and Craft',
    chapters: [
      'Colours and mixing; Paper folding; Clay animals; Leaf prints; Masks',
      'Still life; Perspective; Folk painting; Block printing; Puppets',
      '',
      '',
    ],
  },
  {
    key: 'physics',
    name: 'Physics',
    chapters: [
      '',
      '',
      '',
      'Units and measurement; Motion in a plane; Work and energy; Oscillations; Waves; Electrostatics; Current electricity; Optics; Atoms and nuclei',
    ],
  },
  {
    key: 'chemistry',
    name: 'Chemistry',
    chapters: [
      '',
      '',
      '',
      'Structure of the atom; Chemical bonding; Thermodynamics; Equilibrium; Hydrocarbons; Solutions; Electrochemistry; Polymers',
    ],
  },
  {
    key: 'biology',
    name: 'Biology',
    chapters: [
      '',
      '',
      '',
      'The living world; Plant kingdom; Animal kingdom; Cell cycle; Human physiology; Genetics; Evolution; Ecosystems',
    ],
  },
  {
    key: 'economics',
    name: 'Economics',
    missingAt: 'board-state',
    chapters: [
      '',
      '',
      '',
      'Collecting data; Index numbers; Demand and supply; Market forms; National income; Money and banking',
    ],
  },
];
