/** Schools whose posts and edits are looked at before anybody else sees them. */
export const reviewingSchools = ['school-lakeside', 'school-hilltop'];

/** A girl and a boy each. */
export const studentNames = [
  ['Aditi Nair', 'Lukas Brandt'],
  ['Meher Kapoor', 'Samuel Otieno'],
  ['Ishita Joshi', 'Noah Tremblay'],
  ['Linnea Holm', 'Farid Qureshi'],
  ['Zoya Merchant', 'Arjun Pillai'],
  ['Kavya Rao', 'Oskar Lind'],
  ['Tenzin Dolma', 'Daniel Mensah'],
  ['Sanya Malhotra', 'Elias Weber'],
  ['Priyanka Shetty', 'Rehan Siddiqui'],
  ['Greta Olsen', 'Mateo Rojas'],
  ['Ananya Ghosh', 'Wei Zhang'],
  ['Divya Menon', 'Jakob Novak'],
  ['Harriet Cole', 'Vikram Chauhan'],
  ['Nandini Patil', 'Ayaan Sheikh'],
  ['Salma Idris', 'Mehul Trivedi'],
  ['Josefine Berg', 'Emil Larsen'],
  ['Clara Dubois', 'Kabir Anand'],
  ['Ritika Bose', 'Yusuf Demir'],
  ['Sofia Marino', 'Thomas Okafor'],
  ['Hana Sato', 'Omar Haddad'],
  ['Leela Fernandes', 'Rohan Sen'],
];

/**
 * A flat list, unlike the pairs of `studentNames`, so one entry is one person. `memberships`
 * mentions all twelve again, in lower case with a hyphen between the two names, as admins or
 * mentors. Those are plain strings, so the compiler does not notice when a name is respelled or
 * dropped here only: change both places together, or a community is left pointing at nobody.
 */
export const teacherNames = [
  'Rohini Kulkarni',
  'George Thomas',
  'Amina Yusuf',
  'Peter Lindgren',
  'Sunita Iyer',
  'Carlos Mendes',
  'Deepa Krishnan',
  'Hugh Barrett',
  'Farah Khan',
  'Nils Aalto',
  'Usha Desai',
  'Mark Oduya',
];

/** They belong to no school. */
export const individualNames = ['Lata Pinto', 'Ben Archer', 'Gauri Salvi', 'Ida Strand'];
