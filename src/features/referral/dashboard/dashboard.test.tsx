import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { CLIENT_PATH } from '@/config/settings';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { getCurrentRoute, navigate, pop, type RouteName } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  done,
  general,
  renderRoute,
  resetApp,
  serve,
  signedIn,
  toast,
} from '@/services/testing';
import { store } from '@/store';
import { setContactSales } from '@/store/session';
import { PagedList } from '@/ui/lists/PagedList';
import { LayerHost } from '@/ui/sheets/Layer';
import AturMarkup from './editors/AturMarkup';
import { MyLeadDetail, MyLeadShareDetail } from './editors/LeadEditors';
import ReferralLink from './editors/ReferralLink';
import SubReferralDetail from './editors/SubReferralDetail';
import CommissionDetail from './lists/CommissionDetail';
import { DateRange } from './lists/controls';
import DataTransactionReferral from './lists/DataTransactionReferral';
import { profitText, rupiahText } from './parts/format';
import ReferralTab from './ReferralTab';

jest.mock('@/platform/input/clipboard', () => ({ copyText: async () => true }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackMixpanelPage: jest.fn(),
  trackScreenView: jest.fn(),
}));
jest.useFakeTimers({ now: new Date(2024, 1, 10) });

const hosted = (Screen: ComponentType) => () => (
  <LayerHost>
    <Screen />
  </LayerHost>
);
const EDITORS = {
  AturMarkup,
  MyLeadDetail,
  MyLeadShareDetail,
  ReferralLink,
  ReferralDetail: SubReferralDetail,
  commissionDetail: CommissionDetail,
  dataTransactionReferral: DataTransactionReferral,
};
const SCREENS = { ...EDITORS, Referral: hosted(ReferralTab) };

const refused = (id: string): Answer => [400, { status: 0, error_code: 400, errors: { message: { id } } }];
const linksTo = (alias: string) => done([{ label: 'Demo Account', url: `${CLIENT_PATH}/demo/r/${alias}` }]);

type Answers = Record<string, (Answer | Promise<Answer>)[]>;

/** Opens a page. Each path gives its answers in order, then repeats the last. */
const open = async (route: RouteName, params?: object, answers: Answers = {}) => {
  const queues: Answers = {
    'my-referral': [done({ active: 1, client_id: 7, is_show_ultra_low_button: true })],
    'my-links': [linksTo('siti')],
    ...answers,
  };
  const calls = serve((path) => {
    const queue = queues[path.split('/').at(-1)!] ?? [done([])];
    return queue.length > 1 ? queue.shift()! : queue[0]!;
  });
  jest.clearAllMocks();
  resetApp();
  await signedIn();
  renderRoute('Dashboard', SCREENS);
  act(() => navigate(route, params as never));
  await advanceTime(0);
  return (path: string) =>
    calls
      .filter(({ address }) => new URL(address).pathname.endsWith(path))
      .map(({ address, body }) => body ?? Object.fromEntries(new URL(address).searchParams));
};

const press = async (name: string, role = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await advanceTime(0);
};
const search = async (text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText('Cari...'), text);
  await advanceTime(1000);
  await advanceTime(0);
};
const reachEnd = async () => {
  act(() => screen.UNSAFE_getByType(PagedList).props.list.more());
  await advanceTime(0);
};
const pickDates = (start_date: string, end_date: string) =>
  act(() => screen.UNSAFE_getByType(DateRange).props.onChange({ start_date, end_date }));
const chooseFromMenu = async (index = 0) => {
  act(() => general().menuBottomSheet.items[index]!.handlePress());
  await advanceTime(0);
};

test.each([
  [rupiahText(1234.567), '1.234,567'],
  [rupiahText('-1234567'), '-1.234.567'],
  [profitText(-0.004), '-$0.00'],
  [profitText(1234.5), '$1,234.50'],
])('writes %s', (text, expected) => expect(text).toBe(expected));

test.each(Object.keys(EDITORS))('%s sends nothing without its parameters', async (route) => {
  const sent = await open(route as RouteName);
  expect(screen.getByText('Data Tidak Ditemukan')).toBeOnTheScreen();
  expect(sent('')).toEqual([]);
});

