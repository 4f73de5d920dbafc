import type { CategoryKey, TopicKey } from '../data/community/categories';
import type { Attachment } from '../files';

export type PostVisibility = 'ANYONE' | 'PENDING_APPROVAL' | 'BLOCKED';

export type PostAttachment = Attachment & {
  /** Of a document: its pages as pictures, and the file itself. */
  relatedImages?: string[];
  pdfDownloadableImage?: string;
};

export type Post = {
  id: string;
  slug: string;
  userId: string;
  instituteId: string;
  /** Hidden from the global community. */
  schoolOnly?: boolean;
  communityCategory: CategoryKey;
  category: TopicKey;
  /** The project it was written for. */
  entityId?: string;
  postType: 'POST' | 'ARTICLE' | 'images' | 'video';
  attachmentType?: string;
  attachmentIds: PostAttachment[];
  /** Of the older kinds. */
  images?: { attachmentUrl: string }[];
  video?: string;
  title?: string;
  description: string;
  thumbnail?: string;
  /** Of a student in the spotlight, whom somebody else may write about. */
  studentClass?: string;
  createTime: number;
  postVisibility: PostVisibility;
  commentAllowed: boolean;
  removed?: boolean;
};

export type Comment = {
  id: string;
  /** The post or forum it is about. */
  entityId: string;
  /** Of a reply: the comment it answers. */
  parentId?: string;
  userId: string;
  userComment: string;
  time: number;
};

export const reactionKinds = ['LIKE', 'CELEBRATE', 'LOVE', 'SUPPORT', 'INSIGHTFUL', 'SAD'];

/** Who has reacted how, by the id of the post, forum, comment or reply; the newest last. */
export class Reactions {
  private readonly entities = new Map<string, Map<string, string>>();

  of(entityId: string) {
    const found = this.entities.get(entityId) ?? new Map<string, string>();
    this.entities.set(entityId, found);
    return found;
  }

  /** What a record tells of them, to the account that asks. */
  figures(entityId: string, userId: string | undefined) {
    const reactions = this.of(entityId);
    const likeEvent = reactions.get(userId ?? '');
    return { likesCount: reactions.size, liked: likeEvent !== undefined, likeEvent };
  }
}

export type MemberType = 'ADMIN' | 'MENTOR' | 'USER';
export type Membership = { communityCategory: CategoryKey; userId: string; memberType: MemberType };

export const reportReasons = [
  'INAPPROPRIATE_ABUSIVE_OR_OFFENSIVE_CONTENT',
  'CONTENT_PROMOTING_VIOLENCE_OR_TERRORISM',
  'FAKE_SPAM_OR_SCAM',
  'ACCOUNT_MAY_BE_HACKED',
  'DEFAMATION_TRADEMARK_OR_COPYRIGHT_VIOLATION',
  'HARASSMENT_OR_THREAT',
  'IMPERSONATING_SOMEONE',
  'VIOLATES_TERMS_OF_USE',
  'OTHERS',
];

/** A post or forum with the complaints about it; it is listed also when the entry itself is gone. */
export type ReportedEntity = {
  entityId: string;
  entityType: 'POST' | 'FORUM';
  slug: string;
  instituteId: string;
  authorId: string;
  /** The newest first. */
  reports: { userId: string; reason: string; description?: string; createTime: number }[];
  status: 'INITIATED' | 'ACTION_TAKEN_AND_DELETED' | 'ACTION_TAKEN_AND_DECLINED';
  /** Who removed it or ignored the reports. */
  actorId?: string;
};
