/*
 * Holds two lists of sample posts for moderation: those that wait to be read before they appear,
 * and those that readers have reported afterwards. Both are plain data built on one shared shape,
 * to which each list adds its own fields for where the post stands. An optional field that is left
 * out carries meaning, too: without `before` a post waits for the first time, without `outcome` no
 * decision is recorded. The authors are all taken from `studentNames`, and no author appears twice
 * within one list.
 */
import type { CategoryKey, TopicKey } from './categories';
import type { Written } from './written';

/**
 * Joins the content from `Written` (text, pictures, film and so on) with who sent it and where it
 * belongs. The two lists extend it separately, so an `outcome` on a pending post, or a `before` on
 * a reported one, does not compile. `by` is an ordinary string, however, and a misspelled author
 * gets past the compiler.
 */
type Submitted = Written & {
  /** A user id without "user-"; the school is the author's. */
  by: string;
  /**
   * Uses the same keys as `memberships`, where each community must have an entry, though its list
   * of admins may be empty: DEBATE_AND_SPEAKING has a post waiting here, but only mentors there.
   */
  community: CategoryKey;
  /**
   * Chosen independently of the community: EVENTS occurs below with sports as well as with music.
   * In `posts` the topic is the outer key and the community the inner one, the reverse of the
   * order here.
   */
  topic: TopicKey;
};

/** What waits for somebody of the school to read it. */
export const pendingPosts: (Submitted & {
  /** Declined before and sent again; or declined by the automatic check, which a person may still look into. */
  before?: 'sentAgain' | 'declinedByCheck';
})[] = [
  {
    by: 'aditi-nair',
    community: 'NATURE_AND_CLIMATE',
    topic: 'ACADEMICS',
    text: 'I put one bean in the cupboard and one on the window sill. The one in the cupboard is longer, but it looks sad.',
    pictures: ['garden'],
  },
  {
    by: 'lukas-brandt',
    community: 'SPORTS_AND_FITNESS',
    topic: 'EVENTS',
    text: 'Class 10 needs two more people for Saturday’s match. You need not be good, we are not, either.',
    pictures: ['cricket', 'sports-day'],
    before: 'sentAgain',
  },
  {
    by: 'harriet-cole',
    community: 'HEALTH_AND_WELLBEING',
    topic: 'FUN',
    text: 'If anybody is bored this weekend, call me! My number is on the back of the geography book in room 4.',
  },
  {
    by: 'vikram-chauhan',
    community: 'DEBATE_AND_SPEAKING',
    topic: 'CURRENT_AFFAIRS',
    text: 'Our bus comes late three times a week. I have counted for a month. Who writes to the town with me?',
    before: 'sentAgain',
  },
  {
    by: 'thomas-okafor',
    community: 'BOOKS_AND_WRITING',
    topic: 'TIPS_AND_TRICKS',
    text: 'ALL ANSWERS for Friday’s test, message me, first come first served!!!',
    before: 'declinedByCheck',
  },
  {
    by: 'sofia-marino',
    community: 'SCIENCE_AND_TECHNOLOGY',
    topic: 'CHALLENGES',
    text: 'My boat is the one that turns in circles. My brother says that it is a whirlpool research ship.',
    film: true,
  },
  {
    by: 'tenzin-dolma',
    community: 'ART_AND_CRAFT',
    topic: 'STORIES',
    headline: 'The day when I drew only hands',
    text: 'It was a rainy Sunday. My grandmother held still for an hour. Then she said that it was her turn to draw, and mine to hold still.',
    pictures: ['hands'],
  },
  {
    by: 'daniel-mensah',
    community: 'HEALTH_AND_WELLBEING',
    topic: 'TIPS_AND_TRICKS',
    text: 'Our study group made a plan for the exam weeks. It has more breaks than yours.',
    document: { title: 'Exam weeks with breaks', file: 'exam-planner' },
  },
  {
    by: 'meher-kapoor',
    community: 'MUSIC_AND_DANCE',
    topic: 'EVENTS',
    text: 'We dance on Thursday in the yard, if the yard is dry. If not, we dance in boots.',
    pictures: ['dancers'],
  },
  {
    by: 'samuel-otieno',
    community: 'MATHS_AND_PUZZLES',
    topic: 'CHALLENGES',
    text: 'What is the smallest number whose name has as many letters as it says? There is only one. I checked up to a million, almost.',
  },
  {
    by: 'elias-weber',
    community: 'COMMUNITY_SERVICE',
    topic: 'AWARENESS',
    text: 'Thirty bags of litter in two hours, and one left shoe. If you have the right one, please call the town hall.',
    pictures: ['clean-up'],
    before: 'sentAgain',
  },
  {
    by: 'ishita-joshi',
    community: 'ART_AND_CRAFT',
    topic: 'AWARDS',
    text: 'My paper lantern is in the town hall! It hangs next to the lift, so everybody has time to look at it.',
    pictures: ['hands', 'notebook'],
  },
  {
    by: 'rohan-sen',
    community: 'BOOKS_AND_WRITING',
    topic: 'JUNIOR_REPORTERS',
    text: 'I asked our head teacher eleven questions. She answered ten and laughed at one.',
  },
];

