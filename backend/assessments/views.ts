/*
 * Shapes assessments, attempts and candidates into the records that the app reads, whose field
 * names differ from those of the stored types and from view to view. The fuller views are built up
 * from a common core, while the lists and results name their own fields. Status, results and
 * teacher names are looked up at each call, so a view shows the book as it stands at that moment.
 */
import { type Faculty, nameOf } from '../school/faculty';
import type { Assessment } from './assessment';
import type { Attempt, Book } from './book';
import type { Candidate } from './candidates';

/** The records as which the app gets assessments and results. */
export function createViews(book: Book, faculty: Faculty) {
  const core = (assessment: Assessment) => ({
    instituteId: assessment.instituteId,
    assignedClassSections: assessment.assignedClassSections,
    // What the author could choose from.
    availableClassSectionSubjectList: faculty.find(assessment.facultyId).classSectionSubjectList,
    subject: assessment.subject,
    marksConfiguration: assessment.marks,
  });
  // Leaves out id, code and dates, because these belong to one assessment only. The detail view
  // adds them again.
  const copy = (assessment: Assessment) => ({
    ...core(assessment),
    categories: assessment.categories,
    durationHours: assessment.duration,
    questionResponseList: assessment.questions,
    savedData: assessment.news,
  });

  return {
    copy,
    // Has no status or code, and uses other names than the detail view: the topics are chapters
    // here, the duration is assignmentTime and the questions are questionList.
    draft: (draft: Assessment) => ({
      ...core(draft),
      id: draft.id,
      chapters: draft.topics,
      startDate: draft.startDate,
      endDate: draft.endDate,
      startTime: draft.startTime,
      assignmentTime: draft.duration,
      questionList: draft.questions,
      candidateConfig: draft.registration,
    }),
    detail: (assessment: Assessment) => ({
      ...copy(assessment),
      id: assessment.id,
      code: assessment.code,
      facultyId: assessment.facultyId,
      assignmentStatus: book.status(assessment),
      chapter: assessment.topics,
      chapterCount: assessment.topics.length,
      startDate: assessment.startDate,
      endDate: assessment.endDate,
      startTime: assessment.startTime,
      candidateConfig: assessment.registration,
    }),
    // Carries counts in place of the questions and topics, which keeps the entries of a list
    // small. An assessment without a subject is reported as made from a newsletter.
    listed: (assessment: Assessment) => ({
      id: assessment.id,
      code: assessment.code,
      assignmentStatus: book.status(assessment),
      subject: assessment.subject,
      categories: assessment.categories,
      chapterCount: assessment.topics.length,
      studentClass: assessment.assignedClassSections.map(({ studentClass }) => studentClass),
      startDate: assessment.startDate,
      endDate: assessment.endDate,
      startTime: assessment.startTime,
      createTime: assessment.createTime,
      appeared: book.appearedIn(assessment).length,
      facultyName: nameOf(faculty.find(assessment.facultyId)),
      // By this the app chooses the form for a copy.
      faculty: { id: assessment.facultyId, assessementCreateFromNewsletter: !assessment.subject },
    }),
    // No attempt gives the submit status null, one that has begun gives INITIATED, and one with a
    // submitTime gives SUBMITTED. The questions become visible only in the last case.
    forCandidate: (assessment: Assessment, { userId, username, zentroviaId }: Candidate) => {
      const attempt = book.attemptOf(assessment, userId);
      // The candidate's own fields follow the spread result, so they win if both hold the same
      // name.
      return {
        id: assessment.id,
        code: assessment.code,
        assignmentStatus: book.status(assessment),
        subject: assessment.subject,
        chapterCount: assessment.topics.length,
        startDate: assessment.startDate,
        endDate: assessment.endDate,
        startTime: assessment.startTime,
        assignmentTime: assessment.duration,
        assignmentSubmitStatus: attempt ? (attempt.submitTime ? 'SUBMITTED' : 'INITIATED') : null,
        questionVisible: Boolean(attempt?.submitTime),
        ...book.resultOf(assessment, attempt),
        userId,
        username,
        zentroviaId,
      };
    },
    // The submit time is a length in seconds, not a moment: from 10:00:00 to 10:22:30 gives 1350.
    // An attempt not yet handed in falls back on its start and gives 0.
    result: (assessment: Assessment, attempt: Attempt, candidate: Candidate) => ({
      id: assessment.id,
      code: assessment.code,
      assignmentStatus: book.status(assessment),
      userId: candidate.userId,
      username: candidate.username,
      zentroviaId: candidate.zentroviaId,
      attachment: candidate.attachment,
      studentClass: candidate.studentClass,
      ...book.resultOf(assessment, attempt),
      assignmentSubmitId: attempt.id,
      assignmentSubmitTime: Math.round(((attempt.submitTime ?? attempt.startTime) - attempt.startTime) / 1000),
    }),
  };
}