describe('the tabs', () => {
  const hidden = { visible: false };
  test.each([
    [undefined, 5],
    [{ isShowSubReferralTab: true }, 6],
    [{ referralData: { is_show_widget_client: hidden, is_show_widget_commission: hidden } }, 3],
  ])('follow the parameters %j', async (params, count) => {
    await open('Referral', params);
    expect(screen.getAllByRole('tab')).toHaveLength(count);
  });

  it("follow the partner's own record when a link has given no parameters", async () => {
    const record = { referral_detail: { referral_type_name: 'GOLD Partner' }, is_show_widget_leads: hidden };
    const sent = await open('Referral', undefined, { 'my-referral': [done(record)] });
    expect(screen.getByRole('tab', { name: 'Sub-Referral' })).toBeOnTheScreen();
    expect(screen.queryByRole('tab', { name: 'Leads' })).toBeNull();
    expect(sent('my-referral')).toHaveLength(1);
  });

  it('show the one at activeTabIndex after a moment', async () => {
    const sent = await open('Referral', { activeTabIndex: 2 });
    expect(sent('my-leads')).toEqual([]);
    await advanceTime(500);
    await advanceTime(0);
    expect(screen.getByRole('tab', { name: 'Leads' })).toBeSelected();
    expect(sent('my-leads')).toHaveLength(1);
  });

  it('are reported by key, the first once it has loaded', async () => {
    const params = { referralData: { is_show_widget_client: hidden } };
    await open('Referral', params, { 'my-referral': [done({ active: 0 })] });
    await press('Leads', 'tab');
    await press('Dashboard', 'tab');
    const properties = { 'Referral Type': 'silver', 'Referral Status': 'Deactivated' };
    expect(jest.mocked(trackMixpanelPage).mock.calls).toEqual(
      ['Referral Dashboard', 'Referral Leads', 'Referral Dashboard'].map((page) => [page, properties]),
    );
    expect(jest.mocked(trackScreenView).mock.calls.flat()).toEqual([
      'Referral',
      'Referral_MyLeads',
      'Referral',
    ]);
  });
});

describe('the first tab', () => {
  it('can repeat a failed load', async () => {
    await open('Referral', undefined, { 'my-links': ['unreachable', linksTo('siti')] });
    await press('Coba Lagi');
    expect(screen.getByText('Link Referral')).toBeOnTheScreen();
  });

  it('shows a new alias, and never the former one', async () => {
    const sent = await open('Referral', undefined, { 'my-links': [linksTo('siti'), linksTo('baru')] });
    await press('Ubah Link Referral');
    expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
    fireEvent.changeText(screen.getByTestId('link_input'), 'baru');
    await press('Submit');
    expect(sent('update-alias')).toEqual([{ client_id: 7, alias_link: 'baru' }]);
    expect(general().alertBottomSheet).toMatchObject({ type: 'SUCCESS_ALERT_REFERRAL_LINK' });
    expect(screen.getByText(/demo\/r\/baru/)).toBeOnTheScreen();
  });

  it('shows an alias that is saved after its editor was left', async () => {
    let resolve!: (answer: Answer) => void;
    const promise = new Promise<Answer>((settle) => (resolve = settle));
    const links = [linksTo('siti'), linksTo('siti'), linksTo('baru')];
    await open('Referral', undefined, { 'my-links': links, 'update-alias': [promise] });
    await press('Ubah Link Referral');
    fireEvent.changeText(screen.getByTestId('link_input'), 'baru');
    await press('Submit');
    act(() => pop());
    await advanceTime(0);
    resolve(done());
    await advanceTime(0);
    await advanceTime(0);
    expect(screen.getByText(/demo\/r\/baru/)).toBeOnTheScreen();
  });

  it('puts a refused Ultra Low switch back', async () => {
    await open('Referral', undefined, { 'set-variable': [refused('Tidak bisa')] });
    await press('Pengaturan Akun Live Ultra Low', 'switch');
    expect(screen.getByRole('switch')).not.toBeChecked();
  });

  it('asks the server for the Ultra Low setting when the reply to its change is lost', async () => {
    const record = { active: 1, is_show_ultra_low_button: true };
    const answers: Answers = {
      'my-referral': [done({ ...record, is_show_ultra_low: 0 })],
      'set-variable': ['unreachable'],
    };
    await open('Referral', undefined, answers);
    answers['my-referral']!.unshift(done({ ...record, is_show_ultra_low: 1 }));
    await press('Pengaturan Akun Live Ultra Low', 'switch');
    expect(screen.getByRole('switch')).toBeChecked();
  });

  it('shows the new Ultra Low setting after a slow save during which the tab was left', async () => {
    let save = (_answer: Answer) => {};
    const record = { active: 1, is_show_ultra_low_button: true };
    const answers: Answers = {
      'my-referral': [done({ ...record, is_show_ultra_low: 0 })],
      'set-variable': [new Promise((resolve) => (save = resolve))],
    };
    await open('Referral', undefined, answers);
    await press('Pengaturan Akun Live Ultra Low', 'switch');
    await press('Komisi', 'tab');
    await press('Dashboard', 'tab');
    answers['my-referral']!.unshift(done({ ...record, is_show_ultra_low: 1 }));
    save(done({}));
    await advanceTime(0);
    expect(screen.getByRole('switch')).toBeChecked();
  });

  test.each([
    ['same_sales', [], { reactivation_type: 'same_sales' }],
    [
      'different_sales',
      [['Lanjut']],
      { reactivation_type: 'different_sales', alias: 'A1', alias_type: 'sales' },
    ],
    [
      'different_sales',
      [['Gunakan Sales Sebelumnya*', 'radio'], ['Lanjut']],
      { reactivation_type: 'same_sales' },
    ],
  ])('asks for a reactivation: %s, %j', async (reactivation_type, presses, body) => {
    const sent = await open('Referral', undefined, {
      'my-referral': [done({ is_show_reactivation: true })],
      'my-links': [refused('Referral not active')],
      'reactivation-attributes': [done({ reactivation_type })],
    });
    act(() => void store.dispatch(setContactSales({ alias_link: 'A1' })));
    await press('Aktifkan Akun Referral');
    for (const [name, role] of presses) await press(name!, role);
    expect(sent('reactivation-submit')).toEqual([body]);
    expect(screen.getByRole('button', { name: 'Email Aktivasi Terkirim' })).toBeDisabled();
  });
});

