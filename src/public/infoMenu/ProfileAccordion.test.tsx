import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHost } from '@/ui/alert';
import { ProfileAccordion } from './ProfileAccordion';

test('a group opens in place, and an entry that is still to come says so', async () => {
  render(
    <NavigationContainer>
      <ProfileAccordion group={{ id: 4, title: 'Resources', data: [{ id: 12, name: 'Learning' }] }} />
      <AlertHost />
    </NavigationContainer>,
  );
  expect(screen.queryByText('Learning')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Resources', expanded: false }));
  fireEvent.press(screen.getByRole('button', { name: 'Learning' }));
  expect(await screen.findByText('Learning Coming soon!!!')).toBeTruthy();
});
