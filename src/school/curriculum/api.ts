import { ask, askForAny, askToDelete } from '@/core/api/ask';
import { listIn, readList, readPlainList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';

type Named = { id: string; name: string };

/** What a school teaches in one class; `id` is the curriculum's, those of the subjects are their own. */
export type CurriculumEntry = { id: string; studentClass: string; subjects: Named[] };

/** A subject as a board offers it to one class: `id` is that of the offer, and the one that is sent. */
export type BoardSubject = { id: string; subjectId: string; subjectName: string };

/** `count` is how many topics the school has chosen for it. */
export type ClassSubject = Named & { count?: number };

/** `chapterId` is the topic's own id, by which it is deleted; the other is that of the board's chapter behind it. */
export type CurriculumTopic = { chapterId: string; boardClassSubjectChapterId: string; name: string };

const isNamed = ({ id, name }: Partial<Named>) => id && name;

/** The classes that a board has subjects for. */
export const getAvailabelClassList = ask(
  (boardId: string) => ({ url: Apis.GetAvailabelClassList(boardId), credentials: true }),
  readTexts,
);

export const getAvailabelSubjectList = ask(
  (boardId: string, studentClass: string) => ({
    url: Apis.GetAvailabelSubject(boardId, studentClass),
    credentials: true,
  }),
  (contents) =>
    readPlainList<BoardSubject>(contents, ({ id, subjectId, subjectName }) => id && subjectId && subjectName),
);

/** By the school's own id. */
export const getCaricullamList = askForAny(
  (instituteId: string) => ({ url: Apis.GetCaricullamList(instituteId), credentials: true }),
  (contents) =>
    readList<CurriculumEntry>(contents, ({ id, studentClass }) => id && studentClass, ['subjects']).map((entry) => ({
      ...entry,
      subjects: readPlainList<Named>(listIn(entry.subjects), isNamed),
    })),
);

export const updateAssignmentPrefix = ask((update: { assignmentPrefix: string; id: string }) => ({
  method: 'PUT',
  url: Apis.UpdateAssignmentPrefix,
  success: 202,
  body: update,
  credentials: true,
}));

/** Adds a class, or gives it other subjects. */
export const createCarriculam = ask(
  (request: { instituteId: string; studentClass: string; subjectIds: readonly string[] }) => ({
    method: 'POST',
    url: Apis.CreateCarriculam,
    success: 201,
    body: request,
    credentials: true,
  }),
);

export const getSubjectByClass = askForAny(
  (request: { instituteId: string; boardId: string; studentClass: string }) => ({
    url: Apis.GetSubjectByClass(request),
    credentials: true,
  }),
  (contents) => readPlainList<ClassSubject>(contents, isNamed),
);

/** What the school has chosen for a subject of one class. */
export const getTopicList = askForAny(
  (request: { subjectId: string; curriculumId: string }) => ({ url: Apis.GetTopicList(request), credentials: true }),
  (contents) =>
    readPlainList<CurriculumTopic>(contents, (topic) => topic.chapterId && topic.boardClassSubjectChapterId),
);

/** What the board lists for a subject of one class. */
export const getChapterListBySubject = askForAny(
  (request: { boardId: string; studentClass: string; subjectId: string }) => ({
    url: Apis.GetChapterListBySubject(request),
    credentials: true,
  }),
  (contents) => readPlainList<Named>(contents, isNamed),
);

/** Adds a chapter to the board's; its id comes back. */
export const addTopicItem = ask(
  (request: { boardId: string; creatorId: string; name: string; studentClass: string; subjectId: string }) => ({
    method: 'POST',
    url: Apis.AddTopicItem,
    success: 201,
    body: request,
    credentials: true,
  }),
  String,
);

/** The subject has exactly these chapters as its topics from now on. */
export const createTopic = ask(
  (request: { boardClassSubjectChapterId: readonly string[]; curriculumId: string; subjectId: string }) => ({
    method: 'POST',
    url: Apis.CreateTopic,
    success: 201,
    body: request,
    credentials: true,
  }),
);

/** By the topic's `chapterId`. */
export const chapterDelete = askToDelete((id: string) => ({
  method: 'POST',
  url: Apis.ChapterDelete,
  success: 202,
  body: { id },
  credentials: true,
}));
