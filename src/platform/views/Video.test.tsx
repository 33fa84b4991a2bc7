import { render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Video } from './Video';

const mockPlayer = { play: jest.fn(), pause: jest.fn() };
jest.mock('expo', () => ({ useEventListener: () => {} }));
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));

test.each([
  ['goes on by itself', {}, 2],
  ['stays paused', { isPaused: true }, 0],
  ['waits for the user where there are controls', { controlsLabel: 'Video' }, 1],
])('after the app was in the background a video %s', (_what, props, plays) => {
  mockPlayer.play.mockClear();
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<Video source="https://qiva.test/intro.mp4" {...props} />);
  for (const [, change] of listen.mock.calls) change('active');
  expect(mockPlayer.play).toHaveBeenCalledTimes(plays);
  listen.mockRestore();
});
