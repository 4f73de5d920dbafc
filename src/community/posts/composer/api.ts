import { ask, askForAny } from '@/core/api/ask';
import { isRecord, readList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { Transfer } from '@/core/api/sendRequest';
import { fileRequest } from '@/core/api/uploadFile';
import { type Contact, type PostPermission, readPermission } from '@/core/session/posting';
import type { PickedFile } from '@/device/pickFile';

export type PostRole = keyof PostPermission;

/** In which roles a contact may start projects. */
export const getProjectPermissionCheck = ask(
  (contact: Contact) => ({ url: Apis.GetProjectPermissionCheck(contact), credentials: true }),
  readPermission,
);

/** Where a role may post. */
export type PostPlace = {
  /** Missing for the open community. */
  instituteId?: string;
  name?: string;
  /** The account that posts there. */
  userId: string;
  /** Keys of its communities. */
  categoryMap: string[];
  /** Keys of its topics. */
  topicMap: string[];
};

const keysIn = (value: unknown) => readTexts(Array.isArray(value) ? value : []);

export const getPostInList = askForAny(
  (request: Contact & { type: Uppercase<PostRole> }) => ({ url: Apis.GetPostInList(request), credentials: true }),
  (contents): PostPlace[] =>
    readList<PostPlace>(contents, ({ userId }) => userId, ['categoryMap', 'topicMap']).map((place) => ({
      ...place,
      categoryMap: keysIn(place.categoryMap),
      topicMap: keysIn(place.topicMap),
    })),
);

/** What the backend made of a document. It goes back with the post as it came. */
export type ConvertedDocument = { images?: unknown; pdf?: unknown };

export type CreatePostRequest = {
  userId: string | undefined;
  instituteId: string | undefined;
  /** The topic. */
  category: string;
  communityCategory: string;
  description: string;
  postType: 'POST';
  postVisibility: 'ANYONE';
  /** The project that it is written for. */
  entityId?: string;
  attachmentIds?: string[];
  attachmentType?: 'IMAGE' | 'VIDEO';
  fileUploadRequest?: ConvertedDocument & { title: string; type: 'PDF' };
  /** The id of a video's still picture. */
  thumbnail?: string;
};

/** Gives the slug of the new post. */
export const createCommunityPost = ask(
  (body: CreatePostRequest) => ({
    method: 'POST',
    url: Apis.CreateCommunityPost,
    success: 201,
    body,
    credentials: true,
  }),
  (contents) => (typeof contents === 'string' ? contents : ''),
);

/** Uploads a document, of which the backend makes pictures of its pages. */
export const convertPDF = ask(
  (file: PickedFile, userId: string, transfer: Transfer) =>
    fileRequest(Apis.ConvertPDFToImage, ['file', file], { attachmentType: 'PDF', userId }, transfer),
  (contents): ConvertedDocument => {
    if (!isRecord(contents)) throw new Error('The reply has no document');
    return contents;
  },
);