describe('the lists', () => {
  const commissions = done([{ client_first_name: 'Agustin', account: '1' }], { totalCount: 2 });

  it('page the query on screen, not the dates in the fields', async () => {
    const sent = await open('Referral', undefined, { 'my-commission': [commissions] });
    await press('Komisi', 'tab');
    pickDates('2024-01-01', '2024-01-31');
    await reachEnd();
    await press('Terapkan');
    const february = { start_date: '2024-02-01', end_date: '2024-02-29', search_query: '' };
    expect(sent('my-commission').slice(0, 3)).toEqual([
      february,
      { ...february, page: '2' },
      { start_date: '2024-01-01', end_date: '2024-01-31', search_query: '' },
    ]);
  });

  it('tell a search without a match from an empty list, and let it be cleared', async () => {
    await open('Referral', undefined, { 'my-commission': [commissions, done([])] });
    await press('Komisi', 'tab');
    await search('zzz');
    await press('Terapkan');
    expect(screen.getByText('Klien tidak ditemukan')).toBeOnTheScreen();
    await search('');
    expect(screen.getByText('Belum memiliki Komisi')).toBeOnTheScreen();
    expect(screen.queryByPlaceholderText('Cari...')).toBeNull();
  });

  const client = { id: 5, account: 71, client_first_name: 'Agus', status_label: { code: 'active' } };
  test.each([
    [{ is_show_trade_history: 1, is_agree_agreement: 1 }, 'Lihat Data Transaksi'],
    [{ is_show_trade_history: 1 }, 'Ajukan Persetujuan Data Pribadi ke Klien'],
    [{ is_show_setting_markup: 1, is_show_trade_history: 1, is_agree_agreement: 1 }, 'Markup 5'],
  ])('offer a client with %j "%s"', async (flags, label) => {
    await open('Referral', undefined, {
      'my-clients': [done([{ ...client, ...flags }])],
      'update-markup-account-attributes': [done({ markup_commission_list: { 5: 'Markup 5' } })],
    });
    await press('Klien Saya', 'tab');
    await press('Opsi Agus');
    expect(general().menuBottomSheet.items).toMatchObject([{ label }]);
  });

  it("reload the leads after a lead's markup was saved", async () => {
    const sent = await open('Referral', undefined, {
      'my-leads': [done([{ id: 9, first_name: 'Oki', is_show_setting_lead: 1 }])],
      'set-markup-lead-commission-percentage-attributes': [
        done({ markup_list: { 5: 'Markup 5' }, markup_commission: 5, commission_percentage_take: 20 }),
      ],
    });
    await press('Leads', 'tab');
    await press('Opsi Oki');
    await chooseFromMenu();
    await press('Submit');
    expect(sent('commission-percentage')).toEqual([
      { contact_id: 9, commission_percentage_take: 20, markup_commission: '5' },
    ]);
    expect(sent('my-leads')).toHaveLength(2);
  });

  const record = (take: number) =>
    done({
      referral_detail: { referral_type_name: 'gold' },
      is_show_default_commission_percentage_take: true,
      default_commission_percentage_take: take,
    });

  it('show a default that was saved after its tab was left, and every lead after a save', async () => {
    let resolve!: (answer: Answer) => void;
    const saving = new Promise<Answer>((settle) => (resolve = settle));
    await open('Referral', undefined, {
      'my-referral': [record(10), record(10), record(10), record(20)],
      'my-leads': [done([{ id: 9, first_name: 'Oki' }])],
      'set-gold-commission-setting-submit': [saving],
    });
    await press('Sub-Referral', 'tab');
    fireEvent.changeText(screen.getByTestId('default_take_sub_referral'), '20');
    await press('Apply');
    await press('Leads', 'tab');
    await search('Oki');
    resolve(done());
    await advanceTime(0);
    await advanceTime(0);
    expect(screen.getAllByTestId('default_take_sub_referral').at(-1)).toHaveProp('value', '20');
    expect(screen.getByPlaceholderText('Cari...')).toHaveProp('value', '');
  });

  it('show the default that the server has when the reply to its change is lost', async () => {
    const answers: Answers = {
      'my-referral': [record(10)],
      'set-gold-commission-setting-submit': ['unreachable'],
    };
    await open('Referral', undefined, answers);
    await press('Sub-Referral', 'tab');
    fireEvent.changeText(screen.getByTestId('default_take_sub_referral'), '20');
    answers['my-referral']![0] = record(20);
    await press('Apply');
    await advanceTime(1100);
    expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  });

  it("don't say that a client hasn't traded when nothing could be read", async () => {
    const lost = {
      'live-account-trade-summary': ['unreachable'],
      'live-account-trade-history': ['unreachable'],
    };
    await open('dataTransactionReferral', { account: 71 }, lost as Record<string, Answer[]>);
    expect(screen.getByText('Data belum dapat dimuat')).toBeOnTheScreen();
    expect(screen.queryByText(/0\.00|belum melakukan transaksi/)).toBeNull();
  });
});

