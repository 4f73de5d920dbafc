import type { Attachment } from '@/core/records/attachments';
import { type Day, dayText } from '@/core/text/days';

// What the two assessment forms are filled in with, one for each of their cards.

/** A class that an assessment is for, with the sections chosen of it; an empty text is no class yet. */
export type ClassRow = { studentClass: string; sections: string[] };

/** A file that goes with a question or a registration page. */
export type StoredFile = Attachment & { attachmentType?: string };

export type EditorOption = { id: number; text: string; selected: boolean };

export type EditorQuestion = {
  /** The backend's, or one that this form has made up; then it is sent as an empty text. */
  id: string;
  isNew: boolean;
  question: string;
  options: EditorOption[];
  /** Explains the answer. */
  comment: string;
  attachment: StoredFile | null;
  /** Out of the library or the news: it can be taken away, not changed. */
  isSuggestion: boolean;
};

export type Schedule = {
  startDay: Day;
  endDay: Day;
  /** Epoch milliseconds; 0 is none. */
  startTime: number;
  /** Seconds, as they are typed. */
  duration: string;
};

/** Marks as they are typed. */
export type Marks = { correctAnswer: string; negative: boolean; wrongAnswer: string; skippedAnswer: string };

/** What people may do who register for an assessment themselves; `autoRegistration` lets them. */
export type RegistrationFlags = {
  autoRegistration: boolean;
  email: boolean;
  studentClass: boolean;
  viewResultTocandidate: boolean;
  candidateAutoRemoval: boolean;
  promotionAllowed: boolean;
};

export type Registration = RegistrationFlags & {
  /** Of the page that a stored assessment has already. */
  slug?: string;
  title: string;
  candidatePrefix: string;
  description: string;
  /** One of the school's own classes; an empty text is none. */
  className: string;
  banner: StoredFile | null;
  promotion: StoredFile | null;
};

/** What both forms have in common. */
export type CommonValues = {
  classes: ClassRow[];
  schedule: Schedule;
  marks: Marks;
  registration: Registration;
};

/** As "2026-03-05"; the time has its day with it, which is the right one in every time zone. */
export function shownStart({ startDay, startTime }: Schedule) {
  const start = startTime || startDay;
  return start ? dayText(start) : '';
}

export const emptyRow: ClassRow = { studentClass: '', sections: [] };

export const emptyValues: CommonValues = {
  classes: [emptyRow],
  schedule: { startDay: '', endDay: '', startTime: 0, duration: '' },
  marks: { correctAnswer: '1', negative: false, wrongAnswer: '', skippedAnswer: '' },
  registration: {
    autoRegistration: false,
    email: true,
    studentClass: false,
    viewResultTocandidate: true,
    candidateAutoRemoval: false,
    promotionAllowed: false,
    title: '',
    candidatePrefix: '',
    description: '',
    className: '',
    banner: null,
    promotion: null,
  },
};

/** What is wrong, by field; an empty text is nothing. */
export type ScheduleErrors = Partial<Record<keyof Schedule, string>>;
export type MarksErrors = Partial<Record<'correctAnswer' | 'wrongAnswer' | 'skippedAnswer', string>>;
export type RegistrationErrors = Partial<Record<'title' | 'candidatePrefix' | 'description' | 'banner', string>>;

/** A chapter of a subject, as a school teaches it in one class. */
export type Topic = { id: string; name: string };
