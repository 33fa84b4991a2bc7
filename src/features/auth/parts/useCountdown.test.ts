import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

jest.useFakeTimers();

test('counts on while the app sleeps, and no longer when the clock is set back', () => {
  const { result } = renderHook(() => useCountdown(90));
  const left = () => result.current[0];
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  pass(10);
  expect(left()).toBe(80);
  jest.setSystemTime(Date.now() + 20_000);
  pass(1);
  expect(left()).toBe(59);
  jest.setSystemTime(Date.now() - 3_600_000);
  pass(59);
  expect(left()).toBe(0);
});
