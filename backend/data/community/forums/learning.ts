import type { ForumText } from './forum';

/** How we learn, read, write and reckon. */
export const learning: ForumText[] = [
  {
    topic: 'STORIES',
    community: 'BOOKS_AND_WRITING',
    title: 'Which book should everybody have read before leaving school?',
    by: 'george-thomas',
    body: `
<p>One book each, and <strong>one sentence</strong> on why. We will build a shelf from your answers and call it “Before you go”.</p>
<p>It may be thin. It may have pictures. It may be in any language that somebody here can read.</p>
<p class="ql-align-justify">To begin with, mine: a collection of letters between two sisters, one in the mountains and one at sea. Nothing much happens in it. I have read it eleven times, and each time I called somebody afterwards whom I had not spoken to for too long.</p>`,
    answers: [
      'The one that your grandmother tells you. Write it down, then it is a book.',
      'An atlas. You can travel before you have any money.',
      'A cookbook, because you will have to eat.',
    ],
  },
  {
    topic: 'TIPS_AND_TRICKS',
    community: 'MATHS_AND_PUZZLES',
    title: 'How do you learn for an exam without forgetting it all a week later?',
    by: 'anika-lakeside-faculty',
    body: `
<h1>Three ways that work</h1>
<p>I have collected what my classes told me. Add yours, or tell us what you think of these.</p>
<ol>
  <li><strong>Spread it out.</strong> Ten minutes on six days beat an hour on one.</li>
  <li class="ql-indent-1">Day 1: read and ask yourself questions.</li>
  <li class="ql-indent-1">Days 2 to 5: answer them without the book.</li>
  <li class="ql-indent-2">Wrong? Good. Now you know where to look.</li>
  <li class="ql-indent-1">Day 6: explain it to somebody else.</li>
  <li><strong>Mix it.</strong> A few problems of each kind, not twenty of the same.</li>
  <li><strong>Sleep.</strong> No joke: that is when it is filed.</li>
</ol>
<blockquote>If you can explain it to your little brother, you know it.<br>If he explains it back to you, so does he.</blockquote>
<p>Write out what you know about <code>(a + b)²</code> now, and again on Sunday.</p>`,
    answers: [
      'I explain everything to my dog. He is very good at chemistry by now.',
      'Cards with a question on the front. The ones I get wrong go to the top.',
      'Does anybody else record themselves? I listen to it on the bus.',
    ],
  },
  {
    topic: 'INNOVATIONS',
    community: 'SCIENCE_AND_TECHNOLOGY',
    title: 'Is it cheating to ask a computer for help with homework?',
    by: 'amina-yusuf',
    body: `
<p>A calculator was cheating once. So was the encyclopedia, if you copied from it.</p>
<p>Where is the line for you?</p>
<table><tbody><tr><td><strong>Fine</strong></td><td>“Explain this to me again, more slowly.”</td></tr><tr><td><strong>Hm</strong></td><td>“Find my mistakes.”</td></tr><tr><td><strong>Not fine</strong></td><td>“Write it for me.”</td></tr></tbody></table>
<p>Move the rows if you see it differently.</p>`,
    answers: [
      'I let it ask me questions instead. That is like a quiz, and I still have to know the answers.',
      '“Find my mistakes” is what my mother does. Is she cheating?',
      'If you cannot explain your own text, it is not your own text.',
    ],
  },
  {
    topic: 'ACADEMICS',
    community: 'MATHS_AND_PUZZLES',
    title: 'The question that your maths teacher could not answer at once',
    by: 'peter-lindgren',
    body: `<p>A girl in Class 4 asked me: <strong>“Why is there no biggest number, but a smallest one that I can count?”</strong> I said that I would sleep on it. That was in 2019.</p><p>Please share yours. If you know an answer to mine, even better.</p>`,
    answers: [
      '“Who decided that minus times minus is plus, and can we ask him?”',
      'Because you can always add one more. Try it with chocolate.',
    ],
  },
  {
    topic: 'CHALLENGES',
    community: 'MATHS_AND_PUZZLES',
    title: 'One puzzle a week, for a whole year: who joins in?',
    by: 'sunita-iyer',
    body: `
<p>We begin with an easy one. <em>A snail climbs 3 metres by day and slips back 2 by night. The wall is 10 metres high. On which day is it up?</em></p>
<p>Rules:</p>
<ul><li>Answers from Friday on, <u>not before</u></li><li>Explain how you got there</li><li>Wrong ways are welcome, too<ul><li>the best wrong way wins a pencil</li></ul></li></ul>`,
    answers: [
      'Day 8! On the last day it does not slip back, because it is up already.',
      'I said 10, then I drew it. Draw it!',
      'Why does the snail not use the stairs?',
    ],
  },
  {
    topic: 'AWARDS',
    community: 'SCIENCE_AND_TECHNOLOGY',
    title: 'How did you prepare for your first science fair?',
    by: 'carlos-mendes',
    body: `<p>Five of my students go to their first fair in autumn. They have an idea (a fan that cools with wet cloth), a table, and weak knees.</p><p>What do you wish somebody had told you?</p>`,
    answers: [
      'Bring your own extension lead. Always.',
      'The jury asks what went wrong. Have a good answer, they love that.',
      'Practise on people who know nothing about it. My uncle was perfect.',
    ],
  },
  {
    topic: 'STUDENT_SPOTLIGHTS',
    community: 'MUSIC_AND_DANCE',
    title: 'Started late, got far: who began an instrument after the age of 12?',
    by: 'hugh-barrett',
    body: `<p>Parents often tell me that it is “too late now”. I would like to answer them with your stories. What did you start, when, and what can you play today?</p>`,
    answers: [
      'Tabla at 14. At 16 I played at my cousin’s wedding, and nobody left.',
      'My grandfather started the violin at 61. It is never too late, but the neighbours may see it differently.',
    ],
  },
  {
    topic: 'JUNIOR_REPORTERS',
    community: 'DEBATE_AND_SPEAKING',
    title: 'How do you ask a question that cannot be answered with yes or no?',
    by: 'farah-khan',
    body: `
<p>Our young reporters came back from an interview with eleven answers. Nine of them were “yes”.</p>
<p>Turn these into better ones:</p>
<ol><li>Do you like your work?</li><li>Was it difficult?</li><li>Are you happy with the new bridge?</li></ol>
<p>The best ones go onto a card that fits into a shirt pocket.</p>`,
    answers: [
      '“What did you do this morning, before anybody was looking?”',
      '“What would you tell somebody who starts tomorrow?”',
      'Say nothing and wait. People cannot stand it, they go on talking.',
    ],
  },
  {
    topic: 'HISTORY',
    community: 'BOOKS_AND_WRITING',
    title: 'Should we learn dates by heart?',
    by: 'nils-aalto',
    body: `<p>I can still recite forty of them, and I could not tell you what happened on half of those days.</p><p>On the other hand: without any dates at all, everything happened “a long time ago”, dinosaurs and grandmothers alike.</p><p><strong>Name the five that are worth it.</strong></p>`,
    answers: [
      'Five is enough. I need them like nails in the wall, to hang the rest on.',
      'The day on which your own town was founded. Ours is on the fountain.',
    ],
  },
  {
    topic: 'AWARENESS',
    community: 'BOOKS_AND_WRITING',
    title: 'Reading is hard for my friend. How can I help?',
    by: 'usha-desai',
    body: `
<p>A student asked me this, and I promised to pass it on to people who know it from the inside.</p>
<p class="ql-align-center"><em>Please write about yourselves, not about others.</em></p>
<script>document.title = 'This line must never run';</script>
<p>What helped you? What did you wish people would stop doing?</p>
<p>Our library’s list of audio books is <a href="https://www.example.org/audio-books">here</a>; a link like <a href="javascript:alert('no')">this one</a> leads nowhere.</p>`,
    answers: [
      'Do not finish my sentences. I get there.',
      'Read to me while I look at the page. That is how I learned it.',
      'Ask me for help with something that I am good at. I am good at a lot.',
    ],
  },
  {
    topic: 'FUN',
    community: 'ART_AND_CRAFT',
    title: 'What is the worst thing you have ever made, and where is it now?',
    by: 'mark-oduya',
    body: `<p>Mine is an ashtray, made of clay, for a father who did not smoke. It has held his keys for 34 years.</p>`,
    answers: [
      'A scarf, 20 cm long. The cat wears it.',
      'A birdhouse without a door. It hangs in the garden, and the birds look at it.',
    ],
  },
];