it('saves no markup that is not among the options', async () => {
  const attributes = done({ markup_commission_list: { 5: 'Markup 5' }, markup_commission: 7 });
  const sent = await open('AturMarkup', { id: 5 }, { 'update-markup-account-attributes': [attributes] });
  await press('Submit');
  expect(toast()).toBe('Gagal Atur Markup');
  expect(sent('update-markup-account')).toEqual([]);
});

it('opens an editor anew only with the markup that is still being saved', async () => {
  let answer = (_answer: Answer) => {};
  const client = { type: 'myclient', id: 5, name: 'Budi' } as const;
  const attributes = { markup_commission_list: { 5: 'Markup 5' }, markup_commission: 5 };
  const sent = await open('AturMarkup', client, {
    'update-markup-account-attributes': [done(attributes)],
    'update-markup-account': [new Promise((resolve) => (answer = resolve))],
  });
  await press('Submit');
  act(() => pop());
  act(() => navigate('AturMarkup', client));
  await advanceTime(0);
  expect(sent('update-markup-account-attributes')).toHaveLength(1);

  answer(done());
  await advanceTime(0);
  expect(sent('update-markup-account-attributes')).toHaveLength(2);
});

test.each<[Answer, Answer, RouteName]>([
  [done(), done(), 'Dashboard'],
  [[200, { status: 0 }], done(), 'MyLeadShareDetail'],
  [done(), refused('Take salah'), 'MyLeadShareDetail'],
])("a lead's takes count as saved only after both requests: %j, %j", async (markup, takes, route) => {
  const answers = { 'set-markup-lead': [markup], 'set-markup-lead-commission-percentage': [takes] };
  await open('MyLeadShareDetail', { detail: { id: 9 } }, answers);
  await press('Update Rebate');
  expect(getCurrentRoute()?.name).toBe(route);
  expect(toast() === 'Berhasil Update take %').toBe(route === 'Dashboard');
});
