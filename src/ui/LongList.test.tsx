import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LongList } from './LongList';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const list = (data: string[]) => <LongList data={data} renderItem={({ item }) => <Text>{item}</Text>} />;

test('the size of an entry may arrive when the entry is gone', () => {
  const { rerender } = render(list(['first', 'second']));
  let cell = screen.getByText('second').parent;
  while (cell && !cell.props.onLayout) cell = cell.parent;
  const measured = cell?.props.onLayout;
  rerender(list(['first']));

  expect(() => measured({ nativeEvent: { layout: { x: 0, y: 0, width: 10, height: 10 } } })).not.toThrow();
});
