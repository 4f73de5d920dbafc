import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import type { AccountName } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { DashboardItem } from './DashboardItem';
import type { AccountMenuEntry } from './entries';

const onItemTap = jest.fn();

const draw = (entry: AccountMenuEntry, account?: AccountName) =>
  renderScreen('Profile', () => <DashboardItem {...entry} userType="CANDIDATE" onItemTap={onItemTap} />, { account });

test('a row opens its route under its own name', async () => {
  const { route } = await draw({ id: 1, icon: 'Account_Stroke', name: 'profile', path: 'StudentProfileEdit' });
  await press('Profile');
  expect(onItemTap).toHaveBeenCalled();
  expect(route()).toEqual({ name: 'StudentProfileEdit', params: { title: 'profile' } });
});

test('an entry without a route is still to come', async () => {
  await draw({ id: 1, name: 'Library' });
  await press('Library');
  expect(screen.getByText('Library Coming soon!!!')).toBeTruthy();
});

const murmo: AccountMenuEntry = {
  id: 9,
  icon: 'Community',
  name: 'Murmo',
  data: [{ id: 1, name: 'Forum', path: 'GlobalForum' }],
};

test.each<[string, AccountName, object]>([
  [
    'a student outside the committee reads the open forum',
    'candidate',
    { name: 'GlobalForum', params: { murmo: true } },
  ],
  ['everybody else reads that of the school', 'faculty', { name: 'ForumSummary' }],
])('%s', async (_, account, place) => {
  const { route } = await draw(murmo, account);
  await press('Murmo');
  await press('Forum');
  expect(route()).toEqual(place);
});
