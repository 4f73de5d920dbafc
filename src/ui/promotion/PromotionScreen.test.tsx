import { act, render, screen } from '@testing-library/react-native';
import type { EffectCallback } from 'react';
import { client } from '@/core/api/client';
import { PromotionScreen } from './PromotionScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (visit: EffectCallback) => jest.requireActual('react').useEffect(visit, [visit]),
}));

jest.mock('@/device/deviceInfo', () => ({
  ...jest.requireActual('@/device/deviceInfo'),
  getUniqueId: jest.fn(async () => 'device-1'),
}));

const answers: ((reply: unknown) => void)[] = [];
const request = jest.spyOn(client, 'request');
beforeEach(() => {
  answers.length = 0;
  request.mockClear().mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
});

const answer = (index: number, body: unknown) =>
  act(async () => {
    answers[index]?.({ data: { body } });
    await new Promise(setImmediate);
  });

test('only the answer for the present user is shown, and one without a promotion shows nothing', async () => {
  render(<PromotionScreen screenName="NEWSLETTER" />);
  expect(request).not.toHaveBeenCalled();
  screen.rerender(<PromotionScreen screenName="NEWSLETTER" userId="1" />);
  screen.rerender(<PromotionScreen screenName="NEWSLETTER" userId="2" />);
  await answer(1, { message: 'For two' });
  await answer(0, { message: 'For one' });
  expect(screen.getByText('For two')).toBeTruthy();

  screen.rerender(<PromotionScreen screenName="NEWSLETTER" userId="3" />);
  expect(screen.queryByText('For two')).toBeNull();
  await answer(2, 'Nothing found');
  expect(screen.queryByLabelText('Close')).toBeNull();
});

test('a screen that asks once does not ask again when its user is read anew', () => {
  render(<PromotionScreen screenName="ASSESSEMENT" once />);
  screen.rerender(<PromotionScreen screenName="ASSESSEMENT" userId="1" once />);
  screen.rerender(<PromotionScreen screenName="ASSESSEMENT" userId="2" once />);
  expect(request).toHaveBeenCalledTimes(1);
});

test('the landing page asks for the device and has words of its own', async () => {
  render(<PromotionScreen screenName="HOMEPAGE" once />);
  await act(async () => {});
  expect(request.mock.calls[0]?.[0].url).toMatch(/unauth.*userId=device-1&screenName=HOMEPAGE$/);
  await answer(0, { link: 'https://x.example' });
  expect(screen.getByText('Special Promotion!')).toBeTruthy();
});
