import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel } from './Carousel';

const finger = (currentPageX: number, currentTimeStamp: number) => {
  const touch = { touchActive: true, startPageX: 300, startPageY: 0, startTimeStamp: 0 };
  const place = { currentPageX, currentPageY: 0, currentTimeStamp };
  const before = {
    previousPageX: currentPageX + 40,
    previousPageY: 0,
    previousTimeStamp: currentTimeStamp - 1,
  };
  return {
    nativeEvent: { touches: [{}], changedTouches: [{}] },
    touchHistory: {
      touchBank: [{ ...touch, ...place, ...before }],
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: currentTimeStamp,
    },
  };
};

test('a swipe goes on while its page is drawn anew', async () => {
  const onChange = jest.fn();
  const carousel = (onSnap: (index: number) => void) => (
    <Carousel
      count={3}
      index={0}
      onChange={onSnap}
      slideSize={{ width: 300, height: 400 }}
      renderSlide={(slide) => <Text>{slide}</Text>}
    />
  );
  await render(carousel(() => {}));
  const swipe = (step: string, x: number, time: number) =>
    act(() => screen.root!.props[step](finger(x, time)));
  await swipe('onResponderGrant', 300, 1);
  await swipe('onResponderMove', 260, 2);
  await swipe('onResponderMove', 220, 3);
  await screen.rerender(carousel(onChange));
  await swipe('onResponderMove', 180, 4);
  await swipe('onResponderRelease', 180, 5);
  expect(onChange).toHaveBeenCalledWith(1);
});
