/*
 * Describes the staff of one school in two lists that share the Standing type. Teachers carry
 * classes, subjects and permissions, while administrators have just a name and a standing, which
 * must be spelled out because their type has no optional field. The question bank points at
 * teachers from this list by their names in lower case with a hyphen, so the two sets of data have
 * to change together.
 */
import type { Standing } from '../../school/standing';

/**
 * Classes and subjects are kept apart, so an entry with two classes and two subjects does not tell
 * which subject belongs to which class. A value such as 'A B C' stands for three sections and has
 * to be split at the spaces. In the data, since is set for active, inactive and deleted teachers,
 * and is left out where a request is open, denied or cancelled, so code that reads it must cope
 * with undefined.
 */
export type FacultyData = {
  /**
   * There is no separate id here. A changed spelling breaks the match with the 'by' values of the
   * question bank, and two teachers of the same name could not be told apart by it.
   */
  name: string;
  /** The sections of each class, with a space between them. */
  classes: Record<string, string>;
  /**
   * These are the keys of subjectData, not its display names: 'maths' rather than 'Mathematics'.
   * The type is a plain string, so a misspelt key compiles and simply matches no subject.
   */
  subjects: string[];
  /** Active unless told. */
  standing?: Standing;
  /** When the person came to the school. */
  since?: number;
  /**
   * Left out where nothing is granted. The teachers of this list who have written questions in the
   * question bank all hold 'CREATE', so keep that when adding a writer. A grant can also stand
   * beside a request that is still open, so it does not show that somebody is active.
   */
  may?: ('CREATE' | 'GLOBAL' | 'NEWS')[];
};

/** The teachers of Riverbend School, besides those who have an account of their own. */
export const facultyData: FacultyData[] = [
  {
    name: 'Rohini Kulkarni',
    classes: { SIX: 'A B', SEVEN: 'A B' },
    subjects: ['english'],
    since: 2019,
    may: ['CREATE'],
  },
  {
    name: 'Deepa Krishnan',
    classes: { NINE: 'A', TEN: 'A B' },
    subjects: ['maths'],
    since: 2018,
    may: ['CREATE', 'GLOBAL'],
  },
  { name: 'Anand Deshmukh', classes: { THREE: 'A', FOUR: 'A' }, subjects: ['maths', 'science'], since: 2023 },
  { name: 'Beatrice Lowe', classes: { THREE: 'A B', FOUR: 'A B', FIVE: 'A B' }, subjects: ['art'], since: 2021 },
  { name: 'Chitra Subramanian', classes: { EIGHT: 'A B C' }, subjects: ['social'], since: 2022, may: ['NEWS'] },
  {
    name: 'Dominic Fernando',
    classes: { SIX: 'A', SEVEN: 'A', EIGHT: 'A' },
    subjects: ['computer'],
    since: 2024,
    may: ['CREATE'],
  },
  {
    name: 'Esther Muthoni',
    classes: { NINE: 'A B', TEN: 'A B' },
    subjects: ['english'],
    since: 2020,
    may: ['CREATE', 'GLOBAL', 'NEWS'],
  },
  {
    name: 'Faisal Ahmed',
    classes: { ELEVEN: 'NA' },
    subjects: ['physics', 'maths'],
    since: 2017,
    may: ['CREATE', 'GLOBAL'],
  },
  { name: 'Gita Ramachandran', classes: { THREE: 'B', FIVE: 'B' }, subjects: ['hindi'], since: 2022 },
  { name: 'Henrik Aas', classes: { SEVEN: 'A B', EIGHT: 'B' }, subjects: ['science'], since: 2023 },
  { name: 'Indira Chatterjee', classes: { ELEVEN: 'NA' }, subjects: ['chemistry'], since: 2021, may: ['CREATE'] },
  { name: 'Joseph Kuruvilla', classes: { NINE: 'A B C', TEN: 'A' }, subjects: ['social'], since: 2018, may: ['NEWS'] },
  { name: 'Karin Sundberg', classes: { FOUR: 'A B', FIVE: 'A' }, subjects: ['english'], since: 2024 },
  { name: 'Lalit Bhatia', classes: { SIX: 'A B C' }, subjects: ['maths'], since: 2025 },
  { name: 'Manisha Gupta', classes: { ELEVEN: 'NA' }, subjects: ['biology'], since: 2020, may: ['CREATE'] },
  {
    name: 'Nadia Rahman',
    classes: { EIGHT: 'A B', NINE: 'A' },
    subjects: ['maths', 'computer'],
    since: 2022,
    may: ['CREATE'],
  },
  {
    name: 'Oliver Grant',
    classes: { TEN: 'A B', ELEVEN: 'NA' },
    subjects: ['computer'],
    since: 2019,
    may: ['CREATE', 'GLOBAL'],
  },
  { name: 'Padma Venkatesh', classes: { SIX: 'A', SEVEN: 'B', EIGHT: 'C' }, subjects: ['hindi'], since: 2023 },
  { name: 'Quentin Moreau', classes: { ELEVEN: 'NA' }, subjects: ['economics', 'english'], since: 2024, may: ['NEWS'] },
  { name: 'Rukmini Hegde', classes: { NINE: 'A B', TEN: 'B' }, subjects: ['science'], since: 2021, may: ['CREATE'] },
  { name: 'Stefan Horvat', classes: { FIVE: 'A B' }, subjects: ['maths'], standing: 'Inactive', since: 2020 },
  {
    name: 'Tara Wadhwa',
    classes: { THREE: 'A B' },
    subjects: ['english', 'social'],
    standing: 'Inactive',
    since: 2022,
  },
  { name: 'Uma Bhattacharya', classes: { EIGHT: 'A' }, subjects: ['hindi'], standing: 'Deleted', since: 2019 },
  { name: 'Victor Osei', classes: { SEVEN: 'A' }, subjects: ['art'], standing: 'Deleted', since: 2021 },
  { name: 'Warsha Tambe', classes: { FOUR: 'B' }, subjects: ['science'], standing: 'Request Sent' },
  { name: 'Xavier Pinheiro', classes: { SIX: 'B' }, subjects: ['social'], standing: 'Request Sent', may: ['CREATE'] },
  { name: 'Yamini Saxena', classes: { TEN: 'A' }, subjects: ['maths'], standing: 'Request Denied' },
  { name: 'Zubin Daruwala', classes: { NINE: 'B' }, subjects: ['computer'], standing: 'Cancelled' },
];

/** Administrators of the school without an account here. */
export const adminData: { name: string; standing: Standing }[] = [
  { name: 'Leena Varghese', standing: 'Active' },
  { name: 'Martin Ekholm', standing: 'Request Sent' },
  { name: 'Swati Kamat', standing: 'Request Denied' },
  { name: 'Gerard Dsouza', standing: 'Cancelled' },
  { name: 'Pooja Bajaj', standing: 'Inactive' },
  { name: 'Aron Feldt', standing: 'Deleted' },
];
