import { randomFillSync, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { request } from 'node:http';
import { join } from 'node:path';
import { buffer } from 'node:stream/consumers';
import { expo as appConfig } from '../../../app.json';
import type { Runtime } from './runtime';

/** What the camera, the photo picker and a view shot all produce. */
export const PHOTO = {
  uri: 'file:///cache/photo.png',
  mimeType: 'image/png',
  fileName: 'photo.png',
  width: 1024,
  height: 1024,
};

const SILENT = [
  'ExpoBackgroundNotificationTasksModule ExpoIntentLauncher ExpoLinearGradient',
  'ExpoNotificationCategoriesModule ExpoNotificationChannelGroupManager ExpoNotificationChannelManager',
  'ExpoNotificationScheduler ExpoNotificationsEmitter ExpoNotificationsHandlerModule',
  'ExpoScreenOrientation ExpoSplashScreen ExpoTrackingTransparency NotificationsServerRegistrationModule',
].flatMap((names) => names.split(' '));

const granted = async () => ({ granted: true, status: 'granted', canAskAgain: true });
const permissions = { getPermissionsAsync: granted, requestPermissionsAsync: granted };
const cameraPermissions = { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted };
const picked = async () => ({ canceled: false, assets: [PHOTO] });
const emitter = { addListener: () => ({ remove: () => {} }) };

/**
 * Makes a native class. The bundle's subclasses call their parent without `new`, so it is a plain function.
 * Some libraries patch its prototype, so each launch of the app gets its own.
 */
const nativeClass = <Members extends object>(members?: Members & ThisType<{ args: unknown[] } & Members>) => {
  const Native = function (this: { args: unknown[] }, ...args: unknown[]) {
    this.args = args;
  };
  Object.assign(Native.prototype, emitter, {
    removeListener() {},
    removeAllListeners() {},
    emit() {},
    release() {},
  });
  Object.defineProperties(Native.prototype, Object.getOwnPropertyDescriptors(members ?? {}));
  return Native;
};

/** The native side of `fetch`. It reaches only the walk's broker, at the emulator's address for its host. */
const fetchModule = (brokerOrigin: string, runtime: Runtime) => ({
  NativeResponse: nativeClass({
    reply: { status: 0, headers: [] as string[][], body: Buffer.alloc(0) },
    get status(): number {
      return this.reply.status;
    },
    get _rawHeaders(): string[][] {
      return this.reply.headers;
    },
    async text() {
      return this.reply.body.toString();
    },
    async arrayBuffer() {
      return new Uint8Array(this.reply.body).buffer;
    },
  }),
  NativeRequest: nativeClass({
    abort: () => {},
    start(url: string, init: { method: string; headers: string[][] }, body: Uint8Array | null) {
      const { host, pathname, search } = new URL(url);
      const headers = { ...Object.fromEntries(init.headers), host };
      return new Promise((resolve, reject) => {
        if (host !== '10.0.2.2:8787') throw new Error(`Unable to resolve host ${host}`);
        const call = request(brokerOrigin + pathname + search, { method: init.method, headers }, (reply) => {
          const head = { status: reply.statusCode, headers: Object.entries(reply.headers) };
          buffer(reply).then(
            (body) => resolve(Object.assign(this.args[0]!, { reply: { ...head, body } })),
            reject,
          );
        });
        this.abort = () => void call.destroy();
        runtime.requests.add(call);
        call.on('close', () => runtime.requests.delete(call));
        call.on('error', reject).end(body ?? undefined);
      });
    },
    cancel() {
      this.abort();
    },
  }),
});

const fileSystem = () => {
  const files = new Map([[PHOTO.uri, readFileSync(join(__dirname, '../../../assets/icon.png'))]]);
  const read = (uri: unknown) => {
    const content = files.get(String(uri));
    if (!content) throw new Error(`No such file: ${uri}`);
    return content;
  };
  const entry = () =>
    nativeClass({
      get uri(): string {
        return String(Reflect.get(this, 'args')[0]);
      },
      get exists(): boolean {
        return files.has(this.uri);
      },
      get size(): number {
        return files.get(this.uri)?.length ?? 0;
      },
      validatePath() {},
      create() {},
      async text() {
        return read(this.uri).toString();
      },
      async bytes() {
        return new Uint8Array(read(this.uri));
      },
      write(content: string) {
        files.set(this.uri, Buffer.from(content));
      },
      async copy(destination: { uri: string }) {
        files.set(destination.uri, read(this.uri));
      },
      delete() {
        files.delete(this.uri);
      },
    });
  return {
    FileSystemFile: entry(),
    FileSystemDirectory: entry(),
    FileSystemUploadTask: nativeClass(),
    FileSystemDownloadTask: nativeClass(),
    FileSystemWatcher: nativeClass(),
    documentDirectory: 'file:///files/',
    cacheDirectory: 'file:///cache/',
  };
};

/** Fakes of Expo's native modules, by their native names. The user grants every permission. */
export const createExpoModules = (brokerOrigin: string, runtime: Runtime) => {
  type Store = { keychainService: string };
  const secrets = new Map<string, string>();
  let clipboard = '';

  const modules = {
    ...Object.fromEntries(SILENT.map((name) => [name, {}])),
    ExpoFetchModule: fetchModule(brokerOrigin, runtime),
    FileSystem: fileSystem(),
    ExpoApplication: {
      nativeApplicationVersion: appConfig.version,
      applicationId: appConfig.android.package,
    },
    ExpoDevice: { brand: 'Generic', modelName: 'Phone', osVersion: '15', deviceType: 1 },
    ExponentConstants: {
      manifest: JSON.stringify(appConfig),
      executionEnvironment: 'bare',
      getWebViewUserAgentAsync: async () => 'Dalvik/2.1.0 (Linux; U; Android 15)',
    },
    ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
    ExpoCryptoAES: { EncryptionKey: nativeClass(), SealedData: nativeClass() },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string, store: Store) =>
        secrets.get(store.keychainService + key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string, store: Store) =>
        void secrets.set(store.keychainService + key, value),
      deleteValueWithKeyAsync: async (key: string, store: Store) =>
        void secrets.delete(store.keychainService + key),
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoAsset: { downloadAsync: async (name: string) => `file:///assets/${name}` },
    ExpoImage: { Image: nativeClass() },
    ExpoVideo: {
      VideoPlayer: nativeClass({
        play() {},
        pause() {},
        replay() {},
        seekBy() {},
        replace() {},
        async replaceAsync() {},
      }),
      VideoThumbnail: nativeClass(),
    },
    ExpoCamera: { ...cameraPermissions, ViewPrototypes: { ExpoCamera: { takePicture: async () => PHOTO } } },
    ExponentImagePicker: { ...cameraPermissions, launchImageLibraryAsync: picked, launchCameraAsync: picked },
    ExpoClipboard: {
      getStringAsync: async () => clipboard,
      setStringAsync: async (text: string) => {
        clipboard = text;
        return true;
      },
    },
    ExpoMediaLibrary: { ...permissions, MediaType: {}, SortBy: {} },
    ExpoMediaLibraryNext: {
      ...permissions,
      Query: nativeClass(),
      Asset: Object.assign(nativeClass(), { create: async () => ({ id: '1' }) }),
      Album: nativeClass(),
    },
    ExpoSharing: { isAvailableAsync: async () => true },
    ExpoStoreReview: { isAvailableAsync: async () => true },
    ExpoNotificationPermissionsModule: permissions,
    ExpoNotificationPresenter: { dismissAllNotificationsAsync: async () => {} },
    ExpoBadgeModule: { setBadgeCountAsync: async () => true },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push-token' },
  };
  return Object.fromEntries(
    Object.entries(modules).map(([name, module]) => [name, { ...emitter, ViewPrototypes: {}, ...module }]),
  );
};

/** The rest of the global `expo` object. */
export const createExpoCore = () => ({
  EventEmitter: nativeClass(),
  NativeModule: nativeClass(),
  SharedObject: nativeClass(),
  SharedRef: nativeClass(),
  uuidv4: randomUUID,
  getViewConfig: () => ({
    validAttributes: {},
    directEventTypes: {
      topCameraReady: { registrationName: 'onCameraReady' },
      topLoad: { registrationName: 'onLoad' },
    },
  }),
});
