import type { Page } from '@playwright/test';
import type { Screen } from '../screen';
import { untilText } from '../steps';

const tab = (name: string, words: string) => async (page: Page) => {
  await page.getByRole('tab', { name }).click();
  await untilText(words)(page);
};
const dataRewards = { sku_id: '7001', trackname: 'Koper Kabin', address_type: 'domisili' };
const event = {
  id: 1,
  event_name: 'Prospek Emas Akhir Tahun',
  event_description: '<p>Bahas arah harga emas bersama analis QIVA, lengkap dengan sesi tanya jawab.</p>',
  event_participant_type_name: 'Semua Nasabah',
  event_location: 'Webinar',
  event_time_start: '19:00',
  event_time_end: '21:00',
  event_type_name: 'Online',
};

const pictures: Screen[] = [
  { page: 'reward', steps: untilText('SALE') },
  { page: 'reward', state: 'demo', client: 'demo', steps: untilText('SALE') },
  { page: 'reward', state: 'points', steps: tab('Riwayat Poin', 'Poin History') },
  { page: 'reward', state: 'redemptions', steps: tab('Riwayat Tukar', 'Status') },
  {
    page: 'SearchReward',
    params: { rewardPoint: { data: { total_point: 3000 } } },
    steps: async (page) => {
      await page.getByRole('searchbox').fill('ph');
      await page.keyboard.press('Enter');
      await untilText('SALE')(page);
    },
  },
  {
    page: 'RewardDetail',
    params: { detail: { product_id: 1 }, myRewardPoint: 5000 },
    steps: untilText('Stok Tersedia'),
  },
  { page: 'TukarRewards', params: { dataRewards } },
  {
    page: 'TukarRewards',
    state: 'manual',
    params: { dataRewards },
    steps: (page) => page.getByRole('radio', { name: 'Kirim Ke Alamat Berbeda' }).click(),
  },
  { page: 'KonfirmasiRewards', params: { valuesDomisili: dataRewards } },
  { page: 'SuksesRedeem' },
  {
    page: 'eventDetail',
    params: { detail: { event_type_name: 'Online', data: event } },
    steps: (page) => page.getByRole('button', { name: 'Register Now' }).click(),
  },
];

export const screens = pictures.map((picture): Screen => ({ client: 'live', ...picture }));
