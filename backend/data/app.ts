/** By the name of the screen that shows them. */
export const promotions: Record<string, object> = {
  HOMEPAGE: {
    message: 'Reading week is here: one story a day, seven badges to earn.',
    attachment: { attachmentUrl: '/images/reading-week.png' },
    link: '/website/reading-week',
  },
  CURRENT_AFFAIRS: {
    message: 'Take the daily quiz and see how your class is doing.',
    position: 'BELOW',
    attachment: { attachmentUrl: '/images/reading-week.png' },
  },
  PROFILE_PAGE: { message: 'A complete profile helps your classmates find you.' },
};

export const faqCategories = [
  { id: 101, categoryName: 'Getting started', slug: 'getting-started' },
  { id: 102, categoryName: 'Accounts and passwords', slug: 'accounts-and-passwords' },
  { id: 103, categoryName: 'For parents', slug: 'for-parents' },
];

export const blogCategories = [
  { id: 201, categoryName: 'Classroom ideas', slug: 'classroom-ideas' },
  { id: 202, categoryName: 'Reading the news', slug: 'reading-the-news' },
];
