/** Who puts Riverbend School's magazine together, for which classes. */
export const compilers = [
  { userId: 'user-mira', studentClass: ['SEVEN', 'EIGHT'], isActive: true },
  { userId: 'user-riverbend', studentClass: ['THREE', 'FOUR', 'FIVE'], isActive: true },
  { userId: 'user-aditi-nair', studentClass: ['TEN'], isActive: false },
];

/** The issues that have come out, newest first: each is made of posts of the school's community. */
export const magazineData = [
  { title: 'The Paper Kite, winter', age: 9, compiler: 'user-mira', cover: 'community/kites', posts: 9 },
  { title: 'The Paper Kite, autumn', age: 76, compiler: 'user-riverbend', cover: 'community/garden', posts: 7 },
  { title: 'The Paper Kite, summer', age: 171, compiler: 'user-riverbend', cover: 'community/sports-day', posts: 6 },
];

/** How many posts wait for the next issue. */
export const savedPosts = 8;
