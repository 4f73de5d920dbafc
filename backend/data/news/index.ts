import { art } from './art';
import { business } from './business';
import { education } from './education';
import { entertainment } from './entertainment';
import { environment } from './environment';
import { health } from './health';
import { innovations } from './innovations';
import { science } from './science';
import { sports } from './sports';
import { technology } from './technology';
import { travel } from './travel';
import { world } from './world';

/** By category, in the order in which the app shows them. */
export const stories = {
  World: world,
  Business: business,
  Technology: technology,
  Science: science,
  Health: health,
  Sports: sports,
  Entertainment: entertainment,
  Environment: environment,
  Education: education,
  Travel: travel,
  Innovations: innovations,
  Art: art,
};

export type Category = keyof typeof stories;

/** Each holds the newest articles with its tag, and shows this many pictures. */
export const decks = [
  { name: 'Animals around us', tag: 'Animals', pictures: 5 },
  { name: 'Young and old inventors', tag: 'Inventors', pictures: 12 },
  { name: 'Look up: news from space', tag: 'Space', pictures: 1 },
  { name: 'Good things to eat', tag: 'Food', pictures: 8 },
  { name: 'Out at sea', tag: 'Oceans', pictures: 3 },
];
