import { defaultProductLogo } from '@/core/constants';
import type { ReactionKind } from '@/core/records/posts';

const reactionIcons: Readonly<Record<ReactionKind | '', string>> = {
  '': '',
  LIKE: 'icoLike',
  CELEBRATE: 'icoCelebrate',
  LOVE: 'icoLove',
  SUPPORT: 'icoSupport',
  INSIGHTFUL: 'icoInsightful',
  SAD: 'icoSad',
};

/** The glyph of a reaction; empty when there is none, or a backend has a kind that the app does not know. */
export const userReactionIcon = (kind: ReactionKind | '' = '') => reactionIcons[kind] ?? '';

type IllustratedPost = {
  attachmentIds?: { attachmentType?: string; attachmentUrl?: string | null; relatedImages?: string[] | null }[] | null;
  thumbnail?: string | null;
};

/** The picture that stands for a post, taken from its first attachment. */
export function getThumbnail(post: IllustratedPost | null | undefined) {
  const attachment = post?.attachmentIds?.[0];
  const pictures: Partial<Record<string, string | null>> = {
    IMAGE: attachment?.attachmentUrl,
    COVER_IMAGE: attachment?.attachmentUrl,
    PDF: attachment?.relatedImages?.[0],
    VIDEO: post?.thumbnail,
  };
  return pictures[attachment?.attachmentType ?? ''] || defaultProductLogo;
}
