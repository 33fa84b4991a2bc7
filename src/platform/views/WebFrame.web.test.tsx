import { render } from '@testing-library/react-native';
import { WebFrame } from './WebFrame.web';

jest.useFakeTimers();

const ends = { onNavigate: jest.fn(), onMessage: jest.fn(), onLoad: jest.fn(), onFailure: jest.fn() };
const listeners: ((event: object) => void)[] = [];
Object.assign(globalThis, {
  location: { origin: 'https://app.test' },
  addEventListener: (_type: string, listener: (event: object) => void) => listeners.push(listener),
  removeEventListener: () => {},
});
beforeEach(jest.clearAllMocks);

it('takes an address only from its own frame, and only from the reporting origin', () => {
  const contentWindow = {};
  render(
    <WebFrame
      title="Halaman"
      address="https://wallet.test/pay"
      reportingOrigin="https://site.test"
      {...ends}
    />,
    {
      createNodeMock: () => ({ contentWindow, addEventListener: () => {}, removeEventListener: () => {} }),
    },
  );
  const say = (data: string, origin: string, source = contentWindow) =>
    listeners.forEach((listener) => listener({ data, origin, source }));

  say('provider', 'https://wallet.test');
  say('stranger', 'https://elsewhere.test');
  say('opaque', 'null');
  say('other frame', 'https://site.test', {});
  say('site', 'https://site.test');
  expect(ends.onNavigate.mock.calls).toEqual([['site']]);
  expect(ends.onMessage.mock.calls).toEqual([['provider']]);
});

it.each([
  ['uncovers a page whose load event never comes', false, false, 1],
  ['reports a load once', false, true, 0],
  ['reports no load of a slow chart', true, false, 0],
])('%s', (_, isConfined, isLoaded, reports) => {
  let load = () => {};
  const addEventListener = (_type: string, listener: () => void) => (load = listener);
  const element = { addEventListener, removeEventListener: () => {} };
  const frame = (
    <WebFrame title="Halaman" address="https://wallet.test/pay" isConfined={isConfined} {...ends} />
  );
  render(frame, { createNodeMock: () => element });
  if (isLoaded) load();
  jest.advanceTimersByTime(60_000);
  expect(ends.onLoad).toHaveBeenCalledTimes(reports);
});
