/*
 * Turns a post into the author, headline, text and picture that a magazine prints. The author's
 * name is looked up among the community's members, and the first attachment alone decides which
 * picture is used.
 */
import type { Community } from '../community/community';
import type { Post } from '../community/records';
import { toPlainText } from '../community/summaries';
import { pictureAt } from '../documents';
import type { Files } from '../files';

/** Posts as a printed magazine has them. */
export function createContributions({ members }: Community, files: Files) {
  function pictureOf({ attachmentIds: [first], thumbnail }: Post) {
    // A video gives the post's thumbnail, anything else its first related image or, failing that,
    // its own address.
    const address = first?.attachmentType === 'VIDEO' ? thumbnail : (first?.relatedImages?.[0] ?? first?.attachmentUrl);
    return address && pictureAt(address, files);
  }

  return {
    toContribution: (post: Post) => ({
      author: members.find(post.userId)?.name,
      headline: post.title ?? (post.attachmentIds[0]?.relatedImages && post.attachmentIds[0].title),
      text: toPlainText(post.description),
      picture: pictureOf(post),
    }),
  };
}
