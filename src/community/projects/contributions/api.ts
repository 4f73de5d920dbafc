import { ask } from '@/core/api/ask';
import { readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { PostCountRow } from './contributionKinds';

/** How many posts there are for a project, by their types. */
export const getProjectPostCount = ask(
  (projectId: string) => ({ url: Apis.GetProjectPostCount(projectId) }),
  (contents) => readPlainList<PostCountRow>(contents, ({ type }) => type),
);
