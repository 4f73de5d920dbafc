import { renderHook } from '@testing-library/react-native';
import { type PushMessage, push } from '@/device/push';
import { useNotificationController } from './useNotificationController';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));
jest.mock('./topics', () => ({ updateTopics: jest.fn() }));
jest.mock('@/device/push', () => ({
  push: {
    requestPermission: jest.fn(),
    show: jest.fn(),
    onMessage: jest.fn(),
    onOpened: () => () => {},
    setBackgroundHandler: jest.fn(),
  },
}));
const device = jest.mocked(push);

test('one message gives one notification, however many home screens are mounted', () => {
  const stop = jest.fn();
  device?.onMessage.mockReturnValue(stop);
  const news = renderHook(useNotificationController);
  const community = renderHook(useNotificationController);
  expect(device?.onMessage).toHaveBeenCalledTimes(1);
  news.unmount();
  expect(stop).not.toHaveBeenCalled();
  community.unmount();
  expect(stop).toHaveBeenCalledTimes(1);
});

test.each([
  [
    { notification: { title: 'Quiz', body: 'Starts now', android: { imageUrl: 'https://x.example/a.png' } } },
    { title: 'Quiz', text: 'Starts now', imageUrl: 'https://x.example/a.png', data: {} },
  ],
  [{ data: { slug: 'a' } }, { title: 'Default Title', text: 'Default Message', data: { slug: 'a' } }],
] as [PushMessage, object][])('a message that comes while the app is open is shown: %j', (message, notice) => {
  renderHook(useNotificationController);
  device?.onMessage.mock.lastCall?.[0](message);
  expect(device?.show).toHaveBeenLastCalledWith(notice);
});

test('in the background only what the phone does not show itself is shown', async () => {
  const handle = device?.setBackgroundHandler.mock.calls[0]?.[0];
  device?.show.mockClear();
  await handle?.({ notification: { title: 'Quiz' } } as PushMessage);
  expect(device?.show).not.toHaveBeenCalled();
  await handle?.({ data: { slug: 'a' } } as PushMessage);
  expect(device?.show).toHaveBeenCalledTimes(1);
});
