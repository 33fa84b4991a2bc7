import { onboarded } from '../../signIn';
import { PHOTO } from './expoModules';
import { type Display, INSETS, windowSize } from './layout';
import type { Runtime } from './runtime';

type Done = (...results: unknown[]) => void;

/** The app starts only if these exist, but needs no answer from them. */
const EMPTY_MODULES = [
  'Clipboard DevMenu DevSettings DeviceEventManager FileReaderModule HeadlessJsTaskSupport ImageLoader',
  'NativeReactNativeFeatureFlagsCxx RNCWebViewModule RNSModule RNSVGRenderableModule',
  'RNSVGSvgViewModule SegmentFetcher SoundManager ToastAndroid Vibration WebSocketModule NativeIdleCallbacksCxx',
].flatMap((names) => names.split(' '));

const constants = (values: object) => ({ getConstants: () => values });

/** Fakes of React Native's own native modules and of the libraries outside Expo, by their native names. */
export const createTurboModules = ({ errors, later, queueMicrotask }: Runtime, display: Display) => {
  const pixels = { ...display, fontScale: 1, densityDpi: display.scale * 160 };
  // A fresh installation, except that the tours and the video offer are done: they would cover the pages.
  const stored = new Map([
    ['authorizationReducer', JSON.stringify(onboarded().authorizationReducer)],
    ['generalReducer', JSON.stringify({ viewSignupVideo: true })],
  ]);

  return {
    ...Object.fromEntries(EMPTY_MODULES.map((name) => [name, constants({})])),
    PlatformConstants: constants({
      Version: 35,
      Release: '15',
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    }),
    DeviceInfo: constants({
      Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    }),
    SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
    AppState: constants({ initialAppState: 'active' }),
    Networking: { ...constants({}), clearCookies: (done: Done) => done(true) },
    StatusBarManager: constants({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    I18nManager: constants({ isRTL: false, localeIdentifier: 'id_ID' }),
    RNCSafeAreaContext: constants({
      initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...windowSize(display) } },
    }),
    NativeMicrotasksCxx: { queueMicrotask },
    // Also receives errors caught by an error boundary, and `console.error`.
    ExceptionsManager: {
      reportException: ({ message }: { message: string }) => {
        // The navigator probes for this optional view, on a real phone too.
        if (!message.includes('RNCMaskedView')) errors.push(message.split('\n').slice(0, 12).join('\n'));
      },
    },
    AccessibilityInfo: {
      isReduceMotionEnabled: (done: Done) => done(false),
      isTouchExplorationEnabled: (done: Done) => done(false),
      announceForAccessibility: () => {},
    },
    NativeAnimatedModule: {
      startAnimatingNode: (_id: number, _node: number, config: { iterations?: number }, done: Done) => {
        if (config.iterations !== -1) later(() => done({ finished: true }), 100);
      },
    },
    IntentAndroid: {
      getInitialURL: async () => null,
      canOpenURL: async () => true,
      openURL: async () => true,
    },
    ShareModule: { share: async () => ({ action: 'sharedAction' }) },
    // The user presses the positive button.
    DialogManagerAndroid: {
      ...constants({ buttonClicked: 'clicked', buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }),
      showAlert: (_options: object, _fail: Done, done: Done) => later(() => done('clicked', -1)),
    },
    PermissionsAndroid: {
      shouldShowRequestPermissionRationale: async () => false,
      checkPermission: async () => true,
      requestPermission: async () => 'granted',
    },
    RNCNetInfo: {
      getCurrentState: async () => ({
        type: 'cellular',
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    },
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Done) =>
        done(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      multiSet: (entries: [string, string][], done: Done) => {
        for (const entry of entries) stored.set(...entry);
        done(null);
      },
      multiRemove: (keys: string[], done: Done) => {
        for (const key of keys) stored.delete(key);
        done(null);
      },
    },
    Email: { open: async () => true, compose: () => {} },
    RNNetworkInfo: { getWIFIIPV4Address: async () => '0.0.0.0', getIPV4Address: async () => '10.0.0.2' },
    ReactNativeBiometrics: { isSensorAvailable: async () => ({ available: false }) },
    RNShare: { ...constants({}), open: async () => ({ success: true, message: '' }) },
    RNViewShot: { captureRef: async () => PHOTO.uri, captureScreen: async () => PHOTO.uri },
  };
};
