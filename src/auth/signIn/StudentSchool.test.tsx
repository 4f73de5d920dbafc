import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { client } from '@/core/api/client';
import { StudentSchool } from './StudentSchool';

const Stack = createNativeStackNavigator();

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('schools that could not be loaded can be asked for again where they are missed', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const schools = [null, { id: '1' }, { id: '2', name: 'hill school', city: 'Pune' }];
  jest
    .spyOn(client, 'request')
    .mockRejectedValueOnce(new Error('Network Error'))
    .mockResolvedValueOnce({ data: { message: 'Success!', body: schools } });
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="StudentSchool" component={StudentSchool} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  press('Institute: Enter Your School Name');
  await screen.findByText('The list of schools could not be loaded.');
  press('Try again');
  // An entry that the app cannot show costs nobody the list.
  fireEvent.press(await screen.findByText('Hill School (Pune)'));
  expect(screen.getByRole('button', { name: 'Institute: Hill School (Pune)' })).toBeTruthy();
});
