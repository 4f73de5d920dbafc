import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { store, useAppSelector } from '@/core/store';
import { latestList } from '@/core/store/newsLists';
import { renderScreen } from '@/testing/renderScreen';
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
