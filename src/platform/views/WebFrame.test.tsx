import { createRef } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { API_URL } from '@/config/settings';
import { WebFrame, type WebFrameHandle } from './WebFrame';
import { isSafePage } from '../linking/webPages';

const headers = { token: 'access' };
const onMessage = jest.fn();
const show = (address: string, isConfined?: boolean) => {
  const ends = { isConfined, onLoad: jest.fn(), onFailure: jest.fn() };
  render(<WebFrame title="Halaman" address={address} headers={headers} onMessage={onMessage} {...ends} />);
  return screen.queryByLabelText('Halaman');
};

it.each([
  ['https://qiva.test/page', true],
  [`${API_URL}/page`, true],
  ['http://qiva.test/page', false],
  [`${new URL(API_URL).origin}.evil.test/page`, false],
  ['javascript:alert(1)', false],
  ['file:///data/secrets', false],
  ['', false],
])('may show %s: %s', (address, isSafe) => {
  expect(isSafePage(address)).toBe(isSafe);
  expect(Boolean(show(address))).toBe(isSafe);
});

it('sends tokens to the broker alone', () => {
  expect(show(`${API_URL}/page`)?.props.source.headers).toBe(headers);
  expect(show('https://elsewhere.test')?.props.source.headers).toBeUndefined();
});

it('repeats on Android every load with the public headers, and never with the tokens', () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const publicHeaders = { browser: 'mobile' };
  const ends = { onLoad: jest.fn(), onFailure: jest.fn() };
  render(
    <WebFrame
      title="Halaman"
      address={`${API_URL}/page`}
      headers={headers}
      publicHeaders={publicHeaders}
      {...ends}
    />,
  );
  const view = () => screen.UNSAFE_getByType(WebView).props;
  const url = 'https://wallet.test/pay';
  act(() => expect(view().onShouldStartLoadWithRequest({ url })).toBe(false));
  expect(view().source).toEqual({ uri: url, headers: publicHeaders });
  expect(view().onShouldStartLoadWithRequest({ url })).toBe(true);
  platform.restore();
});

it("leaves a flow's own error pages alone, and repeats only the page that can't be reached", () => {
  const ends = { onLoad: jest.fn(), onFailure: jest.fn() };
  const renderFailure = jest.fn();
  render(
    <WebFrame title="Halaman" address="https://wallet.test/pay" {...ends} renderFailure={renderFailure} />,
  );
  const view = screen.UNSAFE_getByType(WebView).props;
  expect([view.onHttpError, view.onError]).toEqual([undefined, undefined]);
  view.renderError();
  expect(renderFailure).toHaveBeenCalledWith(expect.any(Function));
});

it('hears only the page that it was given', () => {
  const frame = show('https://qiva.test/page');
  const say = (url: string) => fireEvent(frame!, 'message', { nativeEvent: { url, data: `from ${url}` } });
  say('https://elsewhere.test/page');
  say('https://qiva.test/next');
  expect(onMessage.mock.calls).toEqual([['from https://qiva.test/next']]);
});

it.each([
  [{ url: 'https://elsewhere.test' }, true],
  [{ url: 'http://elsewhere.test' }, false],
  [{ url: 'intent://pay#Intent;end' }, false],
  [{ url: 'http://elsewhere.test', isTopFrame: true }, false],
  [{ url: 'about:blank', isTopFrame: false }, true],
])('allows the navigation %j: %s', (request, isAllowed) => {
  show('https://qiva.test/page');
  expect(screen.UNSAFE_getByType(WebView).props.onShouldStartLoadWithRequest(request)).toBe(isAllowed);
});

it.each([
  ['https://qiva.test/chart/?symbol=XAUUSD', true],
  ['blob:https://qiva.test/1234', true],
  ['https://qiva.test/other', false],
  ['https://elsewhere.test/?qiva.test/chart', false],
])('lets a confined view go to %s: %s', (url, isAllowed) => {
  show('https://qiva.test/chart?symbol=EURUSD', true);
  expect(screen.UNSAFE_getByType(WebView).props.onShouldStartLoadWithRequest({ url })).toBe(isAllowed);
});

it('opens one app for each tap, the one that led to the page included, and none for the page itself', () => {
  const onAppsLink = jest.fn();
  const ends = { onLoad: jest.fn(), onFailure: jest.fn() };
  render(<WebFrame title="Halaman" address="https://wallet.test/pay" onAppsLink={onAppsLink} {...ends} />);
  const view = screen.UNSAFE_getByType(WebView).props;
  const ask = (url: string) => view.onShouldStartLoadWithRequest({ url });
  expect([ask('wallet://first'), ask('wallet://again')]).toEqual([false, false]);
  view.onTouchStart();
  expect([ask('https://wallet.test/next'), ask('wallet://tapped'), ask('wallet://again')]).toEqual([
    true,
    false,
    false,
  ]);
  expect(onAppsLink.mock.calls).toEqual([['wallet://first'], ['wallet://tapped']]);
});

it('posts nothing to a page of another origin, and leaves it when confined', () => {
  const frame = createRef<WebFrameHandle>();
  const ends = { onLoad: jest.fn(), onFailure: jest.fn() };
  const native = { postMessage: jest.fn(), goBack: jest.fn() };
  render(<WebFrame ref={frame} isConfined title="Grafik" address="https://qiva.test/chart" {...ends} />, {
    createNodeMock: () => native,
  });
  const go = (url: string) => screen.UNSAFE_getByType(WebView).props.onNavigationStateChange({ url });
  go('https://qiva.test/chart');
  frame.current!.post('orders');
  go('https://elsewhere.test');
  frame.current!.post('more orders');
  expect(native.postMessage.mock.calls).toEqual([['orders']]);
  expect(native.goBack).toHaveBeenCalledTimes(1);
});

it.each(['onContentProcessDidTerminate', 'onRenderProcessGone'])(
  'loads a page anew that the system has ended, once the user is back: %s',
  (event) => {
    const createNodeMock = jest.fn(() => ({}));
    const ends = { onLoad: jest.fn(), onFailure: jest.fn() };
    render(<WebFrame title="Grafik" address="https://qiva.test/chart" {...ends} />, { createNodeMock });
    const mounted = createNodeMock.mock.calls.length;
    const listen = jest.spyOn(AppState, 'addEventListener');
    AppState.currentState = 'background';
    act(() => screen.UNSAFE_getByType(WebView).props[event]?.({}));
    expect(createNodeMock).toHaveBeenCalledTimes(mounted);
    AppState.currentState = 'active';
    act(() => listen.mock.lastCall?.[1]('active'));
    expect(createNodeMock.mock.calls.length).toBeGreaterThan(mounted);
  },
);
