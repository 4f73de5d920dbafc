import { act, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, Text } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { RemoteSvgIcon } from './RemoteSvgIcon';

const replies = new Map<string, (text: string) => void>();
const fetched = jest.spyOn(global, 'fetch');
const logged = jest.spyOn(console, 'error');

const reply = (uri: string, text: string) => act(async () => replies.get(uri)?.(text));

beforeEach(() => {
  logged.mockReset();
  fetched.mockImplementation(
    (uri) => new Promise((resolve) => replies.set(String(uri), (text) => resolve(new Response(text)))),
  );
});

test('a late reply for an address no longer asked for is dropped', async () => {
  render(<RemoteSvgIcon uri="old.svg" />);
  screen.rerender(<RemoteSvgIcon uri="new.svg" />);
  await reply('new.svg', '<svg id="new"/>');
  await reply('old.svg', '<svg id="old"/>');
  expect(screen.UNSAFE_getByType(SvgXml).props.xml).toBe('<svg id="new"/>');
});

test.each([
  ['a page of text', '{"error":"not found"}'],
  ['a file cut short', '<svg><pa'],
  ['text the parser lets through and the renderer refuses', '<svg><path ref="x" d="M0 0"/></svg>'],
])('%s leaves the screen standing, and the next address is drawn', async (_, text) => {
  const card = (uri: string) => (
    <>
      <RemoteSvgIcon uri={uri} />
      <Text>Sports</Text>
    </>
  );
  render(card('broken.svg'));
  await reply('broken.svg', text);
  expect(screen.getByText('Sports')).toBeOnTheScreen();

  screen.rerender(card('good.svg'));
  await reply('good.svg', '<svg/>');
  expect(screen.UNSAFE_getByType(SvgXml)).toBeTruthy();
});

test('an address that cannot be reached keeps the spinner', async () => {
  fetched.mockRejectedValue(new TypeError('Network request failed'));
  render(<RemoteSvgIcon uri="gone.svg" />);
  await act(async () => {});
  expect(screen.UNSAFE_getByType(ActivityIndicator)).toBeTruthy();
  expect(logged).toHaveBeenCalledWith('Error fetching SVG:', { message: 'Network request failed' });
});
