import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { StudentSchool } from './StudentSchool';

const SCHOOLS = '/institute/active';

test('schools that could not be loaded can be asked for again where they are missed', async () => {
  const { backend } = await renderScreen('StudentSchool', StudentSchool, {
    prepare: ({ misbehave }) => misbehave(SCHOOLS, { reply: null }),
  });
  await press('Institute: Enter Your School Name');
  expect(screen.getByText('The list of schools could not be loaded.')).toBeOnTheScreen();

  // An entry that the app cannot show costs nobody the list.
  const schools = [null, { id: '1' }, { id: '2', name: 'hill school', city: 'Pune' }];
  backend.misbehave(SCHOOLS, { reply: { message: 'Success!', body: schools } });
  await press('Try again');
  await press('Hill School (Pune)');
  expect(screen.getByRole('button', { name: 'Institute: Hill School (Pune)' })).toBeOnTheScreen();
});
