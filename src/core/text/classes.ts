import { toProperCase } from './wording';

/** The classes of a school in their order; the backend also sends "UNKNOWN", and "NA" for no class. */
const classes = [
  'ONE',
  'TWO',
  'THREE',
  'FOUR',
  'FIVE',
  'SIX',
  'SEVEN',
  'EIGHT',
  'NINE',
  'TEN',
  'ELEVEN',
  'TWELVE',
  'TWELVEONWARDS',
];

type ClassValue = string | null | undefined;

/** Where a class stands when classes are listed; unknown ones come last. */
export function classRank(value: ClassValue) {
  const index = classes.indexOf(value?.toUpperCase() ?? '');
  return index < 0 ? classes.length + 1 : index + 1;
}

/** "Class 9", or "9" in the bare form. The community begins with class 3: lower ones stay as written. */
export function studentClassLevel(value: ClassValue, bare = false) {
  if (!value || value === 'NA') return value ?? '';
  const rank = classes.indexOf(value) + 1;
  const level = value === 'TWELVEONWARDS' ? '12 Onwards' : rank >= 3 ? String(rank) : value;
  return bare ? level : `Class ${level}`;
}

/** "9" for the first ten classes; any other value stays as written. */
export function transformClassName(value: ClassValue) {
  const rank = classes.indexOf(value ?? '') + 1;
  return rank >= 1 && rank <= 10 ? String(rank) : (value ?? '');
}

/** "Class 9" for the first ten classes; any other value stays as written. */
export function transformClassOptions(value: string) {
  const rank = classes.indexOf(value) + 1;
  return rank >= 1 && rank <= 10 ? `Class ${rank}` : value;
}

/** "7" for the seventh of the twelve classes, in capitals or not; any other value stays as written. */
export function convertToClass(value: ClassValue) {
  const rank = classRank(value);
  return rank <= 12 ? String(rank) : (value ?? '');
}

/** "Class 7" for the seventh of the twelve classes, in capitals or not; any other value stays as written. */
export function convertLabels(value: ClassValue) {
  const rank = classRank(value);
  return rank <= 12 ? `Class ${rank}` : (value ?? '');
}

/** As `convertLabels`, but with words for the other values, too: "Class 12 Onwards", "Unknown". */
export const classLabel = (value: string) =>
  value.toUpperCase() === 'TWELVEONWARDS' ? 'Class 12 Onwards' : toProperCase(convertLabels(value));

/** "Class 7" from class 3 on, "Class 12 Onwards" and "Unknown"; any other value stays as written. */
export const classOption = (value: string) =>
  classes.indexOf(value) >= 2 || value === 'UNKNOWN' ? classLabel(value) : value;
