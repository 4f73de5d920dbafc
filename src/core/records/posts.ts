import { isRecord, listIn, readList, readPlainList, readRecord, readTexts, withPlainFields } from '@/core/api/contents';
import type { UserKind } from '@/core/constants';

export type ReactionKind = 'LIKE' | 'CELEBRATE' | 'LOVE' | 'SUPPORT' | 'INSIGHTFUL' | 'SAD';

/** How one account has reacted. */
export type Reaction = { liked: boolean; likeEvent: ReactionKind | '' };

/** A post, comment or reply. `liked` and `likeEvent` are those of the account that the record was read for. */
export type Reactable = {
  id: string;
  liked?: boolean;
  likesCount?: number;
  likeEvent?: ReactionKind | '';
  /** What the user has changed since the record was read, by the account that reacted. */
  changedReactions?: Partial<Record<string, Reaction>>;
};

/** One file of a post. */
export type PostAttachment = {
  id?: string | number;
  attachmentUrl?: string;
  /** "COVER_IMAGE" is an article's. */
  attachmentType?: 'IMAGE' | 'COVER_IMAGE' | 'VIDEO' | 'PDF';
  /** Of a document. */
  title?: string;
  /** A document's pages as pictures. */
  relatedImages?: string[];
  /** The address of the document itself. */
  pdfDownloadableImage?: string;
};

/** A post of the community. What an account may do with it is told for the account that asked. */
export type Post = Reactable & {
  /** Tells a post from the other records that have an id. */
  entityType: 'POST';
  /** Opens the post, also in the web app. */
  slug?: string;
  /** The author's account. */
  userId?: string;
  /** The author's kind of account. */
  userType?: string;
  username?: string;
  profileImageurl?: string;
  createTime?: number | string;
  /** The key of the community, as "SCIENCE_CLUB". */
  communityCategory?: string;
  /** The topic. */
  category?: string;
  /** Old posts are of kind "images" or "video". Some come without one. */
  postType?: 'POST' | 'ARTICLE' | 'images' | 'video';
  /** Of a "POST"; without it there is only text. */
  attachmentType?: 'IMAGE' | 'VIDEO' | 'PDF';
  attachmentIds: PostAttachment[];
  /** The author's class and school, where the post tells them. */
  studentClass?: string;
  instituteName?: string;
  /** Of an old post. */
  images: PostAttachment[];
  video?: string;
  /** Of an article. */
  title?: string;
  /** HTML in an article, else plain text. */
  description?: string;
  /** The still picture of a video. */
  thumbnail?: string;
  commentCount?: number;
  commentAllolwed?: boolean;
  canEdit?: boolean;
  canDelete?: boolean;
  canReport?: boolean;
  postVisibility?: 'ANYONE' | 'PENDING_APPROVAL' | 'BLOCKED';
  /** Saved by the account that asked. */
  featuredPost?: boolean;
  /** May be collected for the school magazine. */
  applicableForSaveMagazine?: boolean;
  saveMagazineEntity?: boolean;
  /** A school's own post that everybody can see. */
  globalvisibility?: boolean;
  instituteId?: string;
  /** Of the author's own pending post: it may be changed and handed in again. */
  appealAllowed?: boolean;
  /** Of a post that waits for approval: something was decided on it before. */
  historyExists?: boolean;
};

export type Reply = Reactable & {
  /** HTML. */
  userComment: string;
  username?: string;
  profileImage?: string;
  time?: number | string;
  /** The account that asked may edit and delete it. */
  edit?: boolean;
};

export type Comment = Reply & { replies: Reply[] };

/** An account as which somebody may post, react and comment. */
export type PostAsIdentity = {
  userId: string;
  instituteId?: string;
  name?: string;
  type?: UserKind;
  profileImage?: string;
};

/** What a community is about. */
export type CommunityInfo = {
  name?: string;
  /** Without it, every community. */
  slug?: string;
  /** Empty for every community. */
  title?: string;
  /** Of the icon, as SVG or picture. */
  imageUrl?: string;
  shortDescription?: string;
};

const readAttachments = (contents: unknown): PostAttachment[] =>
  readList<PostAttachment>(listIn(contents), isRecord, ['relatedImages']).map((attachment) => ({
    ...withPlainFields(attachment),
    relatedImages: readTexts(listIn(attachment.relatedImages)),
  }));

const withFiles = (post: Post): Post => ({
  ...withPlainFields(post),
  entityType: 'POST',
  attachmentIds: readAttachments(post.attachmentIds),
  images: readAttachments(post.images),
});

export const readPosts = (contents: unknown) =>
  readList<Post>(contents, ({ id }) => id, ['attachmentIds', 'images']).map(withFiles);

export function readPost(contents: unknown) {
  const post = readRecord<Post>(contents, ({ id }) => id);
  return post && withFiles(post);
}

const withText = <Entry extends Reply>(entry: Entry): Entry => ({
  ...withPlainFields(entry),
  userComment: String(entry.userComment ?? ''),
});

const readReplies = (contents: unknown) => readPlainList<Reply>(contents, ({ id }) => id).map(withText);

export const readComments = (contents: unknown): Comment[] =>
  readList<Comment>(contents, ({ id }) => id, ['replies']).map((comment) => ({
    ...withText(comment),
    replies: readReplies(listIn(comment.replies)),
  }));
