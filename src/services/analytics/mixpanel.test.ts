import { identify, setProfile, setProfileOnce, track } from '@/platform/vendors/mixpanel';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { setCurrentActiveAccount, setUser, setUserTrId } from '@/store/session';
import { trackMixpanelButton, trackMixpanelPage } from './gate';
import {
  identifyMixpanel,
  mixpanelTrackButton,
  mixpanelTrackPage,
  nationalityMixPanelTrack,
} from './mixpanel';

jest.mock('@/platform/vendors/mixpanel');
jest.useFakeTimers();

const sent = () => jest.mocked(track).mock.calls;
const recognised = () => jest.mocked(identify).mock.calls.flat();

beforeEach(() => {
  jest.clearAllMocks();
  resetApp();
});

describe('pages and buttons', () => {
  test('before the client is known, only the pages of a sign-in are reported', () => {
    const pages = ['user Login', 'Prelogin Video 1', 'Register Demo', 'Other Change Password'];
    for (const page of ['Home', 'login', 'Register Demo 2', ...pages]) trackMixpanelPage(page);
    trackMixpanelButton({ buttonName: 'Login' });
    expect(sent().map(([, properties]) => properties['Page Name'])).toEqual(pages);
    expect(recognised()).toEqual([]);
  });

  test('afterwards all are, and each page makes the client known', () => {
    store.dispatch(setUserTrId('secret-7'));
    trackMixpanelPage('Home');
    trackMixpanelPage('user Login');
    trackMixpanelButton({ buttonName: 'Buy' });
    expect(sent().map(([event]) => event)).toEqual(['Page Viewed', 'Page Viewed', 'Click Button']);
    expect(recognised()).toEqual(['secret-7']);
  });
});

describe('properties', () => {
  // Before an account is chosen
  const base = { 'Account Variant': 'LIVE', 'CPB Version': 47 };

  test('those of the app, the caller’s over them, and none that is empty', () => {
    store.dispatch(setUser({ personal_info: { user_id: 7 } }));
    store.dispatch(setCurrentActiveAccount({ id: '800101', is_demo_account: true }));
    mixpanelTrackPage('Home', { 'Client ID': 8, 'Page Name': 'x', a: 0, b: '', c: false, d: null, e: 'e' });
    const app = { 'Client ID': 8, 'Account ID': '800101', 'Account Variant': 'DEMO', 'CPB Version': 47 };
    expect(sent()).toEqual([['Page Viewed', { ...app, 'Page Name': 'Home', e: 'e' }]]);
  });

  test('of an error, the page is told under another name', () => {
    mixpanelTrackPage('Home', {}, 'Error Message');
    mixpanelTrackPage('', {}, 'Error Message');
    expect(sent()).toEqual([
      ['Error Message', { ...base, 'Error Page Name': 'Home' }],
      ['Error Message', base],
    ]);
  });

  test('of a button', () => {
    mixpanelTrackButton({ buttonName: 'Buy', buttonType: '' }, { 'Button Page Name': 'Trade' });
    expect(sent()).toEqual([
      ['Click Button', { ...base, 'Button Page Name': 'Trade', 'Button Name': 'Buy' }],
    ]);
  });

  test.each<[Parameters<typeof nationalityMixPanelTrack>, object]>([
    [['full_cdd_2nd', 1, true], { 'CDD Type': 'standard', Nationality: 'wni', 'Form Type': 'u21' }],
    [['edit_', '1'], { 'CDD Type': 'standard', Nationality: 'wna' }],
    [['edit_simple'], { 'CDD Type': 'simple', Nationality: 'wna' }],
    [['upgrade2Account', 2], { 'CDD Type': 'upgrade', Nationality: 'wna' }],
  ])('of the application %j', (application, expected) => {
    expect(nationalityMixPanelTrack(...application)).toEqual(expected);
  });
});

describe('the client’s identity', () => {
  const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

  test('is asked for again while the server fails, five times at most', async () => {
    const ask = jest.fn().mockRejectedValue(new Error('500'));
    void identifyMixpanel(ask);
    await pass(500);
    expect(ask).toHaveBeenCalledTimes(1);
    await pass(24_999);
    expect(ask).toHaveBeenCalledTimes(5);
    await pass(60_000);
    expect(ask).toHaveBeenCalledTimes(6);
    expect(recognised()).toEqual([]);
  });

  test('fills in the profile', async () => {
    const mobile_phone = 62811;
    store.dispatch(
      setUser({ personal_info: { user_id: 7, name: 'Ayu', email: 'ayu@qiva.test', mobile_phone } }),
    );
    void identifyMixpanel(jest.fn().mockRejectedValueOnce(new Error('500')).mockResolvedValue('secret-7'));
    await pass(60_000);
    expect(recognised()).toEqual(['secret-7']);
    expect(jest.mocked(setProfileOnce).mock.calls).toEqual([
      [
        'secret-7',
        {
          $braze_external_id: 'secret-7',
          'Client ID': '7',
          $name: 'Ayu',
          $email: 'ayu@qiva.test',
          $phone_number: '62811',
        },
      ],
    ]);
    expect(setProfile).toHaveBeenCalledWith({
      'Last Login': expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}Z$/),
    });
  });

  test('is not asked for again when nobody is signed in', async () => {
    const ask = jest.fn().mockResolvedValue(undefined);
    void identifyMixpanel(ask);
    await pass(60_000);
    expect(ask).toHaveBeenCalledTimes(1);
    expect(recognised()).toEqual([]);
  });
});
