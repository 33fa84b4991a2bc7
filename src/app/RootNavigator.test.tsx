import { act, render, screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { getCurrentRoute, innerJump, navigate, push } from '@/services/navigation';
import { store } from '@/store';
import { setViewPrelogin } from '@/store/general';
import { setCompleteTutorial, setInLoginSession } from '@/store/session';
import { RootNavigator } from './RootNavigator';
import { AppProviders } from './AppProviders';
// Compiling most of the app would otherwise count against a test's time.
import './signedIn';

const open = async (inLoginSession: boolean) => {
  store.dispatch(setInLoginSession(inLoginSession));
  store.dispatch(setViewPrelogin());
  store.dispatch(setCompleteTutorial('ACCOUNT_INFO_TUTORIAL'));
  render(
    <AppProviders>
      <RootNavigator />
    </AppProviders>,
  );
  await settle();
};
/** Pages are loaded when they open. */
const settle = () => act(async () => {});
const go = (move: () => void) => act(async () => move());
const reported = () =>
  [trackScreenView, trackMixpanelPage]
    .flatMap((track) => jest.mocked(track).mock.calls.map(([name]) => name))
    .filter(Boolean);

beforeEach(() => jest.clearAllMocks());

describe('the back button', () => {
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

  test('goes back a page, then to the Home tab, and stays there', async () => {
    await open(true);
    await go(() => innerJump('More'));
    await go(() => navigate('settings'));
    const seen = [1, 2, 3].map(() => {
      pressBack();
      return getCurrentRoute()?.name;
    });
    expect(seen).toEqual(['More', 'Home', 'Home']);
    expect(exitApp).not.toHaveBeenCalled();
  });

  test('asks no page under others', async () => {
    await open(true);
    await go(() => navigate('EditProfile'));
    await go(() => navigate('EditProfileForm', { editType: 'job' }));
    pressBack();
    expect(getCurrentRoute()?.name).toBe('EditProfile');
  });

  test('leaves the app from the first page', async () => {
    await open(false);
    pressBack();
    expect(exitApp).toHaveBeenCalled();
  });
});

test('a page that is opened without a way back shows none while it loads', async () => {
  await open(false);
  act(() => navigate('Register', { noHeader: true }));
  expect(screen.getByText('Buka Akun QIVA')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Kembali' })).toBeNull();
  await settle();
});

describe('the analytics', () => {
  test('hear of the sign-in when the app begins there', async () => {
    await open(false);
    expect(jest.mocked(trackScreenView).mock.calls).toEqual([['Login FaceID']]);
  });

  test('hear of each other page that comes to the front, under the names of its entry', async () => {
    await open(true);
    await go(() => innerJump('More'));
    await go(() => navigate('settings'));
    expect(reported()).toEqual(['More', 'Setting', 'Other', 'Other Configuration']);
    jest.clearAllMocks();
    await go(() => navigate('DepositDetail', { itemRoute: [] }));
    await go(() => push('DepositDetail', { itemRoute: [] }));
    expect(reported()).toEqual(['DepositDetail']);
  });
});

test('a page that lists no title of its own takes it from whoever opens it', async () => {
  await open(true);
  await go(() => navigate('Filter', { title: 'News Filter' }));
  expect(screen.getByRole('heading')).toHaveTextContent('News Filter');
});
