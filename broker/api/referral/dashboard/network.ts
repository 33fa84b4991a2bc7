import type { ReferralTrade } from '@/model/partners';
import type { Client } from '../../../clients';
import { hoursAgo } from '../../../serverTime';

const NAMES = [
  ...[
    'Rizky Ramadhan',
    'Bunga Lestari',
    'Teguh Santoso',
    'Maya Anggraini',
    'Agus Hermawan',
    'Putri Maharani',
  ],
  ...['Joko Susilo', 'Nyoman Adiputra Wiranatakusuma', 'Fitri Handayani', 'Wahyu Hidayat', 'Cahyo Nugroho'],
  ...['Sri Wahyuni', 'Indra Gunawan', 'Dian Permatasari', 'Lukman Hakim', 'Yuni Astuti', 'Galih Saputra'],
  ...['Kartika Sari', 'Usman Hidayat', 'Hana Kusuma', 'Eko Prasetyo', 'Vina Oktaviani', 'Zainal Arifin'],
  ...['Ayu Pratiwi', 'Hendra Wijaya', 'Citra Maulida', 'Oki Setiawan', 'Endah Purnama', 'Bayu Firmansyah'],
  ...['Gita Safitri', 'Dodi Irawan', 'Fajar Siregar'],
];
const PARTNERS = [
  ...['Arif Budiman', 'Laras Ayuningtyas', 'Kevin Halim', 'Desi Anggraeni', 'Irfan Maulana', 'Farah Nabila'],
  ...['Erwin Simanjuntak', 'Hesti Puspita', 'Candra Kurniawan', 'Julia Tanjung', 'Gilang Mahendra'],
  'Bella Safira',
];
const ACTIVE = { code: 'active', label: 'Active' };
const STATUSES = [
  { code: 'deposit_now', label: 'Belum Deposit' },
  { code: 'process', label: 'Diproses' },
  { code: 'incomplete', label: 'Belum Lengkap' },
  { code: 'rejected', label: 'Ditolak' },
  { code: 'inactive', label: 'Tidak Aktif' },
];
const PRODUCTS = [
  { symbol: 'XAUUSD', price: 2345.5, digits: 2, pointValue: 1 },
  { symbol: 'EURUSD', price: 1.0852, digits: 5, pointValue: 1 },
  { symbol: 'GBPUSD', price: 1.2714, digits: 5, pointValue: 1 },
];
const ACTIVE_ACCOUNTS = 14;
const CLIENTS = 14;
export const NOT_CLOSED = '1970-01-01 00:00:00';

export const statusOfAccount = (status: string) =>
  [ACTIVE, ...STATUSES].find(({ code }) => code === status) ?? { code: status, label: 'Ditangguhkan' };

const pick = <Item>(items: Item[], index: number) => items[index % items.length]!;
const emailOf = (name: string) => `${name.toLowerCase().split(' ').slice(0, 2).join('.')}@mail.test`;
export const sum = (figures: number[]) => Number(figures.reduce((a, b) => a + b, 0).toFixed(2));

/** Two months of trading, the newest first: the latest position is still open, and it all began with a deposit. */
const tradesOf = (seed: number): ReferralTrade[] => {
  const trades = Array.from({ length: 24 + ((seed * 7) % 20) }, (_, index) => {
    const { symbol, price, digits, pointValue } = pick(PRODUCTS, seed + index);
    const hours = (seed % 3) * seed + index * index * 0.8;
    const isBuy = (seed + index) % 2 === 0;
    const lot = (1 + ((seed * 3 + index * 7) % 15)) / 10;
    const points = ((seed * 53 + index * 97) % 700) - 300;
    const at = (offset: number) => Number((price + offset / 10 ** digits).toFixed(digits));
    return {
      cmd_name: isBuy ? 'BUY' : 'SELL',
      symbol,
      lot,
      open_time: hoursAgo(hours),
      close_time: index ? hoursAgo(hours - 0.5) : NOT_CLOSED,
      open_price: at(index * 11),
      close_price: at(index * 11 + (isBuy ? points : -points)),
      pl: sum([points * pointValue * lot]),
    };
  });
  const open_time = hoursAgo(65 * 24);
  const deposit = { cmd_name: 'BALANCE', symbol: '', lot: 0, open_price: 0, close_price: 0 };
  return [...trades, { ...deposit, open_time, close_time: open_time, pl: 5000 + seed * 1250 }];
};

/** Everyone under the partner of the fixtures. Nobody can sign in as any of them. */
export const createNetwork = () => ({
  accounts: Array.from({ length: ACTIVE_ACCOUNTS + STATUSES.length }, (_, index) => {
    const isActive = index < ACTIVE_ACCOUNTS;
    const name = NAMES[index % CLIENTS]!;
    return {
      id: 5101 + index,
      account: String(710_401 + index),
      name,
      email: emailOf(name),
      type: pick(['Standard', 'Pro', 'Ultra Low'], index),
      status: isActive ? ACTIVE : STATUSES[index - ACTIVE_ACCOUNTS]!,
      created: hoursAgo((70 + (isActive ? index * 9 : index)) * 24 + index * 5),
      markup: pick([0, 5, 10], index),
      canSetMarkup: index % 3 === 1 && isActive,
      hasConsent: index % 3 === 0 && isActive,
      trades: isActive ? tradesOf(index) : [],
      /** The account's client, if somebody can sign in as them. */
      owner: undefined as Client | undefined,
    };
  }),

  leads: NAMES.map((name, index) => ({
    id: 8201 + index,
    client_id: 20_301 + index,
    first_name: name,
    email: emailOf(name),
    mobile_phone: `62812${String(31_450_907 + index * 1_730_411)}`,
    lifecycle_name: index < CLIENTS ? 'Client' : 'DEMO',
    lead_status_name:
      index < CLIENTS ? 'Active' : pick(['Belum Lengkap', 'Belum Deposit', 'Ditolak', 'Tidak Aktif'], index),
    created_date: hoursAgo((index < CLIENTS ? 72 + index * 9 : 1 + ((index * 7) % 60)) * 24),
    is_show_setting_lead: index >= CLIENTS,
    markup_commission: pick([0, 5, 10], index),
    take: 20,
    minimum_commission_percentage_take: 10,
    recom_commission_percentage_take: 20,
  })),

  subReferrals: PARTNERS.map((name, index) => ({
    id: 401 + index,
    client_id: 20_401 + index,
    first_name: name,
    email: emailOf(name),
    actived_date: hoursAgo((20 + index * 31) * 24),
    sales_first_name: pick(['Rina Wulandari', 'Doni Saputra'], index),
    total_lifetime_account: 2 + ((index * 5) % 17),
    total_lifetime_lot: sum([12.5 + index * 37.3]),
    is_show_setting_referral: index % 4 !== 3,
    markup_commission: pick([5, 0, 10], index),
    take: 25,
    minimum_commission_percentage_take: 12,
    recom_commission_percentage_take: 30,
  })),
});

export type Network = ReturnType<typeof createNetwork>;
