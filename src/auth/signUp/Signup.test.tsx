import { fireEvent, screen } from '@testing-library/react-native';
import { auth_service } from '@/core/session';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { Signup } from './Signup';

const texts = { 'First Name': 'Asha', 'Last Name': 'Rao', 'Phone Number': '9876500001', Password: 'Kites4all' };

test('a registration that is accepted after "Cancel" asks for no code and leaves nothing', async () => {
  const { backend, route } = await renderScreen('Signup', Signup);
  const answer = backend.hold('/individual/signup');
  for (const [label, text] of Object.entries(texts)) fireEvent.changeText(screen.getByLabelText(label), text);
  await press(/^I accept/, 'checkbox');
  await press('Sign Up');
  await press('Cancel');
  await answer();
  expect(backend.messages).toHaveLength(1);
  expect(route().name).toBe('Login');
  expect(screen.queryByLabelText('Code of 4 digits', { includeHiddenElements: true })).toBeNull();
  expect(await auth_service.getAuthToken()).toBeNull();
});
