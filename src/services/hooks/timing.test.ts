import { act, renderHook } from '@testing-library/react-native';
import { useDebounce, useDidUpdateEffect, useInterval, useTimeout, useToday } from './timing';

jest.useFakeTimers();
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('an interval calls the latest callback, without starting over for it', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = renderHook(
    ({ callback, delay }: { callback: () => void; delay: number | null }) => useInterval(callback, delay),
    { initialProps: { callback: first, delay: 1000 } as { callback: () => void; delay: number | null } },
  );
  wait(900);
  rerender({ callback: second, delay: 1000 });
  wait(100);
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);

  rerender({ callback: second, delay: null });
  wait(5000);
  expect(second).toHaveBeenCalledTimes(1);
});

test('a time-out starts over for a new subject, not for a new callback, and ends with its component', () => {
  const fired = jest.fn();
  const { rerender, unmount } = renderHook(
    ({ subject, word }: { subject: number; word: string }) => useTimeout(() => fired(word), 500, subject),
    { initialProps: { subject: 1, word: 'first' } },
  );
  wait(400);
  rerender({ subject: 2, word: 'second' });
  wait(400);
  rerender({ subject: 2, word: 'third' });
  wait(100);
  expect(fired.mock.calls).toEqual([['third']]);

  rerender({ subject: 3, word: 'fourth' });
  unmount();
  wait(5000);
  expect(fired).toHaveBeenCalledTimes(1);
});

test('a value that keeps changing settles once', () => {
  const { result, rerender } = renderHook((value: string) => useDebounce(value, 500), { initialProps: 'a' });
  for (const value of ['b', 'c']) {
    rerender(value);
    wait(100);
  }
  wait(399);
  expect(result.current).toBe('a');
  wait(1);
  expect(result.current).toBe('c');
});

test('an update effect leaves out the first drawing', () => {
  const action = jest.fn();
  const { rerender } = renderHook((value: number) => useDidUpdateEffect(action, [value]), {
    initialProps: 1,
  });
  rerender(1);
  expect(action).not.toHaveBeenCalled();
  rerender(2);
  expect(action).toHaveBeenCalledTimes(1);
});

test('today ends at midnight, also for a page that stays open', () => {
  jest.setSystemTime(new Date('2024-01-31T23:59:30'));
  const { result } = renderHook(() => useToday());
  expect(result.current).toBe('2024-01-31');
  wait(60_000);
  expect(result.current).toBe('2024-02-01');
});
