/** The theme colours, by their numbers from 1 on. */
export const colours = [
  ...['#AD072B', '#5563F8', '#FE7608', '#00A666', '#EF3E36', '#FFDE00', '#23338A', '#078F3D'],
  ...['#F15B2A', '#6ED9EB', '#EBB320', '#045EAA', '#503592', '#147B80', '#161270'],
];

/** As Riverbend School has it. */
export const savedLayout = {
  color: 14,
  title: 'The Riverbend Reader',
  signature: 'Your newsletter team, Room 12',
  message: 'Read one story aloud at home today, and ask somebody what they think of it.',
  logo: '/images/school.png',
  start: true,
};

/** The news in the pictures of the layouts. */
export const samples = [
  [
    'science-1',
    'SCIENCE',
    'Pupils build a telescope from a drainpipe',
    'On the first clear night it showed the rings of Saturn.',
  ],
  [
    'sports-2',
    'SPORTS',
    'A team that only ever draws',
    'Eleven games, eleven times the same result, and nobody minds.',
  ],
  ['environment-3', 'ENVIRONMENT', 'One street, a hundred trees', 'Where there was a car park, there is shade again.'],
].map(([picture, about, header, summary]) => ({ picture: `images/news/${picture}.webp`, about, header, summary }));
