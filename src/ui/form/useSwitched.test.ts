import { act, renderHook } from '@testing-library/react-native';
import { Refusal } from '@/core/api/refusal';
import { useSwitched } from './useSwitched';

test('who comes back before the answer finds the switch as it was left, and back where it was once that has failed', async () => {
  let refuse = (_: Refusal) => {};
  const answer = new Promise((_, reject) => {
    refuse = reject;
  });
  const open = () => renderHook(() => useSwitched('newsletter', true, () => answer));
  const before = open();
  act(() => void before.result.current.change(false));
  before.unmount();

  const { result } = open();
  expect(result.current.on).toBe(false);
  await act(async () => refuse(new Refusal()));
  expect(result.current.on).toBe(true);
});
