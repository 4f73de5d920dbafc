/** The lines of files with which teachers explain an answer. */
export const handouts: Record<string, string[]> = {
  'separating-mixtures.pdf': [
    'How to separate a mixture',
    '',
    'Look for something in which the parts differ, and use it.',
    '',
    'Size: a sieve or a filter holds back the larger parts.',
    'Weight: the wind carries the lighter parts further.',
    'Magnetism: a magnet takes out iron and steel.',
    'Solubility: water dissolves salt, but not sand.',
    'Boiling point: water evaporates, and the salt stays.',
    '',
    'A filter paper holds back mud, but not what is dissolved in the water.',
  ],
  'protein-in-food.csv': [
    'Food,Protein in 100 g',
    'Lentils (dry),24 g',
    'Peanuts,26 g',
    'Eggs,13 g',
    'Yoghurt,4 g',
    'Potatoes,2 g',
  ],
};

/** The file for a question. One that has no lines here is a picture. */
export const explainedBy: Record<string, string> = {
  'What are muscles mainly built from?': 'protein-in-food.csv',
  'How do you get salt out of salt water?': 'separating-mixtures.pdf',
  'Which property does winnowing use?': 'winnowing.png',
  'What does a filter paper hold back from muddy water?': 'separating-mixtures.pdf',
};
