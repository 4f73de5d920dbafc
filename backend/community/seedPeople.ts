/*
 * Joins the neighbours with the accounts into the list of people that the seeding draws from. The
 * accounts come last in everybody, and authors holds them a second time, so one pass through
 * authors meets each account twice as often as in everybody.
 */
import { neighbours } from './members';

/** Those with an account of their own. */
const accounts: { userId: string; type: string; instituteId?: string; studentClass?: string }[] = [
  { userId: 'user-mira', type: 'CANDIDATE', instituteId: 'school-riverbend', studentClass: 'EIGHT' },
  { userId: 'user-tomas-faculty', type: 'FACULTY', instituteId: 'school-riverbend' },
  { userId: 'user-noor', type: 'INDIVIDUAL' },
  { userId: 'user-jonas', type: 'CANDIDATE', instituteId: 'school-riverbend', studentClass: 'FIVE' },
  { userId: 'user-erik-faculty', type: 'FACULTY', instituteId: 'school-riverbend' },
  { userId: 'user-anika-lakeside-faculty', type: 'FACULTY', instituteId: 'school-lakeside' },
  { userId: 'user-riverbend', type: 'INSTITUTE', instituteId: 'school-riverbend' },
];
export const everybody = [...neighbours, ...accounts];
/** A demonstration has something of their own to show. */
export const authors = [...everybody, ...accounts];
