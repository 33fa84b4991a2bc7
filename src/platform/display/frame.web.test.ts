import type * as Frame from './frame.web';

const body = { style: {} as Record<string, string> };
const resizeTo = (innerWidth: number, innerHeight: number) => {
  Object.assign(window, { innerWidth, innerHeight });
  resized();
};
let resized = () => {};
let frame: typeof Frame;

beforeAll(() => {
  Object.assign(globalThis, { document: { documentElement: { style: {} }, body } });
  Object.assign(window, {
    innerWidth: 360,
    innerHeight: 640,
    addEventListener: (_: string, listener: () => void) => (resized = listener),
  });
  frame = require('./frame.web');
});
afterAll(() => Reflect.deleteProperty(globalThis, 'document'));
afterEach(() => frame.turnFrame(false));

test.each([
  ['a phone', 412, 915, false, 412, 915],
  ["a phone that can't be turned for its user", 412, 915, true, 412, 915],
  ['a laptop', 1280, 720, false, 405, 720],
  ['a large screen', 1600, 1100, false, 412, 915],
  ['a large screen with a turned frame', 1600, 1100, true, 915, 412],
  ['a low window', 1000, 450, false, 315, 560],
])('on %s of %p × %p', (_, windowWidth, windowHeight, turned, width, height) => {
  resizeTo(windowWidth, windowHeight);
  frame.turnFrame(turned);
  expect(frame.frameSize()).toEqual({ width, height });
});

test('only a frame of another size is news, not its new place', () => {
  resizeTo(1600, 1100);
  const listener = jest.fn();
  const stop = frame.onFrameChange(listener);
  resizeTo(1400, 1000);
  expect(listener).not.toHaveBeenCalled();
  expect(body.style['transform']).toBe('translate(494px, 43px)');
  resizeTo(1280, 720);
  expect(listener).toHaveBeenCalledTimes(1);
  stop();
  resizeTo(1600, 1100);
  expect(listener).toHaveBeenCalledTimes(1);
});
