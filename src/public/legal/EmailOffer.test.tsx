import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { client } from '@/core/api/client';
import { auth_service } from '@/core/session';
import { EmailOffer } from './EmailOffer';

const OFFER = { name: 'Email this Content' };
const sent: string[] = [];
let sendReply: object;

beforeEach(async () => {
  sent.length = 0;
  await auth_service.updateUserData({ userId: '', id: 'school-1' });
  jest.spyOn(client, 'request').mockImplementation(async ({ url = '' }) => {
    if (!url.includes('/send-email')) return { data: { status: '200 OK', body: true } };
    sent.push(url);
    return { data: sendReply };
  });
});

test.each([
  [{ status: '200 OK' }, 'Privacy Policy email delivered successfully.'],
  [{ status: '500 INTERNAL_SERVER_ERROR' }, 'The Privacy Policy email could not be sent. Please try again.'],
])('a reply of %o is reported as "%s"', async (reply, message) => {
  sendReply = reply;
  render(<EmailOffer />);

  fireEvent.press(await screen.findByRole('button', OFFER));
  fireEvent.press(screen.getByRole('button', { name: 'Yes, Send Email' }));
  // Still under way: nothing is asked a second time.
  fireEvent.press(screen.getByRole('button', OFFER));
  expect(screen.queryByText('Cancel')).toBeNull();

  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(sent).toEqual([expect.stringMatching(/\?userId=school-1$/)]);
  fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(screen.getByRole('button', OFFER)).toBeEnabled());
});

test('the back key closes the question and sends nothing', async () => {
  render(<EmailOffer />);
  fireEvent.press(await screen.findByRole('button', OFFER));
  fireEvent(screen.getByText('Cancel'), 'requestClose');
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(sent).toEqual([]);
});
