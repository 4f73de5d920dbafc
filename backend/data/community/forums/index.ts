import { learning } from './learning';
import { schoolLife } from './schoolLife';
import { world } from './world';

/** From the newest to the oldest, the subjects in turn. */
export const forums = Array.from({ length: Math.max(schoolLife.length, learning.length, world.length) }, (_, index) =>
  [schoolLife, learning, world].flatMap((subject) => subject[index] ?? []),
).flat();

/** What teachers and parents say in any discussion. */
export const remarks = [
  'I see it differently, but I like how you explain it.',
  'Good point. I had not looked at it from that side.',
  'We tried this for a term. It needs patience, and then it works.',
  'Could somebody who has done it tell us what it cost?',
  'We talked about this at dinner. We did not agree at all 😄',
  'That depends on the age, I think. For the little ones I would decide otherwise.',
  'Half of my class says yes, the other half says no, and one is asleep. I had asked before lunch.',
  'Let us ask those whom it is about first.',
  'Thank you for opening this. I have wondered about it for a long time.',
  'मेरे विचार से दोनों बातें सही हैं।',
  'Is there a study on that, or only a feeling?',
  'I changed my mind while reading the answers. That does not happen often.',
  'We should put this to a vote at the next class council.',
  'Small steps. Nobody has to do all of it at once.',
];
