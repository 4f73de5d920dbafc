import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { store, useAppSelector } from '@/core/store';
import { latestList } from '@/core/store/newsLists';
import { renderScreen } from '@/testing/renderScreen';
import { Overlay } from '@/ui/Overlay';
import { OverlayHost } from '@/ui/OverlayHost';
import { ScreenBoundary } from './ScreenBoundary';

function Headlines() {
  const articles = useAppSelector((state) => state.latest.data);
  return articles.map(({ _id, header }) => <Text key={_id}>{header?.toUpperCase()}</Text>);
}

test('data that cannot be drawn cost the screen only until somebody tries again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await renderScreen('LatestListScreen', () => (
    <ScreenBoundary>
      <Headlines />
    </ScreenBoundary>
  ));
  const show = (header: unknown) =>
    act(() => void store.dispatch(latestList.success(JSON.parse(JSON.stringify([{ _id: '1', header }])))));
  show({ not: 'a text' });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  show('Otters');
  expect(screen.getByText('OTTERS')).toBeTruthy();
});

function Contents() {
  const [failed, setFailed] = useState(false);
  if (failed) throw new Error('Not drawn');
  return <Text onPress={() => setFailed(true)}>Dialog of {useRoute().name}</Text>;
}

test('a dialog that cannot be drawn costs its screen, and nothing of the app around it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await renderScreen('Terms', () => (
    <OverlayHost>
      <ScreenBoundary>
        <Text>Screen</Text>
        <Overlay visible label="">
          <Contents />
        </Overlay>
      </ScreenBoundary>
      <Text>Tabs</Text>
    </OverlayHost>
  ));
  fireEvent.press(screen.getByText('Dialog of Terms'));
  expect(screen.getByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  expect(screen.queryByText('Screen')).toBeNull();
  expect(screen.getByText('Tabs')).toBeOnTheScreen();
});
