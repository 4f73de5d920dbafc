import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { BandroSummary } from './BandroSummary';

const SEND = '/backend/project/send-for-approval';

test('only "Completed" starts a completion, and the card tells of it once it was accepted', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('BandroSummary', BandroSummary, { account: 'institute' });
  const choose = async (status: string) => {
    await press('Status of Radio Riverbend: Published');
    // The buttons that open such a menu show the same word, but are called after their projects.
    const choice = screen.getAllByRole('button', { name: status }).find(({ props }) => !props.accessibilityLabel);
    fireEvent.press(choice);
    await settled();
  };

  await choose('Published');
  expect(backend.requestsTo('/faculty/active-list')).toHaveLength(0);

  const send = async () => {
    await choose('Completed');
    await press('Select Faculty: Select Faculty');
    await press('Nadia Rahman');
    await press('Continue');
    await press('Yes');
  };
  backend.misbehave(SEND, { status: 503 }, 1);
  await send();
  await press('Cancel');
  expect(screen.queryByText('Nadia Rahman')).toBeNull();

  await send();
  expect(screen.getByRole('button', { name: 'Status of Radio Riverbend: Completed' })).toBeDisabled();
  screen.getByText('Nadia Rahman');
});
