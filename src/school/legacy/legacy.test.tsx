import { screen } from '@testing-library/react-native';
import { actAs } from '@/core/session/acting';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { Admins } from './Admins';
import { InstituteDashboard } from './InstituteDashboard';

test('somebody whose invitation was cancelled is asked again, without a number; a failure is told', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('Admins', Admins, { account: 'institute' });
  backend.misbehave('/institute/admin/add', { status: 503 }, 1);
  await press('Invite Gerard Dsouza');
  await press('Yes');
  await press('OK');
  await press('Yes');
  const [failed, sent] = backend.requestsTo('/institute/admin/add');
  expect([failed?.status, sent?.status]).toEqual([503, 201]);
  expect(sent?.body).not.toHaveProperty('mobile');
  expect(screen.getByRole('button', { name: 'Remove Gerard Dsouza' })).toBeOnTheScreen();
});

test.each([
  ['INSTITUTE', 'Faculty', 9],
  ['FACULTY', 'Analytics', 3],
] as const)('the menu of %s leads to "%s"', async (type, entry, count) => {
  const { route } = await renderScreen('InstituteDashboard', InstituteDashboard, {
    account: 'linked',
    prepare: () => actAs({ type, id: 'own', userId: 'own' }),
  });
  // The first button leads back.
  expect(screen.getAllByRole('button')).toHaveLength(count + 1);
  await press(entry);
  expect(route()).toMatchObject({ name: 'OpenFromWeb', params: { title: entry } });
});
