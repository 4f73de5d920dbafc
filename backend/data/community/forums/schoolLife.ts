import type { ForumText } from './forum';

/** Timetables, rules, trips, food: what everybody at school has an opinion on. */
export const schoolLife: ForumText[] = [
  {
    topic: 'CURRENT_AFFAIRS',
    community: 'HEALTH_AND_WELLBEING',
    title: 'Should schools start an hour later?',
    by: 'riverbend',
    article: 'school-in-heronsgate-starts-later-and-marks-go-up',
    body: `
<h2>Half past seven, or half past eight?</h2>
<p>A school in the news starts an hour later now, and its marks went up. We would like to know what <strong>you</strong> think before our own timetable is made in March.</p>
<h3>What speaks for it</h3>
<ul>
  <li>Teenagers fall asleep later. That is biology, not laziness.</li>
  <li>In winter nobody has to walk in the dark.
    <ul><li>Those who come by bicycle say this matters most.</li><li>So do their parents.</li></ul>
  </li>
  <li>Breakfast!</li>
</ul>
<h3>What speaks against it</h3>
<ol>
  <li>The buses are planned with two other schools.</li>
  <li class="ql-indent-1">Changing them takes at least a term.</li>
  <li class="ql-indent-1">And it would cost about 4,000 a month.</li>
  <li>Training and music lessons would end at six.</li>
</ol>
<blockquote>I am awake at 7:30. My head comes at nine. <em>(Class 10)</em></blockquote>
<p class="ql-align-center"><strong>Please give one reason, not only a yes or a no.</strong></p>`,
    answers: [
      'Yes. I fall asleep in the second lesson on most days, and I am not the only one.',
      'My bus leaves at 6:20. With an hour more I could have breakfast with my sister.',
      'Even our teacher yawns in the first lesson. I have counted.',
      'No, please. I have swimming at four, and it would be dark when I get home.',
    ],
  },
  {
    topic: 'AWARENESS',
    community: 'HEALTH_AND_WELLBEING',
    title: 'Phones at school: banned, allowed, or something in between? 📵',
    by: 'tomas-faculty',
    body: `
<p>Our rule is four years old and says “in the bag”. Everybody knows how well that works.</p>
<p>Three proposals are on the table:</p>
<ol>
  <li><strong>The box.</strong> Phones are collected in the first lesson.</li>
  <li><strong>The corner.</strong> There is one place where they may be used, in the long break.</li>
  <li><strong>The promise.</strong> Each class writes its own rule and signs it.</li>
</ol>
<p class="ql-indent-1">The class council of 8 A has tried the third one for two weeks. They report: <em>“It went well until Thursday.”</em></p>
<p>Which one would you keep to, even if nobody looked?</p>`,
    answers: [
      'The corner. A ban only makes it more interesting.',
      'What about those of us who need it for our blood sugar? Please think of exceptions.',
      'The promise! We would remind each other, that is easier than being told off.',
    ],
  },
  {
    topic: 'FUN',
    community: 'COMMUNITY_SERVICE',
    title: 'Your best idea for a school trip that costs nothing',
    by: 'rohini-kulkarni',
    body: `
<p>The bus is expensive, our feet are free. Where should Class 6 go in spring?</p>
<ul><li>There and back within <strong>one school day</strong></li><li>Nobody pays anything</li><li>Something to see, to hear <u>or</u> to eat</li></ul>
<p>The three best ideas are walked by a teacher first. With a picnic.</p>`,
    answers: [
      'The fire station! They let us try the hose last year.',
      'Up the hill behind the station. One can see the sea on clear days, or at least we say so.',
      'Our own roof, at night, with blankets.',
    ],
  },
  {
    topic: 'CHALLENGES',
    community: 'NATURE_AND_CLIMATE',
    title: 'What would you change about your school garden?',
    by: 'erik-faculty',
    body: `
<p>Ours has eleven beds, one tap and a great many snails. Next month we plan it anew, and <em>every</em> proposal is read aloud.</p>
<p>So far:</p>
<ul><li>A pond<ul><li>with frogs</li><li>with a fence, for the little ones</li></ul></li><li>Herbs next to the kitchen</li><li>A bench that is <s>not</s> in the sun</li></ul>
<p>How to keep the water in the soil is explained <a href="https://www.example.org/mulching">on this page</a>.</p>`,
    answers: [
      'Fewer tomatoes, more strawberries. Nobody has ever stolen a tomato.',
      'Raised beds, so that my friend in the wheelchair can dig, too.',
      'A plan for the holidays. Last summer everything dried up.',
    ],
  },
  {
    topic: 'EVENTS',
    community: 'MUSIC_AND_DANCE',
    title: 'Annual day: one long evening or a whole afternoon?',
    by: 'riverbend',
    schoolOnly: true,
    body: `
<p>Last year the programme ended at <strong>22:40</strong>. The youngest dancers had been asleep behind the curtain for an hour.</p>
<p>We can split it: the small ones in the afternoon, the big ones in the evening. Or we keep the evening and cut every performance to four minutes.</p>
<p class="ql-align-right"><em>The office, for the organising team</em></p>`,
    answers: [
      'Four minutes! Our dance has four and a half, but we can be fast.',
      'Two parts, please. My grandmother would like to see both of us and be home by eight.',
      'Whatever you decide: longer breaks between the scenes. I play three roles.',
    ],
  },
  {
    topic: 'TIPS_AND_TRICKS',
    community: 'HEALTH_AND_WELLBEING',
    title: 'How do you calm down before a test?',
    by: 'deepa-krishnan',
    participationType: 'STUDENTS_ONLY',
    body: `
<p>This forum belongs to <strong>students</strong>: teachers and parents can read it, but they cannot answer. So you will get advice from people who sit the same tests.</p>
<blockquote>Breathe out longer than you breathe in. It works even while the papers are handed out.</blockquote>
<p>What helps you? What does not help at all?</p>`,
    answers: [
      'I look out of the window and count birds. At five I start.',
      'Not talking to the others in the corridor. They always ask about the one page I have not read.',
      'I write the formula I am afraid of on the top of the sheet first. Then it is out of my head.',
      'A banana. Seriously.',
    ],
  },
  {
    topic: 'ACADEMICS',
    community: 'BOOKS_AND_WRITING',
    title: 'Homework over the holidays: yes or no?',
    by: 'tomas-faculty',
    closed: true,
    body: `
<p>We asked, you answered, and the staff meeting has decided: <strong>one book of your choice, and nothing else.</strong></p>
<p>The discussion is closed, and can still be read. Thank you for every argument, also for the one with the dog.</p>`,
    answers: [
      'Holidays are for forgetting school. That is what makes one like it again.',
      'One book is fair. As long as comics are books.',
      'I would do it if it were something that I could show to somebody.',
    ],
  },
  {
    topic: 'INNOVATIONS',
    community: 'SCIENCE_AND_TECHNOLOGY',
    title: 'Report cards without marks: would you read them?',
    by: 'riverbend',
    participationType: 'SCHOOLS_ONLY',
    body: `
<p>A question from school to school. We are thinking about a report that says in <strong>five sentences</strong> what a child can do, instead of a number.</p>
<ol><li>Has anybody tried it?</li><li>How long does one report take you?</li><li>What did the parents say in the first year, and what in the third?</li></ol>
<p>Only schools answer here, so please write in the name of yours.</p>`,
    answers: [
      'We have done it up to Class 4 for six years. Twenty minutes each, and worth it.',
      'The parents asked for the numbers for a year. Then they began to quote the sentences.',
    ],
  },
  {
    topic: 'JUNIOR_REPORTERS',
    community: 'BOOKS_AND_WRITING',
    title: 'What should our reporters find out next?',
    by: 'rohini-kulkarni',
    body: `
<p>The magazine club has two free pages and a borrowed microphone. Send us on our way!</p>
<p><strong>Not again, please:</strong> the canteen, the broken clock, the head teacher’s favourite food (it is dal, we have asked three times).</p>`,
    answers: [
      'Who feeds the cat behind the gym? I want names.',
      'What happens to the lost jackets after a year?',
      'Interview the bus drivers. They know everything.',
    ],
  },
  {
    topic: 'STUDENT_SPOTLIGHTS',
    community: 'SPORTS_AND_FITNESS',
    title: 'Who deserves a thank-you this month?',
    by: 'deepa-krishnan',
    schoolOnly: true,
    body: `
<p>Not the fastest, not the best. Somebody who carried a bag, waited for a friend, or put the balls away without being asked.</p>
<p>Write what the person did. <em>Names only with their permission.</em></p>`,
    answers: [
      'The girl in Class 9 who ties the shoelaces of the small ones at the bus stop.',
      'Whoever repaired the net on Sunday. We noticed!',
    ],
  },
  {
    topic: 'AWARDS',
    community: 'ART_AND_CRAFT',
    title: 'Do we still need cups and medals?',
    by: 'erik-faculty',
    article: 'banyan-tree-academy-swaps-trophies-for-kindness-points',
    body: `
<p>The glass case is full. Before we buy a second one: what would you like to win?</p>
<ul><li>A cup, of course</li><li>A wish, such as an afternoon in the workshop</li><li>Nothing. The game was the prize.</li></ul>`,
    answers: [
      'I kept my first medal under the pillow for a month. Do not take that away from the little ones.',
      'The afternoon in the workshop. With the big saw.',
    ],
  },
  {
    topic: 'HISTORY',
    community: 'COMMUNITY_SERVICE',
    title: 'Our school turns 60: what should go into the time capsule?',
    by: 'riverbend',
    body: `
<p>On Founders’ Day we close a box that is to be opened in <strong>2066</strong>. It measures 40 × 40 × 60 cm, and nothing in it may rot, leak or explode.</p>
<p>Already in there:</p>
<ol><li>a timetable</li><li>a letter from each class</li><li class="ql-indent-1">Class 2 has drawn theirs</li><li>a bus ticket</li></ol>
<p>One more thing fits. Which?</p>`,
    answers: [
      'A phone, switched off. Let them laugh at us.',
      'The recipe for the Friday noodles.',
      'A list of the words that only we use. Nobody will understand them by then.',
    ],
  },
  {
    topic: 'STORIES',
    community: 'DEBATE_AND_SPEAKING',
    title: 'The kindest sentence anybody has said to you here',
    by: 'tomas-faculty',
    body: `<p>Mine came from a boy in Class 5, after a lesson that had gone wrong from the first minute: <em>“Never mind, sir. Tomorrow is Wednesday.”</em></p><p>And yours?</p>`,
    answers: ['“You can sit here.” On my first day.', '“I saved you the green one.”'],
  },
];
