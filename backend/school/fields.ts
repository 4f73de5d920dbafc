/*
 * Turns the classes, sections and subjects that a request sends for a teacher into checked
 * Teaching records. One wrong part refuses the whole list, so callers get complete records or
 * none.
 */
import { schoolClasses } from '../data/school/subjects';
import { refuse } from '../replies';
import { recordsIn, textsIn } from '../values';
import { type Subject, subjects } from './boards';

/** What somebody teaches in one class. */
export type Teaching = { studentClass: string; sectionType: string[]; subjects: Subject[] };

/**
 * NA cannot be combined with a letter: ['NA'] and ['A', 'B'] pass, ['NA', 'A'] is refused.
 */
const sections = ['NA', 'A', 'B', 'C', 'D', 'E', 'F', 'G'];

export const findSubject = (id: string) => subjects.find((each) => each.id === id) ?? refuse(400, 'No such subject');

/** Refuses classes without a section or a subject, and a class that comes twice. */
export function readTeaching(value: unknown): Teaching[] {
  const list = recordsIn(value);
  if (list.length === 0) refuse(400, 'Please add at least one class, section and subject');
  const read = list.map(({ studentClass, sectionType, subjectIds }) => {
    // Taking the value from the list instead of the request gives it a known type as well as
    // checking it.
    const known = schoolClasses.find((each) => each === studentClass) ?? refuse(400, 'The school has no such class');
    const letters = textsIn(sectionType);
    const isMixed = letters.includes('NA') && letters.length > 1;
    if (letters.length === 0 || isMixed || !letters.every((each) => sections.includes(each))) {
      refuse(400, 'Please check the sections');
    }
    const taught = textsIn(subjectIds).map(findSubject);
    return {
      studentClass: known,
      sectionType: letters,
      subjects: taught.length ? taught : refuse(400, 'Please add a subject'),
    };
  });
  // A repeated class makes the set smaller than the list: SIX sent twice gives 1 against 2.
  if (new Set(read.map(({ studentClass }) => studentClass)).size < read.length) refuse(400, 'A class comes twice');
  return read;
}
