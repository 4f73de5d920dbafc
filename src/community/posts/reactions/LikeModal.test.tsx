import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { createLike } from './api';
import { LikeModal } from './LikeModal';

const PEOPLE = '/like/getUsers/';
/** Nobody has reacted to it yet. */
const ID = 'post-1';

function Page() {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Text accessibilityRole="button" onPress={() => setVisible(true)}>
        Show
      </Text>
      <LikeModal visible={visible} onClose={() => setVisible(false)} entityId={ID} userId="user-erik" />
    </>
  );
}

const tabs = () => screen.getAllByRole('tab').map(({ props }) => props.accessibilityLabel ?? props['aria-label']);

test('each kind that somebody chose has a tab, which opens again as it was left', async () => {
  const { backend } = await renderScreen('Tax', Page, { account: 'linked' });
  jest.spyOn(console, 'warn').mockImplementation();
  const react = (userId: string, likeEvent: 'LOVE' | 'LIKE') =>
    createLike({ userId, entityId: ID, liked: true, likeEvent });
  await react('user-mira', 'LOVE');
  await react('user-jonas', 'LIKE');

  await press('Show');
  expect(tabs()).toEqual(['All', 'Like', 'Love']);
  screen.getByText('Jonas Solberg');

  // A new tab starts empty, also where its people cannot be read.
  backend.misbehave(PEOPLE, { status: 503 }, 1);
  await press('Love', 'tab');
  expect(screen.queryByText('Jonas Solberg')).toBeNull();
  await press('Try again');
  screen.getByText('Mira Solberg');

  await press('Close');
  await press('Show');
  expect(screen.getByRole('tab', { name: 'Love' })).toBeSelected();
  expect(screen.queryByText('Jonas Solberg')).toBeNull();
});
