import type { Forum } from '@/core/records/forums';
import { keyInWords, toProperCase } from '@/core/text/wording';

/** What the summary says of a forum, beside its title. */
export const summaryFields = (forum: Forum): [label: string, value: string][] => [
  ['Community: ', keyInWords(forum.communityCategory)],
  ['Topic: ', keyInWords(forum.category)],
  ['Comments: ', String(forum.commentCount ?? 0)],
  ['Participants: ', keyInWords(forum.participationType)],
  ['Visibility: ', toProperCase(forum.visibility)],
  ['Created by: ', forum.userName ?? ''],
  ['Status: ', toProperCase(forum.status)],
];
