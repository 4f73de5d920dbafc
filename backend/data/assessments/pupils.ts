/** Riverbend School's students, besides those whom the community knows. */
export const firstNames = [
  ...['Aarav', 'Bela', 'Cyrus', 'Diya', 'Ewan', 'Fatima', 'Gopal', 'Hilda', 'Imran', 'Janaki', 'Kofi', 'Lila'],
  ...['Milan', 'Naina', 'Otto', 'Parvati', 'Rafael', 'Smita', 'Tobias', 'Urmila', 'Viggo', 'Wanda', 'Yash', 'Zara'],
];
export const lastNames = ['Acharya', 'Boateng', 'Castillo', 'Dhillon', 'Eriksen', 'Fonseca', 'Grewal'];
