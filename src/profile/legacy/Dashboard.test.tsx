import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { Dashboard } from './Dashboard';

test.each([
  ['INDIVIDUAL', 'User Dashboard', 'IndividualProfileEdit'],
  ['FACULTY', 'Dashboard', 'StudentProfileEdit'],
] as const)('for %s it is the "%s"', async (userType, title, editor) => {
  const { route, goBack } = await renderScreen('Dashboard', Dashboard, { params: { userType } });
  expect(screen.getByRole('header', { name: title })).toBeTruthy();
  await press('Profile');
  expect(route()).toMatchObject({ name: editor, params: { title: 'profile' } });
  await goBack();
  // A row, though menus of other kinds have a group of nearly the same name.
  await press('Quiz Summary');
  expect(route()).toMatchObject({ name: 'CommonWebview', params: { title: 'Quiz Summary' } });
});
