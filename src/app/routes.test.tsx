import { act, render, screen } from '@testing-library/react-native';
import { navigate, type RouteName } from '@/services/navigation';
import { ROUTES } from '@/services/navigation/routeNames';
import { advanceTime, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setInLoginSession } from '@/store/session';
import { RootNavigator } from './RootNavigator';
import { routes } from './routes';
import { AppProviders } from './AppProviders';

jest.mock('@/services/analytics');
jest.mock('@/platform/secrets');
jest.mock('@/platform/views/Video', () => ({ Video: () => null }));

test('only the pages that set their own header are missing in the table of options', () => {
  expect(ROUTES.filter((name) => !routes[name].options)).toEqual([
    'DocumentListing',
    'verifyChangeEmailSuccess',
  ]);
});

test('every page opens, whatever it has been told', async () => {
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  jest.useFakeTimers();
  serve(() => 'silent');
  resetApp();
  await signedIn();
  store.dispatch(setInLoginSession(true));
  render(
    <AppProviders>
      <RootNavigator />
    </AppProviders>,
  );

  const failures: [RouteName, unknown][] = [];
  for (const name of ROUTES) {
    act(() => navigate(name));
    await advanceTime(500);
    for (const [reason] of complain.mock.calls.splice(0)) failures.push([name, reason]);
  }
  expect(failures).toEqual([]);
  expect(screen.queryByText('Halaman ini tidak dapat dibuka')).toBeNull();
}, 60_000);
