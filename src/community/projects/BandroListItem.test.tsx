/*
 * Checks what a project's list item shows and where pressing it leads, with projects passed
 * through readProjects first.
 */
import { screen } from '@testing-library/react-native';
import { communityMemberDefaultInstituteId } from '@/core/constants';
import { readProjects } from '@/core/records/projects';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { BandroListItem } from './BandroListItem';

/**
 * The sent fields are spread last, so a test can override the defaults. The throw also narrows the
 * item's type, since the reader may give an empty list.
 */
const draw = async (sent: object) => {
  const [item] = readProjects([{ projectId: 'p1', title: 'Kites', instituteName: 'Riverbend School', ...sent }]);
  if (!item) throw new Error('Not read');
  const { route } = await renderScreen('BandroList', () => <BandroListItem item={item} requestingUserId="me" />);
  return { item, route };
};

// Up to four people are all pictured. Beyond that three are, and the rest are counted: 5 - 3 gives
// +2, and 12 - 3 gives +9.
test.each([
  [4, null],
  [5, '+2'],
  [12, '+9'],
])('of %i participants, those without a picture are counted: %s', async (count, rest) => {
  await draw({ userList: Array.from({ length: count }, () => ({ profileImage: null })) });
  // The plus sign and the number are separate children of the Text, hence the join.
  expect(screen.queryByText(/^\+/)?.props.children.join('') ?? null).toBe(rest);
});

test("a school's project tells its school and class, and opens", async () => {
  const { item, route } = await draw({ instituteId: 'school', studentclass: 'TWELVEONWARDS', country: ['India'] });
  screen.getByText('Riverbend School');
  screen.getByText('12 Onwards');
  expect(screen.queryByText('India')).toBeNull();
  await press('Kites');
  expect(route()).toEqual({ name: 'BandroDetails', params: { item, requestingUserId: 'me' } });
});

// Two countries are sent, but only the first is shown.
test('a project of the open community tells its country', async () => {
  await draw({ instituteId: communityMemberDefaultInstituteId, studentclass: 'SIX', country: ['India', 'Nepal'] });
  screen.getByText('India');
  expect(screen.queryByText('Riverbend School')).toBeNull();
});
