import { isRecord, readList, readRecord, withPlainFields } from '@/core/api/contents';
import type { Reactable } from './posts';

/** A titled discussion in a community. What an account may do with it is told for the account that asked. */
export type Forum = Reactable & {
  /** Tells a forum from the other records that have an id. */
  entityType: 'FORUM';
  /** Opens the forum, also in the web app. */
  slug?: string;
  title?: string;
  /** HTML. */
  description?: string;
  /** Who began it. */
  userName?: string;
  /** That person's picture. */
  attachmentUrl?: string;
  createTime?: number | string;
  /** The key of the community, as "SCIENCE_CLUB". */
  communityCategory?: string;
  /** The topic. */
  category?: string;
  /** The address of the news article that it discusses. */
  redirectionUrl?: string;
  commentCount?: number;
  commentAllolwed?: boolean;
  canReact?: boolean;
  canEdit?: boolean;
  canDelete?: boolean;
  canReport?: boolean;
  // In an institute's summary.
  participationType?: string;
  visibility?: string;
  status?: string;
};

type SentForum = Omit<Forum, 'attachmentUrl'> & { attachment?: { attachmentUrl?: string } };

const fromSent = ({ attachment, ...forum }: SentForum): Forum => ({
  ...withPlainFields({ ...forum, attachmentUrl: isRecord(attachment) ? attachment.attachmentUrl : undefined }),
  entityType: 'FORUM',
});

export const readForums = (contents: unknown) =>
  readList<SentForum>(contents, ({ id }) => id, ['attachment']).map(fromSent);

export function readForum(contents: unknown) {
  const forum = readRecord<SentForum>(contents, ({ id }) => id);
  return forum && fromSent(forum);
}
