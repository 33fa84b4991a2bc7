import type * as Frame from './frame.web';

const body = { style: {} as Record<string, string> };
const documentElement = { style: {}, clientWidth: 360, clientHeight: 640 };
const resizeTo = (clientWidth: number, clientHeight: number) => {
  Object.assign(documentElement, { clientWidth, clientHeight });
  resized();
};
let resized = () => {};
let frame: typeof Frame;

beforeAll(() => {
  Object.assign(globalThis, { document: { documentElement, body } });
  Object.assign(window, {
    addEventListener: (_: string, listener: () => void) => (resized = listener),
  });
  frame = require('./frame.web');
});
afterAll(() => Reflect.deleteProperty(globalThis, 'document'));
afterEach(() => frame.turnFrame(false));

test.each([
  ['a phone', 412, 915, false, 412, 915],
  ["a phone that can't be turned for its user", 412, 915, true, 412, 915],
  ['a laptop', 1280, 800, false, 412, 752],
  ['a tablet', 820, 1180, false, 500, 1110],
  ['a narrow window', 510, 1000, false, 462, 952],
  ['a large screen', 1600, 1100, false, 412, 915],
  ['a large screen with a turned frame', 1600, 1100, true, 915, 412],
  ['a low window', 1000, 450, false, 315, 560],
])('on %s of %p × %p', (_, windowWidth, windowHeight, turned, width, height) => {
  resizeTo(windowWidth, windowHeight);
  frame.turnFrame(turned);
  expect(frame.frameSize()).toEqual({ width, height });
});

test('a phone that is turned takes the frame along where a page allows it', () => {
  resizeTo(640, 360);
  expect(frame.frameSize()).toEqual({ width: 315, height: 560 });
  frame.followDevice(true);
  expect(frame.frameSize()).toEqual({ width: 640, height: 360 });
  frame.followDevice(false);
  resizeTo(360, 640);
  expect(frame.frameSize()).toEqual({ width: 360, height: 640 });
});

test('a window with room for the frame never scrolls', () => {
  resizeTo(1920, 1080);
  expect(documentElement.style).toMatchObject({ height: 'max(100%, 1079px)' });
});

test('only a frame of another size is news, not its new place', () => {
  resizeTo(1600, 1100);
  const listener = jest.fn();
  const stop = frame.onFrameChange(listener);
  resizeTo(1400, 1000);
  expect(listener).not.toHaveBeenCalled();
  expect(body.style['transform']).toBe('translate(494px, 42px)');
  resizeTo(1280, 720);
  expect(listener).toHaveBeenCalledTimes(1);
  stop();
  resizeTo(1600, 1100);
  expect(listener).toHaveBeenCalledTimes(1);
});
