import { ask, askForAny } from '@/core/api/ask';
import { readRecord, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { UserDetails } from '@/core/session';

type BankProfile = { instituteBoardId?: string; board?: { id?: string }; createQuestionBankPermission?: boolean };

/** What the profile of a school or a teacher says for the question bank. */
export const getBankProfile = ask(
  ({ type, customUrl }: UserDetails) => ({ url: Apis.GetUserDataByCustomUrl({ type, customUrl }), credentials: true }),
  (contents) => {
    const profile = readRecord<BankProfile>(contents);
    return {
      boardId: profile?.instituteBoardId || profile?.board?.id || '',
      mayCreate: profile?.createQuestionBankPermission === true,
    };
  },
);

type SubjectFilter = { userId: string | undefined; instituteId: string | null | undefined; className: string };

/** The subjects of which there are questions for a class. "ALL" is every class. */
export const getQuestionBankSubjectByClass = askForAny(
  (filter: SubjectFilter) => ({ url: Apis.GetQustionBankSubjectByClass(filter), credentials: true }),
  readTexts,
);
