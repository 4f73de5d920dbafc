import type { Written } from './chapters';

/** For classes 5 to 7. */
export const juniors: Written[] = [
  {
    by: 'tomas-faculty',
    studentClass: 'FIVE',
    subject: 'science',
    chapters: {
      'Our body': [
        'Which part of the body pumps the blood? | The heart | The lungs | The stomach | The liver',
        'What do we breathe with? | The lungs | The kidneys | The bones | The tongue',
        'Which sense works with the tongue? | Taste | Sight | Hearing | Touch',
        'What covers and protects the brain? | The skull | The ribs | The spine | The shoulder',
      ],
      Water: [
        'What does water turn into when it freezes? | Ice | Steam | Salt | Sand',
        'Which of these uses the most water? | A full bath | A glass of juice | Brushing your teeth | Washing one apple',
        'Where do clouds get their water from? | Seas, lakes and rivers | The moon | Chimneys | Rocks',
        'Why do drops form on a cold glass? | Vapour from the air turns to water | The glass leaks | The glass melts | Ice passes through the glass',
      ],
    },
  },
  {
    by: 'tomas-faculty',
    studentClass: 'FIVE',
    subject: 'maths',
    chapters: {
      Fractions: [
        'A pizza is cut into 8 equal slices. You eat 2. What part is that? | One quarter | One half | One eighth | Two thirds',
        'Which fraction is larger than one half? | 3/4 | 1/3 | 2/5 | 1/4',
        'What is 2/7 + 3/7? | 5/7 | 5/14 | 6/7 | 1/7',
      ],
    },
  },
  {
    by: 'erik-faculty',
    studentClass: 'FIVE',
    subject: 'maths',
    chapters: {
      Time: [
        'How many minutes are in two hours? | 120 | 60 | 100 | 200',
        'A film starts at 4:30 and lasts 90 minutes. When does it end? | 6:00 | 5:30 | 5:00 | 6:30',
        'A train leaves at 21:50 and arrives at 0:15. How long is the journey? | 2 h 25 min | 2 h 35 min | 1 h 25 min | 3 h 25 min',
      ],
      Money: [
        'You pay 35 with a note of 50. How much do you get back? | 15 | 25 | 5 | 85',
        'Three pens cost 24. What do five pens cost? | 40 | 32 | 48 | 29',
        'Apples are 60 for one kilogram. What do 250 grams cost? | 15 | 20 | 12 | 25',
      ],
    },
  },
  {
    by: 'rohini-kulkarni',
    studentClass: 'SIX',
    subject: 'english',
    chapters: {
      'Prefixes and suffixes': [
        'Which prefix makes "happy" its opposite? | un- | re- | pre- | over-',
        'What does "re-" mean in "rewrite"? | Again | Before | Not | Wrongly',
        'Which suffix turns "kind" into a noun? | -ness | -ly | -er | -est',
      ],
      'Formal letters': [
        'How does a letter to a head teacher begin? | Dear Madam, | Hey! | Hi there, | My dearest,',
        'Where does the subject line of a formal letter stand? | Above the text | Below the signature | On the envelope | In the last sentence',
        "Which sentence fits a formal letter? | I would be grateful for your reply. | Write back soon! | Can't wait to hear from you. | Catch you later.",
      ],
    },
  },
  {
    by: 'rohini-kulkarni',
    studentClass: 'SEVEN',
    subject: 'english',
    chapters: {
      Tenses: [
        'Which word fits: "Look! The bus ..."? | is coming | comes | came | has come',
        'Which word fits: "I ... here since 2020"? | have lived | live | am living | lived',
        'Which word fits: "She said she ... the film before"? | had seen | has seen | sees | is seeing',
      ],
    },
  },
  {
    by: 'dominic-fernando',
    studentClass: 'SIX',
    subject: 'computer',
    chapters: {
      Passwords: [
        'Which of these is the strongest password? | plum-Tractor-59-violin | 123456 | password | Your own name',
        'Who may know your password? | Nobody but you | Your best friend | Your whole class | Anybody who asks',
        'Why should two accounts not share a password? | Who learns one could open both | It is slower | It costs more | Computers forget it',
      ],
    },
  },
  {
    by: 'dominic-fernando',
    studentClass: 'SEVEN',
    subject: 'computer',
    chapters: {
      Spreadsheets: [
        'What is the box called where a row meets a column? | A cell | A sheet | A chart | A frame',
        'Which sign does a formula begin with? | = | ? | # | %',
        'What does =SUM(A1:A3) add up? | A1, A2 and A3 | Only A1 and A3 | Three times A1 | The whole column A',
      ],
    },
  },
];
