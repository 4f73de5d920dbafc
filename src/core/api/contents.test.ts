import { contentsOf, hasOutcome, readCount, readOptions, readPlainList, readTexts } from './contents';
import { Refusal } from './refusal';
import type { AnyReply, Outcome } from './replies';

type Entry = { id?: string; name?: string };
const read = (contents: unknown) => readPlainList<Entry>(contents, ({ id }) => id);

test.each([
  ['entries without an id, and none at all', [null, {}, 'text', [], { id: '1' }], [{ id: '1' }]],
  ['fields that are null', [{ id: '1', name: null }], [{ id: '1' }]],
  ['nothing', null, []],
])('a list comes in without %s', (_, contents, expected) => {
  expect(read(contents)).toStrictEqual(expected);
});

test('a field that cannot be drawn costs the field, or the entry where it is the id', () => {
  const contents = [
    { id: '1', name: { en: 'Otters' } },
    { id: {}, name: 'Otters' },
  ];
  expect(readPlainList<Entry>(contents, ({ id }) => id)).toStrictEqual([{ id: '1' }]);
});

test('contents of another kind are a failed load', () => {
  expect(() => read({ id: '1' })).toThrow('Not a list');
});

test('numbers among texts are texts; of the options of a question none loses its place', () => {
  const contents = [null, 12, '', 'Otters', {}, 0, false, null, ''];
  expect(readTexts(contents)).toEqual(['12', 'Otters', '0', 'false']);
  expect(readOptions(contents)).toEqual(['', '12', '', 'Otters', '', '0', 'false']);
});

test.each([
  ['12', 12],
  [null, 0],
  ['many', 0],
  [{ count: 3 }, 0],
])('%j counts as %i', (contents, count) => {
  expect(readCount(contents)).toBe(count);
});

test.each([
  [{ statusCode: 200, body: 1 }, 1],
  [{ status: '200 OK', body: false }, false],
  [{ status: 200, data: 2 }, 2],
  [{ status: 200 }, null],
])('%j carries %p', (reply, contents) => {
  expect(contentsOf(reply)).toBe(contents);
});

test.each([
  [{ status: 500, data: [] }],
  [{ statusCode: 404 }],
  [{ status: 'FAILED' }],
  [{ status: 200, error: 'No' }],
  ['<html>'],
  [null],
  [undefined],
])('%j is no answer', (reply) => {
  expect(() => contentsOf(reply)).toThrow(Refusal);
});

test.each<[Outcome, AnyReply | { statusCode: string }, boolean]>([
  [201, { statusCode: 201, status: '201 CREATED' }, true],
  [201, { statusCode: '201' }, true],
  [201, { status: '201 CREATED' }, true],
  [201, { statusCode: 200, status: '200 OK' }, false],
  [200, { status: 200 }, true],
  ['202 ACCEPTED', { statusCode: 202 }, true],
  ['202 ACCEPTED', { statusCode: 202, status: 'FAILED' }, false],
  ['202 ACCEPTED', { status: '202 ACCEPTED', error: 'No' }, false],
  ['202 ACCEPTED', {}, false],
])('where %j is a success, %j is one: %p', (outcome, reply, isSuccess) => {
  expect(hasOutcome(outcome)(reply as AnyReply)).toBe(isSuccess);
});
