import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { ContactUs } from './ContactUs';

const CONTACT = '/contactus/create';

const texts = {
  'First Name': 'Asha',
  'Last Name': 'Rao',
  'Email ID': 'asha@school.in',
  'Phone Number': '9876500001',
  Message: 'Hello',
};
const typed = () => Object.keys(texts).map((label) => screen.getByLabelText(label).props.value);

test('a form that was not taken says why and keeps its text, one that was taken is emptied', async () => {
  const { backend } = await renderScreen('ContactUs', ContactUs);
  for (const [label, text] of Object.entries(texts)) fireEvent.changeText(screen.getByLabelText(label), text);

  for (const [how, reason] of [
    [{ reply: null }, 'Your request could not be sent. Please try again.'],
    [{ reply: { statusCode: 200, message: '<p>Not now</p>' } }, 'Not now'],
  ] as const) {
    backend.misbehave(CONTACT, how);
    await press('Submit');
    expect(screen.getByText(reason)).toBeOnTheScreen();
    await press('Close');
    expect(typed()).toEqual(Object.values(texts));
  }

  backend.clear();
  await press('Submit');
  expect(screen.getByText(/submitted successfully/)).toBeOnTheScreen();
  expect(typed()).toEqual(['', '', '', '', '']);
});

test('a message is offered again only once it has failed', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, goBack } = await renderScreen('ContactUs', ContactUs);
  const leave = async () => {
    act(() => navigationRef.navigate('Landing'));
    await settled();
  };
  for (const [label, text] of Object.entries(texts)) fireEvent.changeText(screen.getByLabelText(label), text);
  backend.misbehave(CONTACT, { status: 500 });
  const answer = backend.hold(CONTACT);
  await press('Submit');
  await leave();
  await goBack();
  expect(typed()).toEqual(['', '', '', '', '']);
  await leave();
  await answer();
  expect(screen.getByRole('alert')).toHaveTextContent(/^Your message has not been sent/);
  await goBack();
  expect(typed()).toEqual(Object.values(texts));
});
