const mockAdjust = {
  initSdk: jest.fn(),
  trackEvent: jest.fn(),
  setPushToken: jest.fn(),
  processDeeplink: jest.fn(),
};
const mockBraze = {
  initialize: jest.fn(),
  changeUser: jest.fn(),
  enableSDK: jest.fn(),
  wipeData: jest.fn(),
  requestImmediateDataFlush: jest.fn(),
  registerPushToken: jest.fn(),
  logCustomEvent: jest.fn(),
  setPushNotificationSubscriptionType: jest.fn(),
  logInAppMessageImpression: jest.fn(),
  requestContentCardsRefresh: jest.fn(),
  getCachedContentCards: jest.fn(),
  addListener: jest.fn(),
  removeListeners: jest.fn(),
};
const mockUpdates = {
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  addUpdatesStateChangeListener: jest.fn(),
};
const mockLogEvent = jest.fn();

// Where possible, a library's JavaScript runs and only its native module is faked.
jest.mock('@braze/react-native-sdk/src/specs/NativeBrazeReactModule', () => ({
  __esModule: true,
  default: mockBraze,
}));
jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: () => 'app', logEvent: mockLogEvent }));
jest.mock('expo-updates', () => mockUpdates);
jest.mock('expo', () => ({}));

/** Loads the modules anew, as in a build with this key. */
const buildWith = (key: string) => {
  jest.resetModules();
  process.env[`EXPO_PUBLIC_${key}`] = 'key';
  return require('react-native') as typeof import('react-native');
};

beforeEach(() => {
  jest.useFakeTimers();
  Object.values({ ...mockAdjust, ...mockBraze, ...mockUpdates }).forEach((mock) => mock.mockReset());
  globalThis.fetch = jest.fn();
});

afterEach(async () => {
  for (const key of ['ADJUST_TOKEN', 'BRAZE_KEY', 'GOOGLE_SERVICES', 'UPDATES_URL'])
    delete process.env[`EXPO_PUBLIC_${key}`];
  await jest.advanceTimersByTimeAsync(5000);
  if (jest.mocked(fetch).mock.calls.length > 0)
    throw new Error('A build with the key called the local broker');
});

test('attribution starts, hands on a deferred link once, and reports events and links', () => {
  const { NativeModules, DeviceEventEmitter } = buildWith('ADJUST_TOKEN');
  NativeModules.Adjust = {
    ...mockAdjust,
    setDeferredDeeplinkCallbackImplemented: () => {},
    addListener: () => {},
    removeListeners: () => {},
  };
  const { onDeferredLink, reportAttribution } = require('./adjust') as typeof import('./adjust');
  const open = jest.fn();
  onDeferredLink(open);
  reportAttribution('session');
  DeviceEventEmitter.emit('adjust_deferredDeeplinkReceived', { deeplink: 'kzap://news' });
  reportAttribution('x1y2z3', { client_id: '7', client_name: undefined });
  reportAttribution('open_url', { url: 'kzap://market' });
  reportAttribution('push_token', { push_token: 'token' });

  expect(mockAdjust.initSdk.mock.calls).toMatchObject([
    [{ appToken: 'key', environment: 'production', isDeferredDeeplinkOpeningEnabled: false }],
  ]);
  expect(open.mock.calls).toEqual([['kzap://news']]);
  expect(mockAdjust.trackEvent.mock.calls).toMatchObject([
    [{ eventToken: 'x1y2z3', callbackParameters: ['client_id', '7'] }],
  ]);
  expect(mockAdjust.processDeeplink.mock.calls).toMatchObject([[{ deeplink: 'kzap://market' }]]);
  expect(mockAdjust.setPushToken).toHaveBeenCalledWith('token');
});

test("the device id for a server's events is the attribution library's own", async () => {
  const { NativeModules } = buildWith('ADJUST_TOKEN');
  NativeModules.Adjust = {
    getAdid: (answer: (adid: string) => void) => answer('a1b2'),
    addListener: () => {},
    removeListeners: () => {},
  };
  const { attributionDeviceId } = require('./adjust') as typeof import('./adjust');
  expect(await attributionDeviceId()).toBe('a1b2');
});

