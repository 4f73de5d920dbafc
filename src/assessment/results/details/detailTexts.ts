/*
 * Turns parts of an assessment into the short texts of its detail cards.
 */
import { studentClassLevel } from '@/core/text/classes';
import type { ClassSection, TimeParts } from '../../form/records';
import type { AssessmentDetail } from '../records';

/** "6 - A, B". */
export const classText = ({ studentClass, sectionType }: ClassSection) =>
  `${studentClassLevel(studentClass, true)} - ${(sectionType ?? []).join(', ')}`;

/** The first two, and how many more there are. */
export function categoriesText(categories: readonly string[]) {
  // Five categories give 3, two or fewer give 0 or less and add nothing.
  const more = categories.length - 2;
  return categories.slice(0, 2).join(', ') + (more > 0 ? ` +${more} more` : '');
}

/**
 * An empty list has length 0, which also falls through to the count.
 */
export const topicCount = ({ chapter, chapterCount = 0 }: AssessmentDetail) => chapter?.length || chapterCount;

/**
 * Written in the device's locale and time zone.
 */
export const timeText = (time: number | undefined) => (time ? new Date(time).toLocaleTimeString() : '');

/** "1hours 30minutes ". */
export function durationText({ hours = 0, minutes = 0, seconds = 0 }: TimeParts = {}) {
  // Parts of zero become false and are filtered out; all zero gives an empty text.
  const parts = [
    hours > 0 && `${hours}hours `,
    minutes > 0 && `${minutes}minutes `,
    seconds > 0 && `${seconds}seconds`,
  ];
  return parts.filter(Boolean).join('');
}
