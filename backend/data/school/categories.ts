import { stories } from '../news';

/** What a school can choose from for its classes. */
export const newsCategories = Object.keys(stories).map((name) => name.toUpperCase());

/** By class, as Riverbend School has chosen. Class 9 gets no newsletter yet. */
export const chosenCategories = {
  EIGHT: ['WORLD', 'SCIENCE', 'TECHNOLOGY', 'SPORTS', 'ENVIRONMENT'],
  THREE: ['SPORTS', 'ART'],
  FIVE: ['SCIENCE', 'ENVIRONMENT', 'TRAVEL'],
  NINE: ['HEALTH', 'TRAVEL'],
  TEN: ['WORLD', 'BUSINESS', 'EDUCATION', 'INNOVATIONS'],
};
