import { listIn, readPlainList } from '@/core/api/contents';
import type { LibraryQuestion } from '@/core/records/questions';
import type { StoredSession } from '@/core/session';
import type { Subject } from '@/school/faculty/api';
import { draftErrorsOf, errorsOf } from '../errorsOf';
import { fromLibrary, withNew } from '../fromLibrary';
import { fromRecord, questionsOf } from '../fromRecord';
import type { WrittenQuestions } from '../questions/QuestionsPart';
import type { FormMode, RegistrationConfig, StoredAssessment } from '../records';
import { type FormTarget, toRequest } from '../toRequest';
import type { CommonValues, EditorQuestion, Topic } from '../values';
import { hasSeveralClasses } from './subjects';

export type AssessmentValues = CommonValues &
  WrittenQuestions<EditorQuestion> & {
    subject: Subject | null;
    topics: Topic[];
  };

export function assessmentValues(
  record: StoredAssessment | null,
  mode: FormMode,
  settings: RegistrationConfig | null,
): AssessmentValues {
  const { id, name = '' } = record?.subject ?? {};
  return {
    ...fromRecord(record, mode, settings),
    subject: id ? { id, name } : null,
    // A copy gets topics of its own.
    topics:
      mode === 'COPY' ? [] : readPlainList<Topic>(listIn(record?.chapters ?? record?.chapter), (topic) => topic.id),
    questions: record ? questionsOf(record) : [],
    editing: null,
  };
}

const subjectError = ({ subject }: AssessmentValues) => (subject ? '' : 'Please select subject');

/** What has been written and not been saved would be lost. */
const unsavedError = ({ editing }: AssessmentValues) => (editing ? 'Please add question' : '');

/** Of an assessment that is to be taken. */
export const assessmentErrors = (values: AssessmentValues, now?: number) => ({
  ...errorsOf(values, now),
  subject: subjectError(values),
  topics: hasSeveralClasses(values.classes) || values.topics.length > 0 ? '' : 'Please select atleast one topic',
  questions: values.questions.length > 0 ? unsavedError(values) : 'Please add question',
});

/** A draft needs no more than this. */
export const draftErrors = (values: AssessmentValues) => ({
  ...draftErrorsOf(values),
  subject: subjectError(values),
  questions: unsavedError(values),
});

export const assessmentRequest = (values: AssessmentValues, author: StoredSession, target: FormTarget) => ({
  ...toRequest(values, author, target),
  subjectId: values.subject?.id,
  chapterIds: values.topics.map(({ id }) => id),
});

/** With those of the library that are not there yet. */
export const withLibrary = (questions: EditorQuestion[], chosen: readonly LibraryQuestion[]) =>
  withNew(questions, chosen.map(fromLibrary));
