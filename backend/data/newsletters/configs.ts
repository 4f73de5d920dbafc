/*
 * Five newsletters of one school are held here as plain data, each joining settings in the shape
 * of ConfigContent with figures that stand in for stored history, such as an age in days. The
 * frequency of an entry goes with the schedule fields it carries: the daily one lists five
 * weekdays, the weekly ones a single day, the monthly one just a time, and the custom one neither
 * days nor time. The import is for types alone, so it loads nothing at run time.
 */
import type { ConfigContent } from '../../newsletters/configs';

/**
 * Four fields of ConfigContent are taken out, so an entry that sets one of them fails to compile.
 * A count of readers takes the place of the list of emails, and the plural announcements stays,
 * empty where there are none.
 */
type ConfigData = Omit<ConfigContent, 'announcement' | 'birthdayWishUserId' | 'emails' | 'executionDay'> & {
  /** How many days ago it was set up. */
  age: number;
  /** How many of the school's addresses get it. */
  readers: number;
  /**
   * Left out on newsletters that still run; an absent value is undefined and so counts as false in
   * a condition.
   */
  isStopped?: boolean;
  /** A custom newsletter takes its articles from the days before, and celebrates this many birthdays. */
  birthdays?: number;
};

/**
 * Minutes may be left out: at(6, 30) gives 6:30:00 and at(7) gives 7:00:00. Each call builds a new
 * object, so no two entries share one.
 */
const at = (hours: number, minutes = 0) => ({ hours, minutes, seconds: 0 });

/** The newsletters of Riverbend School. */
export const configData: ConfigData[] = [
  {
    age: 33,
    readers: 2,
    studentClass: ['EIGHT'],
    categories: ['WORLD', 'SCIENCE', 'TECHNOLOGY', 'SPORTS', 'ENVIRONMENT'],
    articleCount: 3,
    qna: true,
    listenNews: true,
    announcements: [],
    frequency: 'DAILY',
    scheduleDays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'],
    executionTime: at(6, 30),
    birthdayWishes: true,
    birthdayWishesMessage: 'May your year be full of good questions!',
  },
  {
    age: 61,
    readers: 5,
    studentClass: ['FIVE', 'SIX', 'SEVEN', 'EIGHT'],
    categories: ['SCIENCE', 'ENVIRONMENT', 'TRAVEL', 'SPORTS', 'ART', 'HEALTH'],
    articleCount: 8,
    qna: true,
    listenNews: true,
    announcements: [
      {
        title: 'Reading week',
        message: 'One story a day, and a badge for each. The library stays open until five.',
        attachmentUrl: '/images/reading-week.png',
      },
      {
        title: 'Lost: one trombone',
        message: 'It was last heard near the gym. Please tell Room 12.',
        attachmentUrl: null,
      },
    ],
    frequency: 'WEEKLY',
    scheduleDays: ['WEDNESDAY'],
    executionTime: at(7),
    birthdayWishes: true,
    birthdayWishesMessage: 'Three cheers from all of Riverbend School!',
  },
  {
    age: 95,
    readers: 3,
    studentClass: ['TEN', 'ELEVEN', 'TWELVE'],
    categories: ['WORLD', 'BUSINESS', 'EDUCATION', 'INNOVATIONS'],
    articleCount: 12,
    qna: false,
    listenNews: false,
    announcements: [],
    frequency: 'MONTHLY',
    executionTime: at(8),
    birthdayWishes: false,
  },
  {
    age: 5,
    readers: 4,
    studentClass: ['SEVEN', 'EIGHT'],
    categories: ['SCIENCE', 'INNOVATIONS'],
    articleCount: 5,
    qna: true,
    listenNews: true,
    announcements: [
      {
        title: 'Science fair',
        message: 'These five stories are yours to beat. Bring your own idea on Monday.',
        attachmentUrl: '/images/community/volcano.webp',
      },
    ],
    frequency: 'CUSTOM',
    birthdays: 2,
    birthdayWishes: true,
    birthdayWishesMessage: 'Happy birthday, dear inventors!',
  },
  {
    age: 12,
    readers: 1,
    isStopped: true,
    studentClass: ['THREE'],
    categories: ['SPORTS', 'ART'],
    articleCount: 4,
    qna: false,
    listenNews: true,
    announcements: [],
    frequency: 'WEEKLY',
    scheduleDays: ['FRIDAY'],
    executionTime: at(9),
    birthdayWishes: false,
  },
];

/** Mira has answered all but the newest of what she may answer. */
export const leftOpen = 4;
