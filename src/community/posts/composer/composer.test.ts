import { communityMemberDefaultInstituteId } from '@/core/constants';
import type { StoredSession } from '@/core/session';
import type { PostPermission } from '@/core/session/posting';
import type { PickedFile } from '@/device/pickFile';
import type { PostPlace } from './api';
import { hasOptions, type Picked, placeChoice, postTarget } from './authorRules';
import { type FileKind, refusalOfFiles, type Upload, withoutFile } from './fileRules';
import { emptyPost, pendingNotice, postErrors, postRequest } from './postRules';

const student: StoredSession = {
  user: { type: 'CANDIDATE', userId: 'student', instituteId: 'lakeside' },
  previousUser: null,
};
const open: PostPlace = { userId: 'reader', name: 'Riya', categoryMap: ['ART'], topicMap: ['FUN'] };
const riverbend: PostPlace = {
  instituteId: 'riverbend',
  name: 'Riverbend School',
  userId: 'ann',
  categoryMap: ['SCIENCE', 'ART'],
  topicMap: ['EVENTS', 'FUN'],
};
const lakeside: PostPlace = { ...riverbend, instituteId: 'lakeside', userId: 'ben', categoryMap: [] };
const places = [open, riverbend, lakeside];
const inRiverbend = placeChoice(riverbend).value;

test('only a place without an institute is the community', () => {
  expect(places.map((place) => placeChoice(place).label)).toEqual([
    'Community',
    'Riverbend School',
    'Riverbend School',
  ]);
});

test.each<[string, PostPlace[], Picked, boolean, (string | boolean | undefined)[]]>([
  // [account, institute, community, topic, reviewing institute, may post]
  ['first of all', places, {}, false, ['reader', communityMemberDefaultInstituteId, 'ART', 'FUN', 'lakeside', true]],
  ['own school', places, {}, true, ['ben', 'lakeside', '', 'EVENTS', 'lakeside', true]],
  ['own school, not there', [riverbend], {}, true, ['ann', 'riverbend', 'SCIENCE', 'EVENTS', 'riverbend', true]],
  ['picked', places, { place: inRiverbend }, true, ['ann', 'riverbend', 'SCIENCE', 'EVENTS', 'riverbend', true]],
  [
    'keys that the place has, and has not',
    places,
    { place: inRiverbend, community: 'ART', topic: 'HISTORY' },
    false,
    ['ann', 'riverbend', 'ART', 'EVENTS', 'riverbend', true],
  ],
  ['no place', [], {}, false, ['student', 'student', '', '', 'lakeside', true]],
  ['no place for a picked role', [], { role: 'admin' }, false, ['student', 'student', '', '', 'lakeside', false]],
])('where a post goes: %s', (_, given, picked, murmo, expected) => {
  const target = postTarget(given, picked, student, murmo);
  const { userId, instituteId, communityCategory, category, reviewerId, mayPost } = target;
  expect([userId, instituteId, communityCategory, category, reviewerId, mayPost]).toEqual(expected);
});

test.each<[PostPermission, PostPermission | undefined, 'INSTITUTE' | 'CANDIDATE', boolean]>([
  [{ candidate: true }, undefined, 'CANDIDATE', false],
  [{ candidate: true }, { faculty: true }, 'CANDIDATE', false],
  [{ candidate: true }, { candidate: true }, 'CANDIDATE', true],
  [{ faculty: true }, undefined, 'CANDIDATE', true],
  [{}, undefined, 'INSTITUTE', true],
])('more than posts with %j, projects %j, as %s: %s', (permission, projects, kind, expected) => {
  expect(hasOptions(permission, projects, kind)).toBe(expected);
});

const MEGABYTE = 1024 * 1024;
const file = (type: string, size = 1): PickedFile => ({ uri: 'file:///one', name: 'one', type, size });

