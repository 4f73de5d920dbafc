import { transformClassName } from '@/core/text/classes';

type Assignment = { studentClass?: string; sectionType?: string[] };

/** A class with its sections, as "Class 5A,  Class 5B"; the classes above the tenth go by their words. */
export function convertSectionsToNumbers({ studentClass, sectionType }: Assignment) {
  if (!studentClass || !Array.isArray(sectionType)) return '';
  const word = studentClass.toUpperCase();
  const name = transformClassName(word);
  const label = name === word ? word : `Class ${name}`;
  return sectionType.map((section) => `${label}${section}`).join(',  ');
}
