import { type RecordChange, withChange, withoutChange } from './recordChanges';

const post = { id: '1', postType: 'POST', description: 'A walk by the river' };
const other = { ...post, id: '2' };

test('a deleted record leaves every list that holds it, and nothing else changes', () => {
  const gone = { kind: 'post', id: '1' } as const;
  const comment = { id: '1', userComment: 'Lovely' };
  expect(withChange({ items: [other, post], nested: { posts: [post] }, comments: [comment] }, gone)).toEqual({
    items: [other],
    nested: { posts: [] },
    comments: [comment],
  });
  const untouched = { items: [other] };
  expect(withChange(untouched, gone)).toBe(untouched);
});

test('a forum or project is known as the backend sends it, too', () => {
  const forum = { id: '1', userName: 'Mira', communityCategory: 'ART' };
  const project = { id: '1', projectId: 'p', communityCategory: 'ART' };
  expect(withChange([forum, project], { kind: 'forum', id: '1' })).toEqual([project]);
  expect(withChange([forum, project], { kind: 'project', id: '1' })).toEqual([forum]);
});

test('what is taken back leaves the other changes of the record, and gives each copy its own value again', () => {
  const like: RecordChange = { kind: 'post', id: '1', fields: { likesCount: 7 } };
  const comment: RecordChange = { kind: 'post', id: '1', fields: { commentCount: 3 } };
  const copies = [6, 5].map((likesCount) => ({ ...post, likesCount, commentCount: 2 }));
  const changed = withChange(withChange(copies, like), comment);
  const withoutLike = withoutChange(changed, like);
  expect(withoutLike).toEqual(copies.map((copy) => ({ ...copy, commentCount: 3 })));
  expect(withoutChange(withoutLike, comment)).toEqual(copies);
});
