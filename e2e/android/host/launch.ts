import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, Script } from 'node:vm';
import { createExpoCore, createExpoModules } from './expoModules';
import { createFabric } from './fabric';
import { createLayout, type Display } from './layout';
import { createRuntime } from './runtime';
import { createTurboModules } from './turboModules';

const folder = join(__dirname, '../../../dist/android-walk/_expo/static/js/android');
const filename = join(
  folder,
  readdirSync(folder).find((name) => name.endsWith('.js'))!,
);
const source = readFileSync(filename, 'utf8');
const bundle = new Script(source, { filename });

/** Starts the Android release bundle in a context of its own, on fakes of everything native. */
export const launch = async (display: Display, brokerOrigin: string) => {
  const { loadYoga } = await import('yoga-layout/load');
  const runtime = createRuntime();
  const fabric = createFabric(runtime, createLayout(await loadYoga(), display));

  const calls: { name: string; args: unknown[] }[] = [];
  const record = (modules: Record<string, object>) =>
    Object.fromEntries(
      Object.entries(modules).map(([name, module]) => [name, recorded(name, module, calls)]),
    );
  const turboModules = record({ ...createTurboModules(runtime, display), NativeDOMCxx: fabric.dom });
  const expoModules = record(createExpoModules(brokerOrigin, runtime));

  const logs: string[] = [];
  const globals = createContext({
    ...runtime.timers,
    TextEncoder,
    // Shared with the fakes, so that `instanceof` holds for the bytes they return.
    Uint8Array,
    ArrayBuffer,
    // Makes React Native use the engine's own promises, so that an unhandled rejection fails the walk.
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: () => {},
    nativeRuntimeScheduler: runtime.scheduler,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (message: string) => logs.push(message),
    nativeModuleProxy: turboModules,
    nativeFabricUIManager: recorded('UIManager', fabric.uiManager),
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'RNCMaskedView',
    expo: { ...createExpoCore(), modules: expoModules },
  });
  bundle.runInContext(globals);
  globals.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  return {
    ...runtime,
    fabric,
    calls,
    logs,
    nativeModules: { ...turboModules, ...expoModules },
    emit: (name: string, event?: object): void => globals.__rctDeviceEventEmitter.emit(name, event),
    /** The exports of the bundle's module that exports this name. */
    moduleWith: (name: string): unknown => globals.__r(moduleId(name)),
  };
};

export type Host = Awaited<ReturnType<typeof launch>>;

const moduleId = (exported: string) => {
  const at = source.indexOf(`Object.defineProperty(exports, "${exported}"`);
  if (at < 0) throw new Error(`The bundle exports no ${exported}`);
  return Number(/^},(\d+),/m.exec(source.slice(at))?.[1]);
};

/** Records the calls of a module's methods. A method that the fake lacks does nothing. */
const recorded = (moduleName: string, module: object, calls?: object[]) =>
  new Proxy(module as Record<string, unknown>, {
    get: (target, key: string) => {
      const member = target[key];
      const isMethod = typeof key === 'string' && /^[a-z]/.test(key) && key !== 'then';
      if (!isMethod || (key in target && typeof member !== 'function')) return member;
      return (...args: unknown[]) => {
        calls?.push({ name: `${moduleName}.${key}`, args });
        if (typeof member === 'function') return member(...args);
        return key.endsWith('Async') ? Promise.resolve() : undefined;
      };
    },
  });
