import { frameSize } from '@/platform/display/frame';
import { currentSizes } from './sizes';

jest.mock('@/platform/device', () => ({ platformName: 'android' }));
jest.mock('@/platform/display/frame', () => ({
  frameSize: jest.fn(() => ({ width: 360, height: 640 })),
  statusBarHeight: () => 24,
}));

type Case = [
  platform: string,
  width: number,
  height: number,
  size: 'hp' | 'nz' | 'wp',
  units: number,
  expected: number,
];

test.each<Case>([
  ['android', 360, 640, 'nz', 10, 9],
  ['android', 360, 640, 'nz', 12, 11],
  ['android', 360, 640, 'nz', 14, 13],
  ['android', 360, 640, 'wp', 20, 20],
  ['android', 360, 640, 'hp', 20, 20],
  ['android', 412, 915, 'nz', 14, 18],
  ['android', 412, 915, 'nz', -2.5, -3],
  ['android', 412, 915, 'wp', 20, 22.9],
  ['android', 915, 412, 'nz', 14, 19],
  ['android', 915, 412, 'hp', 20, 12.9],
  ['android', 704, 704, 'nz', 10.5, 11],
  ['ios', 390, 844, 'nz', 12, 14],
  ['ios', 375, 667, 'nz', 12, 12],
  ['ios', 667, 375, 'nz', 12, 12],
  ['android', 412, 400, 'nz', 12, 10],
])('on %s, %p × %p, %s of %p is %p', (platformName, width, height, size, units, expected) => {
  Object.assign(jest.requireMock('@/platform/device'), { platformName });
  jest.mocked(frameSize).mockReturnValue({ width, height });
  expect(currentSizes()[size](units)).toBeCloseTo(expected, 1);
});

test.each([
  [360, 640, 1.15],
  [412, 800, 1.15],
  [360, 720, 1.12],
  [360, 900, 1],
])('in a frame of %p × %p, figures grow up to %p times', (width, height, expected) => {
  Object.assign(jest.requireMock('@/platform/device'), { platformName: 'android' });
  jest.mocked(frameSize).mockReturnValue({ width, height });
  expect(currentSizes().tightTextScale).toBeCloseTo(expected, 2);
});
