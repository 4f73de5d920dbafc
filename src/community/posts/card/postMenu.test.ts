import type { Post } from '@/core/records/posts';
import { postMenu } from './postMenu';

const nothing = () => {};
const actions = {
  edit: nothing,
  remove: nothing,
  report: nothing,
  save: nothing,
  saveForMagazine: nothing,
  accept: nothing,
  decline: nothing,
};
const own = { canEdit: true, canDelete: true };
const inMagazine = { applicableForSaveMagazine: true, saveMagazineEntity: true };

test.each<[Partial<Post>, Parameters<typeof postMenu>[2], string[]]>([
  [{ canReport: true }, {}, ['Report', 'Save']],
  [{ ...own, featuredPost: true }, {}, ['Edit', 'Delete', 'Unsave']],
  [{ ...own, featuredPost: true, postVisibility: 'PENDING_APPROVAL' }, {}, ['Edit', 'Delete']],
  [{ postVisibility: 'BLOCKED' }, {}, []],
  [{ postVisibility: 'PENDING_APPROVAL' }, { forApproval: true }, ['Accept', 'Decline']],
  [inMagazine, {}, ['Save']],
  [inMagazine, { murmo: true }, ['Save', 'Unsave For Magazine']],
])('%j, opened with %j, offers %j', (fields, place, labels) => {
  const post: Post = { id: 'post-1', entityType: 'POST', postType: 'POST', attachmentIds: [], images: [], ...fields };
  expect(postMenu(post, actions, place).map(({ label }) => label)).toEqual(labels);
});
