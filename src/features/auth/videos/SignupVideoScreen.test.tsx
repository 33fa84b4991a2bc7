import { act, fireEvent, screen } from '@testing-library/react-native';
import { Video, type VideoProps } from '@/platform/views/Video';
import { trackEvent } from '@/services/analytics';
import { renderRoute, resetApp } from '@/services/testing';
import SignupVideoScreen from './SignupVideoScreen';

jest.mock('@/platform/views/Video', () => ({ Video: jest.fn(() => null) }));
jest.mock('@/services/push');

const skipLogic = jest.fn();
const open = () => renderRoute('signupVideoScreen', { signupVideoScreen: SignupVideoScreen }, { skipLogic });
const video = () => jest.mocked(Video).mock.lastCall![0] as Required<VideoProps>;
const play = (...times: number[]) => times.forEach((time) => act(() => video().onProgress(time, 100)));
const events = () => jest.mocked(trackEvent).mock.calls.map(([name]) => name);

beforeEach(() => {
  jest.clearAllMocks();
  resetApp();
});

test('tells how far the first viewing came, and leads on at the end', () => {
  const { unmount } = open();
  play(10, 60, 61, 80);
  act(() => video().onEnd());
  expect(events()).toEqual(['IntroVid25', 'IntroVid50', 'PostLoginVidLewatiTur', 'IntroVid100']);
  expect(skipLogic).toHaveBeenCalledTimes(1);

  unmount();
  jest.clearAllMocks();
  open();
  play(60);
  fireEvent.press(screen.getByRole('button', { name: 'Lewati Tur' }));
  expect(events()).toEqual(['PostLoginVidLewatiTur']);
});

test('a video that can’t play is no dead end', () => {
  open();
  act(() => video().onFailure());
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  expect(screen.queryByText('Video belum dapat diputar')).toBeNull();
  act(() => video().onFailure());
  fireEvent.press(screen.getByRole('button', { name: 'Lewati Tur' }));
  expect(skipLogic).toHaveBeenCalled();
});
