import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { AccessTokenObj, User } from '@/model/account';
import { navigationRef, type RouteName } from '@/services/navigation';
import { ROUTES } from '@/services/navigation/routeOptions';
import { sessionScope } from '@/services/scopes';
import { flags } from '@/services/storedSession/flags';
import { storeAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';
import { restore, rootReducer } from '@/store/root';
import { setUser } from '@/store/session';

/** The fake server's reaction: a status and a body, no reply, or no connection. */
export type Answer = [status: number, body?: unknown] | 'silent' | 'unreachable';

export const done = (data: unknown = {}, beside?: object): Answer => [200, { status: 1, data, ...beside }];

export interface Received {
  method: string;
  address: string;
  headers: Record<string, string>;
  body: unknown;
}

/** Mocks `fetch`: `answer` gets each call's path without the base. Returns the list of calls. */
export const serve = (answer: (path: string, call: Received) => Answer | Promise<Answer>) => {
  const received: Received[] = [];
  globalThis.fetch = jest.fn(async (address: string, { method, headers, body }: RequestInit) => {
    const call = {
      method,
      address,
      headers,
      body: typeof body === 'string' ? JSON.parse(body) : body,
    } as Received;
    received.push(call);
    const reply = await answer(new URL(address).pathname.replace(/^\/\w+/, ''), call);
    if (reply === 'unreachable') throw new TypeError('Network request failed');
    // Some phones stay silent even after an abort.
    if (reply === 'silent') return new Promise(() => {});
    const [status, content = {}] = reply;
    return new Response(typeof content === 'string' ? content : JSON.stringify(content), { status });
  }) as typeof fetch;
  return received;
};

export const resetApp = () => {
  store.dispatch(restore(rootReducer(undefined, { type: '' })));
  sessionScope.begin();
  flags.qivaOnLogout = false;
};

export const signedIn = async (
  user: User = { personal_info: { user_id: 1 } },
  tokens: AccessTokenObj = TOKENS,
) => {
  store.dispatch(setUser(user));
  await storeAccessTokenObj(tokens);
};
const TOKENS = { access_token: 'access', refresh_token: 'refresh' };

export const general = () => store.getState().generalReducer;
export const session = () => store.getState().authorizationReducer;
export const toast = () => general().toastController.message;

/** A promise's result, filled in once it settles. */
export const watch = (promise: Promise<unknown>) => {
  const ending: { value?: unknown; failure?: unknown; isPending: boolean } = { isPending: true };
  promise.then(
    (value) => Object.assign(ending, { value, isPending: false }),
    (failure) => Object.assign(ending, { failure, isPending: false }),
  );
  return ending;
};

/** Lets time pass, for a test with fake timers. */
export const advanceTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Presses a button and lets time pass. */
export const pressButton = async (name: string | RegExp, ms = 0) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await advanceTime(ms);
};

/** The names of the open pages, the one in front last. */
export const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** Mounts a navigator with every route. Pages that have no component in `content` are empty. */
export const renderRoute = (
  initial: RouteName,
  content: Partial<Record<RouteName, ComponentType>> = {},
  params?: object,
) =>
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={METRICS}>
        <NavigationContainer ref={navigationRef}>
          <Pages.Navigator initialRouteName={initial}>
            {ROUTES.map((name) => (
              <Pages.Screen
                key={name}
                name={name}
                component={content[name] ?? Empty}
                initialParams={name === initial ? params : undefined}
              />
            ))}
          </Pages.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );

const METRICS = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Empty = () => null;
const PageStack = (options: { initialRouteName?: string; children: ReactNode }) => {
  const { NavigationContent, state, descriptors } = useNavigationBuilder(StackRouter, options);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <View key={key} style={{ display: index === state.index ? 'flex' : 'none' }}>
          {descriptors[key]!.render()}
        </View>
      ))}
    </NavigationContent>
  );
};
const Pages = createNavigatorFactory(PageStack)();
