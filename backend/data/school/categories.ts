import { stories } from '../news';

/** What a school can choose from for its classes. */
export const newsCategories = Object.keys(stories).map((name) => name.toUpperCase());

/** By class, as Riverbend School has chosen. */
export const chosenCategories = {
  EIGHT: ['WORLD', 'SCIENCE', 'TECHNOLOGY', 'SPORTS', 'ENVIRONMENT'],
  THREE: ['SPORTS', 'ART'],
  FIVE: ['SCIENCE', 'ENVIRONMENT', 'TRAVEL'],
  TEN: ['WORLD', 'BUSINESS', 'EDUCATION', 'INNOVATIONS'],
};

/** These classes get a newsletter, which needs its categories. */
export const newsletterClasses = ['EIGHT'];
