import type { Page } from '@playwright/test';
import type { Screen } from '../screen';

type Step = (page: Page) => Promise<unknown>;

const shown = (page: Screen['page'], params: object, state?: string, ...steps: Step[]): Screen => ({
  page,
  params,
  state,
  client: 'partner',
  steps: async (browser) => {
    for (const step of steps) await step(browser);
  },
});
const dashboard = (state: string, ...steps: Step[]) => shown('Referral', {}, `partner ${state}`, ...steps);

const tab = (name: string) => (page: Page) => page.getByRole('tab', { name, exact: true }).click();
const press = (name: string) => (page: Page) => page.getByRole('button', { name, exact: true }).click();
const see = (text: string) => (page: Page) => page.getByText(text).first().scrollIntoViewIfNeeded();

const person = { id: 8215, first_name: 'Oki Setiawan', email: 'oki.setiawan@mail.test' };
const takes = {
  markup_commission: 5,
  minimum_commission_percentage_take: 12,
  recom_commission_percentage_take: 30,
};
const lead = { ...person, ...takes, lead_status_name: 'Belum Deposit', created_date: '2024-03-05 09:30:00' };
const member = {
  ...person,
  actived_date: '2024-03-05',
  total_lifetime_account: 7,
  total_lifetime_lot: 49.8,
  sales_first_name: 'Rina Wulandari',
  referral_setting_gold_commission: { ...takes, rebate: '20%' },
};
const day = { date: '2024-03-05', total_lot: 1.2, net_commission_amount: 58_500 };
const commission = {
  client_first_name: person.first_name,
  client_email: person.email,
  account: '710401',
  total_lot: 2.4,
  net_commission_amount: 117_000,
  detail: { data: [day, { ...day, date: '2024-03-06' }] },
};

const lapsed = (state: string, ...steps: Step[]): Screen => ({
  ...shown('Referral', {}, `partner ${state}`, ...steps),
  prepare: async (control) => {
    await control('PATCH users/partner@qiva.test', {
      user: { referral: { process_status: 'reactivation' } },
    });
    const sales = { branch_name: 'Jakarta Sudirman', sales_name: 'Rina Wulandari' };
    const new_sales = { branch_name: 'Surabaya Darmo', sales_name: 'Doni Saputra' };
    await control('POST replies', {
      path: '/api/v3/referral/reactivation-attributes',
      status: 200,
      body: { status: 1, data: { reactivation_type: 'different_sales', current_sales: sales, new_sales } },
    });
  },
});

export const screens: Screen[] = [
  dashboard('links', see('Link Referral')),
  dashboard('settings', see('Dokumen Persetujuan')),
  dashboard('widget', see('QIVA Jakarta')),
  dashboard('markup info', press('Informasi perubahan markup')),
  dashboard('clients', tab('Klien Saya'), see('No. Akun')),
  dashboard('data notice', tab('Klien Saya'), (page) => page.getByText('Baca selengkapnya').click()),
  dashboard('sub-referrals', tab('Sub-Referral'), see('Default Take %')),
  dashboard('leads', tab('Leads'), see('Email / No. Handphone')),
  dashboard('commissions', tab('Komisi'), see('Nomor Akun')),
  { ...dashboard('no leads', tab('Leads'), see('Belum memiliki Leads')), empty: /my-leads/ },
  dashboard('info', tab('Info')),
  lapsed('inactive', see('Aktifkan Akun Referral')),
  lapsed('why inactive', press('Informasi akun referral Anda')),
  lapsed('choice of sales', press('Aktifkan Akun Referral'), see('Ya, Setuju Pindah')),
  shown('dataTransactionReferral', { account: '710401' }, 'partner', see('Symbol')),
  shown('AturMarkup', { type: 'subreferral', id: 401, name: 'Arif Budiman' }, 'partner', see('Markup 5')),
  shown('AturMarkup', {}, 'partner without a member'),
  shown('ReferralLink', { name: 'siti', clientId: 10_103 }, 'partner'),
  shown('ReferralDetail', { detail: member }, 'partner'),
  shown('MyLeadDetail', { detail: lead }, 'partner'),
  shown('MyLeadShareDetail', { detail: lead, rebate: { sisa_rebate: '10%' } }, 'partner'),
  shown('commissionDetail', { detail: commission }, 'partner'),
];
