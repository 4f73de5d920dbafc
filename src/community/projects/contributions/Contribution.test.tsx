import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { press } from '@/testing/actions';
import type { AccountName } from '@/testing/connectBackend';
import { radioProject } from '@/testing/radioProject';
import { renderScreen } from '@/testing/renderScreen';
import type { MediaKind } from '../../posts/mediaKinds';
import { Contribution } from './Contribution';
import { countOf } from './countOf';
import { DocumentLinks } from './DocumentLinks';

function Page() {
  const [kind, setKind] = useState<MediaKind>('Images');
  return <Contribution project={radioProject} kind={kind} onKind={setKind} header={<View />} />;
}

test.each<[AccountName | undefined, string]>([
  [undefined, 'FeedDetailsUnauth'],
  ['candidate', 'FeedDetails'],
])('a contribution of the chosen kind opens for %s in %s', async (account, name) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, route } = await renderScreen('BandroDetails', Page, { account });
  backend.misbehave('/post/unauth/getNewsFeed', { status: 503 }, 1);
  await press(/^Posts/, 'tab');
  screen.getByText('The contributions could not be loaded.');

  await press('Try again');
  const [first] = screen.getAllByRole('button', { name: /^View More/ });
  await press(String(first?.props.accessibilityLabel));
  expect(route()).toMatchObject({ name, params: { projectTitle: 'Radio Riverbend' } });
});

test('the counts of one type add up, and those of other types count nowhere', () => {
  const rows = [
    { type: 'IMAGE', postCount: 3 },
    { type: 'FORUM', postCount: 4 },
    { type: 'IMAGE', postCount: 2 },
  ];
  expect([countOf('Images', rows), countOf('Posts', rows)]).toEqual([5, 0]);
});

test('a document opens only as a web page', async () => {
  const documents = [
    { type: 'GOOGLE_DOCS', link: 'https://docs.example/plan' },
    { type: 'GOOGLE_DRIVE', link: 'javascript:alert(1)' },
    { type: 'OTHER', link: 'https://other.example' },
  ];
  await renderScreen('BandroDetails', () => <DocumentLinks documents={documents} />);
  expect(screen.getAllByRole('link').map((link) => link.props.href)).toEqual(['https://docs.example/plan']);
});
