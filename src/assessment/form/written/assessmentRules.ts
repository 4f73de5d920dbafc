import { listIn, readList } from '@/core/api/contents';
import type { Identity } from '@/core/session';
import type { LibraryQuestion } from '@/core/store/records';
import { classErrors, errorsOf } from '../errorsOf';
import { fromRecord, questionsOf } from '../fromRecord';
import { fromSuggestion } from '../fromSuggestion';
import type { FormMode, RegistrationConfig, StoredAssessment } from '../records';
import { type FormTarget, toRequest } from '../toRequest';
import type { CommonValues, EditorQuestion, Topic } from '../values';
import { hasSeveralClasses, type Subject } from './subjects';

export type AssessmentValues = CommonValues & {
  subject: Subject | null;
  topics: Topic[];
  questions: EditorQuestion[];
  /** The question that is being written; null while there is none. */
  editing: EditorQuestion | 'new' | null;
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
    topics: mode === 'COPY' ? [] : readList<Topic>(listIn(record?.chapters ?? record?.chapter), (topic) => topic.id),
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
  classes: classErrors(values.classes),
  subject: subjectError(values),
  questions: unsavedError(values),
});

export const assessmentRequest = (values: AssessmentValues, author: Identity, target: FormTarget) => ({
  ...toRequest(values, author, target),
  subjectId: values.subject?.id,
  chapterIds: values.topics.map(({ id }) => id),
});

/** With those of the library that are not there yet. */
export function withLibrary(questions: EditorQuestion[], chosen: readonly LibraryQuestion[]) {
  const known = new Set(questions.map(({ id }) => id));
  const added = chosen.filter(({ questionId }) => !known.has(questionId));
  return [
    ...questions,
    ...added.map(({ questionId, questionText, isSuggestion = false, ...question }) =>
      fromSuggestion({ ...question, id: questionId, question: questionText, isSuggestion }),
    ),
  ];
}
