import { render } from '@testing-library/react-native';
import { WebFrame } from './WebFrame.web';

it('takes an address only from its own frame, and only from the reporting origin', () => {
  const listeners: ((event: object) => void)[] = [];
  Object.assign(globalThis, {
    location: { origin: 'https://app.test' },
    addEventListener: (_type: string, listener: (event: object) => void) => listeners.push(listener),
    removeEventListener: () => {},
  });
  const contentWindow = {};
  const ends = { onNavigate: jest.fn(), onMessage: jest.fn(), onLoad: jest.fn(), onFailure: jest.fn() };
  render(
    <WebFrame
      title="Halaman"
      address="https://wallet.test/pay"
      reportingOrigin="https://site.test"
      {...ends}
    />,
    {
      createNodeMock: () => ({ contentWindow, removeEventListener: () => {} }),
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
