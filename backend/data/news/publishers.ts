/*
 * Lists the publishers under whose names articles can appear, with a logo path and the categories
 * that each one covers. The category names are checked against the keys of stories in the index,
 * and because the import is type-only, it loads none of the story data at run time.
 */
import type { Category } from './index';

/**
 * imageUrl is null for a publisher without a logo, as with 'Riverbend Gazette', so code that shows
 * it must handle that case. A misspelt or removed category in writesAbout fails to compile.
 */
type Publisher = { title: string; imageUrl: string | null; writesAbout: Category[] };

/**
 * The slug must equal the file name without its ending: 'market-and-maker' gives
 * '/images/publishers/market-and-maker.webp'. It is typed by hand, not derived from the title,
 * where '&' would not fit.
 */
const logo = (slug: string) => `/images/publishers/${slug}.webp`;

/**
 * Each of the twelve categories has at least three publishers here. The compiler does not check
 * this, so a new category in the index also needs to be added to some writesAbout lists.
 */
export const publishers: Publisher[] = [
  {
    title: 'The Harbour Post',
    imageUrl: logo('the-harbour-post'),
    writesAbout: ['World', 'Business', 'Health', 'Environment', 'Travel'],
  },
  {
    title: 'Young Observer',
    imageUrl: logo('young-observer'),
    writesAbout: ['World', 'Technology', 'Science', 'Sports', 'Entertainment', 'Education'],
  },
  {
    title: 'Morning Lantern',
    imageUrl: logo('morning-lantern'),
    writesAbout: ['World', 'Health', 'Entertainment', 'Art'],
  },
  {
    title: 'The Science Courier',
    imageUrl: logo('the-science-courier'),
    writesAbout: ['Technology', 'Science', 'Health', 'Innovations'],
  },
  {
    title: 'Playground Press',
    imageUrl: logo('playground-press'),
    writesAbout: ['Sports', 'Entertainment', 'Education', 'Art'],
  },
  {
    title: 'Hilltop Herald',
    imageUrl: logo('hilltop-herald'),
    writesAbout: ['World', 'Business', 'Education', 'Sports'],
  },
  {
    title: 'Green Compass',
    imageUrl: logo('green-compass'),
    writesAbout: ['Science', 'Environment', 'Travel'],
  },
  {
    title: 'Market & Maker',
    imageUrl: logo('market-and-maker'),
    writesAbout: ['Business', 'Innovations'],
  },
  { title: 'Stadium Weekly', imageUrl: logo('stadium-weekly'), writesAbout: ['Sports', 'Health'] },
  {
    title: 'The Night Train Review',
    imageUrl: logo('the-night-train-review'),
    writesAbout: ['Travel', 'Entertainment', 'Art'],
  },
  {
    title: 'Tomorrow Lab',
    imageUrl: logo('tomorrow-lab'),
    writesAbout: ['Technology', 'Innovations', 'Environment'],
  },
  { title: 'Riverbend Gazette', imageUrl: null, writesAbout: ['Business', 'Environment', 'Education', 'Art'] },
];