test.each<[FileKind, PickedFile[], RegExp | undefined]>([
  ['IMAGE', [file('image/png'), file('image/heic', 2 * MEGABYTE)], undefined],
  ['IMAGE', [file('application/octet-stream')], undefined],
  ['IMAGE', [file('image/png'), file('image/png', 2 * MEGABYTE + 1), file('image/webp')], /2 MB or smaller/],
  ['IMAGE', [file('image/png'), file('image/webp')], /Only JPG/],
  ['THUMBNAIL', [file('application/pdf')], /Only JPG/],
  ['VIDEO', [file('video/mp4', 10 * MEGABYTE)], undefined],
  ['VIDEO', [file('video/mp4', 10 * MEGABYTE + 1)], /equal to 10 MB/],
  ['PDF', [file('application/pdf', 2 * MEGABYTE + 1)], /2 MB or smaller/],
  ['PDF', [file('image/png')], /Only PDF/],
])('%s of %j', (kind, files, expected) => {
  const refusal = refusalOfFiles(kind, files);
  if (expected) expect(refusal).toMatch(expected);
  else expect(refusal).toBeUndefined();
});

const upload = (kind: FileKind, id: string, more: Partial<Upload> = {}): Upload => ({
  key: id,
  kind,
  file: file(''),
  state: 'stored',
  share: 1,
  id,
  ...more,
});

const document = { images: [{ id: 'page' }], pdf: { id: 'pdf' } };
const pdf = upload('PDF', '1', { id: undefined, document });

test.each<[string, Upload[], object]>([
  ['text', [], {}],
  ['pictures', [upload('IMAGE', 'a'), upload('IMAGE', 'b')], { attachmentIds: ['a', 'b'], attachmentType: 'IMAGE' }],
  ['a video', [upload('VIDEO', 'a')], { attachmentIds: ['a'], attachmentType: 'VIDEO' }],
  [
    'a video with its picture',
    [upload('VIDEO', 'a'), upload('THUMBNAIL', 'b')],
    { attachmentIds: ['a'], attachmentType: 'VIDEO', thumbnail: 'b' },
  ],
  ['a document', [pdf], { fileUploadRequest: { ...document, title: ' Plan', type: 'PDF' } }],
])('a post of %s', (_, uploads, expected) => {
  const target = postTarget(places, { place: inRiverbend }, student, false);
  expect(postRequest({ text: ' Hello ', title: ' Plan', uploads }, target)).toEqual({
    userId: 'ann',
    instituteId: 'riverbend',
    category: 'EVENTS',
    communityCategory: 'SCIENCE',
    description: 'Hello',
    postType: 'POST',
    postVisibility: 'ANYONE',
    ...expected,
  });
});

test.each([
  ['nothing', emptyPost, ['text']],
  ['blanks, and a document without a title', { text: ' ', title: ' ', uploads: [pdf] }, ['text', 'title']],
  ['a running upload', { ...emptyPost, text: 'a', uploads: [upload('IMAGE', 'a', { state: 'running' })] }, ['uploads']],
  ['all there', { text: 'a', title: 'b', uploads: [pdf] }, []],
] as const)('what is wrong with %s', (_, values, expected) => {
  const errors = Object.entries(postErrors({ ...values, uploads: [...values.uploads] }));
  expect(errors.flatMap(([name, error]) => (error ? [name] : []))).toEqual(expected);
});

test('a video takes its picture with it, a picture nothing', () => {
  const uploads = [upload('VIDEO', 'a'), upload('THUMBNAIL', 'b')];
  expect(uploads.map((each) => withoutFile(uploads, each).length)).toEqual([0, 1]);
});

test('an institute sees its post at once, unless posts are reviewed', () => {
  expect(pendingNotice(false, 'FACULTY')).toBeUndefined();
  expect(pendingNotice(true, 'FACULTY')).toMatch(/under review/);
  expect(pendingNotice(false, 'CANDIDATE')).toMatch(/pending review/);
  expect(pendingNotice(true, 'CANDIDATE')).toMatch(/under review/);
});
