import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { DraggableSheet } from './DraggableSheet';

const OPEN = 500;
const COLLAPSED = 100;

const heightNow = () => StyleSheet.flatten(screen.getByTestId('panel').props.style).height;
const at = (pageY: number) => ({ nativeEvent: { pageY } });

/** Drags the handle up by `distance`, in several steps. The returned function lets it go. */
const drag = (distance: number) => {
  const handle = screen.getByTestId('handle');
  fireEvent(screen.getByTestId('panel'), 'layout', { nativeEvent: { layout: { height: heightNow() } } });
  fireEvent(handle, 'responderGrant', at(600));
  for (const share of [0.25, 0.5, 1]) fireEvent(handle, 'responderMove', at(600 - distance * share));
  return () => fireEvent(handle, 'responderRelease', at(600 - distance));
};

const show = (props: Partial<Parameters<typeof DraggableSheet>[0]>) =>
  render(<DraggableSheet visible maxDrag={OPEN} minDrag={COLLAPSED} {...props} />);

test('the panel follows the finger between its limits and stays where it is let go', () => {
  const callBackProps = jest.fn();
  show({ intialDrag: 200, callBackProps });
  drag(100)();
  expect(heightNow()).toBe(300);
  expect(callBackProps).not.toHaveBeenCalled();
  drag(900)();
  expect(heightNow()).toBe(OPEN);
  expect(callBackProps).toHaveBeenCalledWith({ currentHeight: OPEN });
});

test.each([
  ['open', 'just below it', -0.04 * OPEN, OPEN],
  ['open', 'further below', -0.06 * OPEN, COLLAPSED],
  ['collapsed', 'a little above', 10, OPEN],
])('let go from %s, %s, it snaps', (from, _where, distance, expected) => {
  const panel = { intialDrag: COLLAPSED, withRelaseDrag: true, dragLimit: [5, 20] as [number, number] };
  show(panel);
  if (from === 'open') fireEvent.press(screen.getByRole('button', { name: 'Perbesar' }));
  drag(distance)();
  expect(heightNow()).toBe(expected);
});

test("a change of the caller's record moves the panel; its first value doesn't", () => {
  const panel = (openHeigtBottomSheet: number) => (
    <DraggableSheet
      visible
      maxDrag={OPEN}
      minDrag={COLLAPSED}
      intialDrag={COLLAPSED}
      openHeigtBottomSheet={openHeigtBottomSheet}
    />
  );
  const { rerender } = render(panel(1));
  expect(heightNow()).toBe(COLLAPSED);
  rerender(panel(0));
  rerender(panel(1));
  expect(heightNow()).toBe(OPEN);
});

test('a drag re-renders nothing but the animated panel', () => {
  show({ intialDrag: 200 });
  const rendered = screen.UNSAFE_getByType(Animated.View).props;
  drag(100);
  expect(heightNow()).toBe(300);
  expect(screen.UNSAFE_getByType(Animated.View).props).toBe(rendered);
});
