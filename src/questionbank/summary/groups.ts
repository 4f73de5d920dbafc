import { transformClassName } from '@/core/text/classes';

type Group = { className: string; subjectName: string };

export const groupKey = ({ className, subjectName }: Group) => `${className} ${subjectName}`;

/** For a screen reader. */
export const groupName = ({ className, subjectName }: Group) =>
  `${subjectName}, class ${transformClassName(className)}`;
