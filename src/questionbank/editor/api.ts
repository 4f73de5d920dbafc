import type { Topic } from '@/assessment/form/values';
import { ask, askForAny } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readPlainList, readRecord, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/refusal';
import type { AnyReply } from '@/core/api/replies';
import { readTeaching } from '@/school/faculty/api';
import type { BankRequest } from './records';

type FacultyRecord = { classSectionSubjectList?: unknown; visibilityPermissions?: unknown };

/** What a faculty member teaches, and whether their questions may be seen by every school. */
export const getFacultyDataByInstitudeId = ask(
  (facultyId: string | undefined) => ({ url: Apis.GetFacultyDataByInstitudeId(facultyId), credentials: true }),
  (contents) => {
    const record = readRecord<FacultyRecord>(contents);
    return {
      assignments: readTeaching(record?.classSectionSubjectList),
      mayPublish: readTexts(record?.visibilityPermissions).includes('GLOBAL'),
    };
  },
);

/** The subject of a class, as a board of education has it. */
export type TopicPlace = { boardId: string; studentClass: string; subjectId: string };

export const getQuestionBankTopics = askForAny(
  (place: TopicPlace) => ({ url: Apis.GetQuestionBankTopics(place), credentials: true }),
  (contents) => readPlainList<Topic>(contents, ({ id, name }) => id && name),
);

export const createQuestionBankTopic = ask((topic: TopicPlace & { name: string; creatorId: string | undefined }) => ({
  method: 'POST',
  url: Apis.CreateQuestionBankTopic,
  success: 201,
  body: topic,
  credentials: true,
}));

const createBank = call<[bank: BankRequest], AnyReply>(
  (bank) => ({ method: 'POST', url: Apis.CreateQuestionBank, body: bank, credentials: true }),
  { keepErrors: true },
);

/** Gives what the backend says of it. A refusal has its reason in the same place. */
export async function submitQuestionBank(bank: BankRequest) {
  const reply = await createBank(bank);
  const text = typeof reply?.data === 'string' ? reply.data : undefined;
  if (reply?.status !== 200) throw new Refusal(text || reply?.message);
  return text || 'Question bank created successfully';
}