test('the messaging platform gets the client, events, the subscription and its own messages back', () => {
  const { DeviceEventEmitter } = buildWith('BRAZE_KEY');
  const { changeUser, onInAppMessage, reportMessaging } = require('./braze') as typeof import('./braze');
  changeUser('secret-7');
  reportMessaging('top_mover');
  reportMessaging('push_subscription', { status: 'opted_in' });
  onInAppMessage(({ id }) => reportMessaging('in_app_message_impression', { id }));
  DeviceEventEmitter.emit('inAppMessageReceived', {
    inAppMessage: { inAppMessageJsonString: '{"message":"Hai"}' },
  });

  expect(mockBraze.initialize.mock.lastCall[0]).toBe('key');
  expect(mockBraze.changeUser.mock.lastCall[0]).toBe('secret-7');
  expect(mockBraze.logCustomEvent.mock.calls.map(([name]) => name)).toEqual(['top_mover']);
  expect(mockBraze.setPushNotificationSubscriptionType.mock.lastCall[0]).toBe('optedin');
  expect(mockBraze.logInAppMessageImpression).toHaveBeenCalledWith('{"message":"Hai"}');
});

test('without a client, the messaging platform starts anew with the same push token', () => {
  buildWith('BRAZE_KEY');
  const { changeUser } = require('./braze') as typeof import('./braze');
  (require('./sdk/braze') as typeof import('./sdk/braze')).registerPushToken('token');
  changeUser('secret-7');
  changeUser();
  expect(mockBraze.changeUser).toHaveBeenCalledTimes(1);
  let [previous] = mockBraze.wipeData.mock.invocationCallOrder;
  for (const { mock } of [mockBraze.initialize, mockBraze.enableSDK, mockBraze.registerPushToken]) {
    expect(mock.calls).toHaveLength(2);
    expect(mock.invocationCallOrder[1]).toBeGreaterThan(previous!);
    previous = mock.invocationCallOrder[1];
  }
});

test('cards are read two seconds after their refresh, without the dismissed ones', async () => {
  buildWith('BRAZE_KEY');
  mockBraze.getCachedContentCards.mockResolvedValue([{ id: 'a' }, { id: 'b', dismissed: true }]);
  const cards = (require('./braze') as typeof import('./braze')).fetchContentCards();
  await jest.advanceTimersByTimeAsync(1999);
  expect(mockBraze.requestContentCardsRefresh).toHaveBeenCalled();
  expect(mockBraze.getCachedContentCards).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(await cards).toEqual([{ id: 'a' }]);
});

test('an event that the analytics library refuses does not break its caller', () => {
  buildWith('GOOGLE_SERVICES');
  mockLogEvent.mockImplementation(() => {
    throw new Error('reserved');
  });
  (require('./firebase') as typeof import('./firebase')).logEvent('screen_view', { screen_name: 'Home' });
  expect(mockLogEvent).toHaveBeenCalledWith('app', 'screen_view', { screen_name: 'Home' });
});

test('a rollback counts as an update, and a download tells its progress', async () => {
  buildWith('UPDATES_URL');
  const { updateService } = require('./updates') as typeof import('./updates');
  mockUpdates.checkForUpdateAsync.mockResolvedValue({ isAvailable: false, isRollBackToEmbedded: true });
  expect(await updateService.check()).toBe(true);

  const remove = jest.fn();
  mockUpdates.addUpdatesStateChangeListener.mockImplementation((listener) => {
    listener({ context: { isDownloading: true, downloadProgress: 0.25 } });
    return { remove };
  });
  mockUpdates.fetchUpdateAsync.mockRejectedValue(new Error('Bad signature'));
  const onProgress = jest.fn();
  await expect(updateService.download(onProgress)).rejects.toThrow('Bad signature');
  expect(onProgress).toHaveBeenCalledWith({ receivedBytes: 250, totalBytes: 1000 });
  expect(remove).toHaveBeenCalled();
});
