import dayjs from 'dayjs';
import type { Forum } from '@/core/store/forums';
import { convertUnderscoreToSpace } from '@/core/text/wording';

/** "TIPS_AND_TRICKS" becomes "Tips_and_tricks": the parts of a key are one word. */
const toProperCase = (text = '') => text.toLowerCase().replace(/\b\w/g, (start) => start.toUpperCase());

const inWords = (key: string | undefined) => convertUnderscoreToSpace(toProperCase(key));

function dayOf(time: Forum['createTime']) {
  const day = dayjs(time ?? null);
  return day.isValid() ? day.format('DD MMM YYYY') : '';
}

/** What the summary says of a forum, beside its title. */
export const summaryFields = (forum: Forum): [label: string, value: string][] => [
  ['Community: ', inWords(forum.communityCategory)],
  ['Topic: ', inWords(forum.category)],
  ['Comments: ', String(forum.commentCount ?? 0)],
  ['Participants: ', inWords(forum.participationType)],
  ['Visibility: ', toProperCase(forum.visibility)],
  ['Created by: ', forum.userName ?? ''],
  ['Status: ', toProperCase(forum.status)],
];

export const summaryDay = ({ createTime }: Forum): [label: string, value: string] => ['Date:', dayOf(createTime)];
