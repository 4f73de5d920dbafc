import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { client } from '@/core/api/client';
import { ContactUs } from './ContactUs';

const Stack = createNativeStackNavigator();

const texts = {
  'First Name': 'Asha',
  'Last Name': 'Rao',
  'Email ID': 'asha@school.in',
  'Phone Number': '9876500001',
  Message: 'Hello',
};
const typed = () => Object.keys(texts).map((label) => screen.getByLabelText(label).props.value);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a form that was not taken says why and keeps its text, one that was taken is emptied', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest
    .spyOn(client, 'request')
    .mockRejectedValueOnce(new Error('Network Error'))
    .mockResolvedValueOnce({ data: { statusCode: 200, message: '<p>Not now</p>' } })
    .mockResolvedValueOnce({ data: { statusCode: 201 } });
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="ContactUs" component={ContactUs} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (const [label, text] of Object.entries(texts)) fireEvent.changeText(screen.getByLabelText(label), text);

  for (const reason of ['Your request could not be sent. Please try again.', 'Not now']) {
    press('Submit');
    await screen.findByText(reason);
    press('Close');
    expect(typed()).toEqual(Object.values(texts));
  }

  press('Submit');
  await screen.findByText(/submitted successfully/);
  expect(typed()).toEqual(['', '', '', '', '']);
});
