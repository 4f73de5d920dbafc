import type { NavigationAction } from '@react-navigation/native';
import { connectBackend } from '@/testing/connectBackend';
import { fetchProfileItems, type InfoMenuEntry } from './fetchProfileItems';
import { entryTarget, isPlainHeading } from './rules';

const namesOf = (entries: InfoMenuEntry[] | undefined) => entries?.map((entry) => entry.name);

async function menu() {
  const groups = await fetchProfileItems();
  return (title: string) => groups.find((group) => group.title === title);
}

test('an unreachable backend takes only the categories from the menu', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  (await connectBackend()).disconnect();
  const group = await menu();
  expect(namesOf(group('Resources')?.data)).toEqual([
    'Blog',
    'Case Study',
    'User stories',
    'Learning',
    'Flash Cards',
    'Community Library',
    'Forum',
    'Project',
  ]);
  expect(namesOf(group('Help Center')?.data)).toEqual(['FAQ', 'Others', 'How to use', 'Media kit', 'Contact Us']);
});

test('fetched categories follow the page they belong to', async () => {
  await connectBackend();
  const group = await menu();
  expect(namesOf(group('Help Center')?.data)?.slice(0, 3)).toEqual([
    'FAQ',
    'Getting started',
    'Accounts and passwords',
  ]);
  expect(group('Resources')?.data[1]).toMatchObject({
    name: 'Classroom ideas',
    path: 'CommonWebview',
    webUrl: expect.stringMatching(/\/blogs\/category\/classroom-ideas$/),
    staticPage: true,
  });
});

const forum: InfoMenuEntry = { id: 1, name: 'Forum', path: 'GlobalForum' };
const library: InfoMenuEntry = { id: 1, name: 'Community Library', path: 'CommunityLibrary' };
const community: InfoMenuEntry = { id: 1, name: 'Community', path: 'Community' };
const others: InfoMenuEntry = { id: 1, name: 'Others', path: 'CommonWebview', webUrl: 'page', staticPage: true };

test.each<[string, InfoMenuEntry, boolean, NavigationAction['payload']]>([
  ['a web page', others, false, { name: 'CommonWebview', params: { url: 'page', title: 'Others', staticPage: true } }],
  ['the forum of a visitor', forum, false, { name: 'ForumUnauth' }],
  ['the forum of a user', forum, true, { name: 'GlobalForum', params: { murmo: false } }],
  ['the library of a visitor', library, false, { name: 'CommunityLibraryUnauth' }],
  ['the community of a visitor', community, false, { name: 'loginType', params: { filter: false, header: true } }],
  ['the community of a user', community, true, { routes: [{ name: 'HomeBase' }] }],
])('a tap opens %s', (_, entry, signedIn, payload) => {
  expect(entryTarget(entry, signedIn)?.payload).toMatchObject(payload ?? {});
});

test('entries without a route: a heading is silent, the others are still to come', () => {
  const learning = { id: 12, name: 'Learning' };
  expect([isPlainHeading({ id: 2, name: 'Others' }), isPlainHeading(others), isPlainHeading(learning)]).toEqual([
    true,
    false,
    false,
  ]);
  expect(entryTarget(learning, true)).toBeUndefined();
});
