/*
 * Supplies five ready-made projects of a single school, which the main project list appends to its
 * own entries. Between them they cover all four states: two leave the state out and so count as
 * running, and there is one draft, one approved and one completed project. The two with an
 * approver are the approved and the completed one. Two have no contributions yet, which gives
 * readers of the list an empty case to handle. The data depends on no other module at run time,
 * since the sole import is a type and is erased.
 */
import type { ProjectText } from './projectText';

/**
 * Written with the full id, prefix included, instead of through the inSchool helper of the main
 * list. That module loads this one first, so importing a value back from it would close a cycle,
 * and using the helper while this array is being built would fail because it is not initialised
 * yet. The five entries take this constant by shorthand and thus share one object: changing the
 * school on one project at run time would move all five. Treat it as read-only, and give a project
 * of another place its own object.
 */
const at = { school: 'school-riverbend' };

/** The projects of the school that most demo accounts belong to: some in each state. */
export const riverbendProjects: ProjectText[] = [
  {
    community: 'DEBATE_AND_SPEAKING',
    topic: 'JUNIOR_REPORTERS',
    title: 'Radio Riverbend',
    brief:
      'Ten minutes of our own radio each Friday: news, a joke, an interview, and the weather from our own station.',
    body: `<p>We record in the storage room behind the stage, because it is full of curtains and nothing echoes.</p>
<p class="ql-align-center"><strong>Every Friday, 10:40, all loudspeakers.</strong></p>
<ol><li>Monday: we agree on the topics.</li><li>Wednesday: interviews.</li><li>Thursday: cutting, cutting, cutting.</li></ol>
<p class="ql-indent-2">A voice belongs to its owner: we ask before we record anybody.</p>`,
    picture: 'community/debate',
    at,
    studentClass: 'EIGHT',
    creator: 'tomas-faculty',
    team: ['mira', 'jonas', 'sofia-marino', 'thomas-okafor', 'harriet-cole', 'daniel-mensah'],
    documents: [
      { type: 'GOOGLE_DOCS', link: '/images/community/documents/school-magazine.pdf' },
      { type: 'GOOGLE_DRIVE', link: '/web-app/shared/radio-riverbend' },
    ],
    contributions: [
      {
        text: 'Our first guest was the caretaker. He has 214 keys and knows each by its sound.',
        pictures: ['debate'],
      },
      { text: 'Jingle, take nine. I now hear it in my sleep. Thomas says that this is how you know it is good.' },
      {
        text: 'A microphone, a sock against the wind, and the pond: this is how we recorded the boat race.',
        film: true,
      },
      {
        headline: 'Seven things I have learned about interviews',
        text: 'Ask short questions. Then wait. The best answers come after the pause, when everybody thinks that it is over.',
        pictures: ['notebook'],
      },
      {
        text: 'The baker from our second programme is in the magazine now, for everybody who was at the dentist on Friday.',
        document: { title: 'The Paper Kite, with our baker', file: 'school-magazine' },
      },
      { text: 'Listeners’ post! Class 3 wants more jokes, the teachers want fewer. We will see who shouts louder.' },
      { text: 'Our studio before and after we hung up the old stage curtains.', pictures: ['choir', 'dancers'] },
    ],
  },
  {
    community: 'NATURE_AND_CLIMATE',
    topic: 'AWARENESS',
    title: 'A map of our noise',
    brief: 'Where is our school loud, where is it quiet, and what would it take to swap two places?',
    picture: 'community/kites',
    at,
    studentClass: 'EIGHT',
    creator: 'tomas-faculty',
    team: ['mira', 'lukas-brandt', 'vikram-chauhan'],
    contributions: [],
  },
  {
    community: 'COMMUNITY_SERVICE',
    topic: 'STORIES',
    title: 'Lost property, found stories',
    brief: 'Eighty-one things lie in the box by the gate. We look for their owners, or invent them.',
    picture: 'community/hands',
    at,
    studentClass: 'FIVE',
    creator: 'riverbend',
    state: 'draft',
    team: ['jonas', 'aditi-nair', 'tenzin-dolma'],
    contributions: [],
  },
  {
    community: 'SCIENCE_AND_TECHNOLOGY',
    topic: 'CHALLENGES',
    title: 'A bridge for a hamster',
    brief:
      'Spaghetti, string and glue: the bridge has to span one metre and carry Professor Nibbles, who weighs 140 grams.',
    body: `<p>Eleven bridges, two collapses, no injured hamster.</p>
<ul><li>Triangles win.</li><li>Glue needs a night.</li><li>Hamsters do not walk when you ask them to.</li></ul>`,
    picture: 'community/puzzle',
    at,
    studentClass: 'FIVE',
    creator: 'erik-faculty',
    state: 'approved',
    approver: 'tomas-faculty',
    session: '2025-2026',
    team: ['jonas', 'aditi-nair', 'harriet-cole', 'sofia-marino', 'tenzin-dolma'],
    contributions: [
      { text: 'Team Triangle: 612 grams before the crack. That is more than four hamsters.', pictures: ['volcano'] },
      { text: 'Ours fell at once. We had built it from the good spaghetti, and then eaten half of it.' },
      {
        headline: 'Why triangles do not wobble',
        text: 'Push a square at the corner and it leans. Push a triangle and nothing happens. We tried it with ice-cream sticks first.',
        pictures: ['puzzle'],
      },
      {
        text: 'Whoever wants to beat us: the science fair takes bridges, too. This is how to take part.',
        document: { title: 'Science fair: bring your own bridge', file: 'science-fair' },
      },
    ],
  },
  {
    community: 'BOOKS_AND_WRITING',
    topic: 'FUN',
    title: 'A dictionary of our school',
    brief:
      'Every school has words that nobody else understands. We collect ours, explain them, and argue about the spelling.',
    picture: 'community/notebook',
    at,
    studentClass: 'EIGHT',
    creator: 'tomas-faculty',
    state: 'completed',
    approver: 'erik-faculty',
    team: ['mira', 'thomas-okafor', 'vikram-chauhan', 'lukas-brandt'],
    contributions: [
      { text: '"Gymnasty", adjective: how the sports hall smells on a Monday.' },
      { text: '"To pinto", verb: to leave the canteen with a second pudding. After our cook, who invented it.' },
      {
        text: 'All 143 words, on cards, on the floor of room 12. Please do not open the window.',
        pictures: ['notebook'],
      },
    ],
  },
];
