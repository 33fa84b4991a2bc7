import { act, render, screen } from '@testing-library/react-native';
import PagerView from 'react-native-pager-view';
import { Pager } from './Pager';

const onSwipe = jest.fn();
const show = (index: number) => (
  <Pager index={index} onSwipe={onSwipe} swipeEnabled pages={['A', 'B', 'C']} />
);

type Step = 'dragging' | 'settling' | 'idle' | number;
const report = (steps: Step[]) =>
  act(() => {
    const { onPageScrollStateChanged, onPageSelected } = screen.UNSAFE_getByType(PagerView).props;
    for (const step of steps)
      if (typeof step === 'number') onPageSelected?.({ nativeEvent: { position: step } } as never);
      else onPageScrollStateChanged?.({ nativeEvent: { pageScrollState: step } } as never);
  });

test.each<[string, Step[]]>([
  ['Android', ['dragging', 'settling', 1, 'idle']],
  ['iOS', ['dragging', 'settling', 'idle', 1]],
])('a swipe is told on %s, and no page that the app shows by itself', (_platform, steps) => {
  onSwipe.mockClear();
  const view = render(show(0));
  report([0]);
  report(steps);
  view.rerender(show(1));
  view.rerender(show(2));
  report([1, 2]);
  expect(onSwipe.mock.calls).toEqual([[1]]);
});
