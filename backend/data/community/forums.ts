/*
 * Supplies a short list of discussion titles, each under a topic; the same titles and topics come
 * back with author, body and answers in the forums folder, so a change of wording here has to be
 * made there too.
 */
import type { TopicKey } from './categories';

/**
 * The annotation makes the compiler reject a topic outside TopicKey, while the title may be any
 * string.
 */
export const forums: { topic: TopicKey; title: string }[] = [
  { topic: 'CURRENT_AFFAIRS', title: 'Should schools start an hour later?' },
  { topic: 'STORIES', title: 'Which book should everybody have read before leaving school?' },
  { topic: 'TIPS_AND_TRICKS', title: 'How do you learn for an exam without forgetting it all a week later?' },
  { topic: 'AWARENESS', title: 'Phones at school: banned, allowed, or something in between?' },
  { topic: 'CHALLENGES', title: 'What would you change about your school garden?' },
  { topic: 'INNOVATIONS', title: 'Is it cheating to ask a computer for help with homework?' },
  { topic: 'FUN', title: 'Your best idea for a school trip that costs nothing' },
];
