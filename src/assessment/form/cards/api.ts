import { ask } from '@/core/api/ask';
import { readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';

/** The classes that a school has set up, as texts. */
export const getInsConfigClasses = ask(
  (instituteId: string) => ({ url: Apis.GetInsConfigClasses(instituteId) }),
  readTexts,
);
