import { readPage } from '@/community/readPage';
import { anyContentsOf, ask, askForAny } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { listIn, readCount, readList, readOptions, readPlainList, readRecord, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { PAGE_SIZE } from '@/core/api/pageOf';
import type { RecommendationReply } from '@/core/api/replies';
import type { DownloadCandidateQuestion, DownloadedQuestion, QuestionDownloadRecord } from './records';

type CandidateRequest = {
  userId: string | undefined;
  instituteId: string | undefined;
  className: string;
  subject: string;
  topicName: readonly string[];
  userType: string | undefined;
};

const askCandidates = call<[CandidateRequest], RecommendationReply & { count?: number }>((request) => ({
  url: Apis.GetDownloadQuestionOptionsList(request),
  credentials: true,
}));

/** The questions that a file can be made of, and how many there are in all. */
export async function getDownloadQuestionOptionsList(request: CandidateRequest) {
  const reply = await askCandidates(request);
  return {
    questions: readPlainList<DownloadCandidateQuestion>(await anyContentsOf(reply), ({ _id }) => _id),
    count: readCount(reply?.count),
  };
}

export const getDownloadQuesBankHistory = askForAny(
  (reader: { userId: string | undefined; instituteId: string | undefined; page: number }) => ({
    url: Apis.GetDownloadQuesBankHistory({ ...reader, size: PAGE_SIZE }),
    credentials: true,
  }),
  (contents) =>
    readPage(contents, (records) =>
      readList<QuestionDownloadRecord>(records, ({ id }) => id, ['className', 'topic', 'questionIds']).map(
        (record) => ({
          ...record,
          className: readTexts(listIn(record.className)),
          topic: readTexts(listIn(record.topic)),
          questionIds: listIn(record.questionIds),
        }),
      ),
    ),
);

/** The questions of one file. */
export const viewDownloadQuestions = ask(
  (id: string) => ({ url: Apis.ViewDownloadQuestions(id), credentials: true }),
  (contents) =>
    readList<DownloadedQuestion>(readRecord<{ data?: unknown }>(contents)?.data, () => true, ['options']).map(
      (question) => ({
        ...question,
        options: readOptions(question.options),
      }),
    ),
);
