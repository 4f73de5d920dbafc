import type { ForumText } from './forum';

/** What goes on outside the school gate. */
export const world: ForumText[] = [
  {
    topic: 'CURRENT_AFFAIRS',
    community: 'DEBATE_AND_SPEAKING',
    title: 'Should children help to decide what a town spends its money on?',
    by: 'lakeside',
    article: 'children-in-heronsgate-help-to-spend-the-town-budget',
    body: `
<p>One town has tried it, and the children chose <strong>street lamps</strong>, not a slide.</p>
<p>Our debate club will argue both sides on Thursday. Lend us your best argument for</p>
<ul><li>a vote from the age of 12</li><li>advice only, from the age of 8</li><li>leaving it to the grown-ups</li></ul>
<p>Please mark which side it is for.</p>`,
    answers: [
      'For: we walk on those pavements every day. Who knows the holes better?',
      'Against: I would be talked into things by whoever has the best sweets.',
      'Advice only. But they have to answer in writing!',
    ],
  },
  {
    topic: 'EVENTS',
    community: 'NATURE_AND_CLIMATE',
    title: 'A morning without cars at every school: 5 June, who is in? 🚲',
    by: 'harbour',
    body: `
<h2>The plan</h2>
<p>On one morning nobody comes by car. <strong>Nobody.</strong> We count how many did it, and compare.</p>
<ol>
  <li>Walk, cycle, skate, row</li>
  <li>Too far? Then by bus</li>
  <li class="ql-indent-1">or park 1 km away and walk the rest</li>
  <li>Count at the gate from 7:00 to 8:15</li>
</ol>
<p class="ql-align-right">See you outside!</p>`,
    answers: [
      'Hilltop is in. It is all uphill, so please admire us.',
      'We can bring a “walking bus”: two adults, twenty children, one rope.',
      'What about those who cannot walk far? We lend out our cargo bicycle.',
    ],
  },
  {
    topic: 'INNOVATIONS',
    community: 'NATURE_AND_CLIMATE',
    title: 'Collecting rain on the roof: what does it really bring?',
    by: 'george-thomas',
    article: 'quillford-collects-the-rain',
    body: `<p>We have a flat roof of 400 square metres and a caretaker who likes to build things. The article says that it fills a tank in one night of rain.</p><p>Has anybody done the sum for a whole year? And where do you put the tank?</p>`,
    answers: [
      '1 mm of rain on 1 square metre is 1 litre. Now you only need the weather.',
      'Ours stands behind the gym. Put a lid on it, because of the mosquitoes!',
    ],
  },
  {
    topic: 'ACADEMICS',
    community: 'SCIENCE_AND_TECHNOLOGY',
    title: 'Teachers only: which experiment never fails?',
    by: 'anika-lakeside-faculty',
    participationType: 'TEACHERS_ONLY',
    body: `
<p>Friday, last lesson, 34 children, one sink. What do you do?</p>
<p>Please with <em>material, time, and what can go wrong</em>. I begin:</p>
<blockquote><strong>Pepper and soap.</strong> A plate of water, pepper on it, one drop of soap in the middle. Two minutes. Sneezing.</blockquote>`,
    answers: [
      'A candle under a glass, on a plate of coloured water. They gasp every time.',
      'Paper helicopters from the stairs. Bring a stopwatch, or there will be tears.',
    ],
  },
  {
    topic: 'CHALLENGES',
    community: 'SPORTS_AND_FITNESS',
    title: 'Around the world together: can our schools run 40,000 km?',
    by: 'hilltop',
    body: `<p>Every kilometre counts: on the track, on the way to school, with the dog. Each school sends its total on Sunday.</p><p><strong>After three weeks: 6,214 km.</strong> We have crossed a desert and are getting our feet wet.</p>`,
    answers: [
      'Class 5 adds 83 km. One of us ran two of them backwards.',
      'Does swimming count double? Asking for my arms.',
      'Grandparents are allowed, I hope. Mine has done 12 km since Monday.',
    ],
  },
  {
    topic: 'TIPS_AND_TRICKS',
    community: 'COMMUNITY_SERVICE',
    title: 'How do you ask a neighbour whether they need help?',
    by: 'amina-yusuf',
    body: `<p>Our students would love to help. The neighbours say “No, thank you, I am fine”, and carry the water up to the fourth floor.</p><p>Which first sentence worked for you?</p>`,
    answers: [
      '“I am going down anyway, shall I take that?”',
      'Ask them for help first. After that they let you help, too.',
    ],
  },
  {
    topic: 'HISTORY',
    community: 'ART_AND_CRAFT',
    title: 'Who should own old pictures: the finder, the buyer, or everybody?',
    by: 'farah-khan',
    article: 'lost-painting-found-in-a-henhouse-in-quillford',
    body: `<p>A painting turned up in a henhouse. The farmer found it, a museum had lost it, and a family says that it was their great-grandmother’s.</p><ol><li>Who gets it?</li><li>Who may look at it?</li><li>And what do the hens get?</li></ol>`,
    answers: [
      'The museum, but the farmer gets free entry for ever.',
      'Whoever can prove it. A picture on the wall of an old photograph would do.',
    ],
  },
  {
    topic: 'STORIES',
    community: 'MUSIC_AND_DANCE',
    title: 'A song that everybody in your family can sing',
    by: 'sunrise',
    body: `<p>We are collecting them for a songbook, with the story behind each one. Any language. Wrong notes are part of the tradition.</p><p class="ql-align-center">🎶</p>`,
    answers: [
      'The one from the radio advertisement for soap, from 1984. We know all three verses.',
      'A lullaby from Kerala. My father sings it when the car does not start.',
    ],
  },
  {
    topic: 'AWARENESS',
    community: 'COMMUNITY_SERVICE',
    title: 'Is your way to school safe? Draw us the dangerous corner',
    by: 'banyan',
    body: `<p>We will take the list to the town hall at the end of the month. Please tell us</p><ul><li>which corner,</li><li>at what time,</li><li>and what would help:<ul><li>a lamp</li><li>a crossing</li><li>a person in a yellow vest</li></ul></li></ul><p><strong>Please do not write where you live.</strong></p>`,
    answers: [
      'The bend behind the market, at half past seven. One cannot see the buses.',
      'A mirror would be enough for ours.',
    ],
  },
  {
    topic: 'STUDENT_SPOTLIGHTS',
    community: 'SCIENCE_AND_TECHNOLOGY',
    title: 'Girls who code, boys who sew: who showed you that you could?',
    by: 'carlos-mendes',
    body: `<p>Tell us about the person who handed you the screwdriver, the needle or the keyboard, and then went away to let you try.</p>`,
    answers: [
      'My aunt. She said “It is broken already, so what can happen?”',
      'A boy in the workshop who asked me how I do buttonholes.',
    ],
  },
  {
    topic: 'AWARDS',
    community: 'DEBATE_AND_SPEAKING',
    title: 'Looking for a jury: who would listen to 24 speeches in one day?',
    by: 'mark-oduya',
    body: `<p>Saturday in four weeks, from nine to five, with lunch and a cushion. You need no experience, only ears.</p>`,
    answers: [],
  },
];
