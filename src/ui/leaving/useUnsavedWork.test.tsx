import { useNavigation } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { press, pressBackKey } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { TextField } from '../form/TextField';
import { useForm } from '../form/useForm';
import { ProfileHeader } from '../ProfileHeader';
import { useUnsavedWork } from './useUnsavedWork';

const QUESTION = 'Are you sure you want to go back?';

function Form() {
  const navigation = useNavigation();
  const form = useForm({ empty: { name: 'Mira' }, errorsOf: () => ({}), send: async () => {}, onSent: () => {} });
  useUnsavedWork(form.isChanged);
  return (
    <>
      <ProfileHeader title="Form" goBack={() => navigation.navigate('Landing')} />
      <TextField label="Name" {...form.text('name')} />
    </>
  );
}

test('every way back asks about what was changed, and about nothing that was put back', async () => {
  const { route } = await renderScreen('Tax', Form);
  fireEvent.changeText(screen.getByLabelText('Name'), 'Miro');
  pressBackKey();
  expect(screen.getByText(QUESTION)).toBeOnTheScreen();
  await press('No');
  await press('Back');
  expect(screen.getByText(QUESTION)).toBeOnTheScreen();
  await press('No');

  fireEvent.changeText(screen.getByLabelText('Name'), 'Mira');
  await press('Back');
  expect(route().name).toBe('Landing');
});