/** What readers have complained about: with right, or without. */
export const reportedPosts: (Submitted & {
  /**
   * What the readers claim, not what was found: the joke about seven and nine is filed under
   * violence and was then ignored. There is one reason per post, however many have reported it.
   * The type is a plain string, so a misspelled value still compiles; the seven entries use seven
   * different ones.
   */
  reason: string;
  /** How many have reported it. */
  times: number;
  /**
   * Left out as long as nothing is decided, which is so for five of the seven. It does not follow
   * from `times`: the post with 23 reports is still open, while one with 4 is removed and one with
   * a single report is ignored. Code that reads this must handle undefined as a third case.
   */
  outcome?: 'removed' | 'ignored';
})[] = [
  {
    by: 'vikram-chauhan',
    community: 'BOOKS_AND_WRITING',
    topic: 'FUN',
    text: 'Who reads poems in the break has no friends. You know who you are, third row, green bag.',
    reason: 'HARASSMENT_OR_THREAT',
    times: 23,
  },
  {
    by: 'lukas-brandt',
    community: 'SPORTS_AND_FITNESS',
    topic: 'AWARDS',
    text: 'FREE football boots for the first 100!!! Just send me your parents’ e-mail address and password.',
    reason: 'FAKE_SPAM_OR_SCAM',
    times: 9,
  },
  {
    by: 'harriet-cole',
    community: 'NATURE_AND_CLIMATE',
    topic: 'AWARENESS',
    text: 'I think that our school should have no meat on Mondays. You may disagree, but please try the lentils first.',
    pictures: ['lunch'],
    reason: 'INAPPROPRIATE_ABUSIVE_OR_OFFENSIVE_CONTENT',
    times: 2,
  },
  {
    by: 'daniel-mensah',
    community: 'ART_AND_CRAFT',
    topic: 'STORIES',
    text: 'I drew this all by myself, in one evening. (It is the picture from page 14 of our art book.)',
    pictures: ['hands'],
    reason: 'DEFAMATION_TRADEMARK_OR_COPYRIGHT_VIOLATION',
    times: 4,
    outcome: 'removed',
  },
  {
    by: 'sofia-marino',
    community: 'MATHS_AND_PUZZLES',
    topic: 'FUN',
    text: 'Seven ate nine. That is why six is afraid. I will not apologise for this joke.',
    reason: 'CONTENT_PROMOTING_VIOLENCE_OR_TERRORISM',
    times: 1,
    outcome: 'ignored',
  },
  {
    by: 'samuel-otieno',
    community: 'HEALTH_AND_WELLBEING',
    topic: 'TIPS_AND_TRICKS',
    text: 'You need no sleep before an exam. I have not slept since Tuesday and I can see sounds now.',
    reason: 'OTHERS',
    times: 5,
  },
  {
    by: 'ishita-joshi',
    community: 'DEBATE_AND_SPEAKING',
    topic: 'CURRENT_AFFAIRS',
    text: 'This is the official account of the mayor. School is closed tomorrow.',
    reason: 'IMPERSONATING_SOMEONE',
    times: 6,
  },
];
