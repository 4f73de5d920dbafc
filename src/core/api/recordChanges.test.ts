import { withChange } from './recordChanges';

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
