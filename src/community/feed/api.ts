import { ask } from '@/core/api/ask';
import { readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';

/** `name` is the value that requests and records use, as "THREE"; `description` is for readers. */
export type SchoolClass = { name: string; description?: string };

export const getEnableClassList = ask(
  () => ({ url: Apis.GetEnableClassList, credentials: true }),
  (contents) => readPlainList<SchoolClass>(contents, ({ name }) => name),
);
