import { randomInt } from 'node:crypto';
import { z } from 'zod';
import type { RewardDetail, RewardProduct } from '@/model/rewards';
import { accountsOf } from '../../clients';
import { accepts, id, numeric, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { refuseUnless } from '../../refusal';
import { jakartaTime } from '../../serverTime';
import { regionsIn } from '../ekyc/optionLists';
import { catalogue, CATEGORIES, pictureOf, type Reward, skuOf } from './catalogue';
import { ledgerOf, pointsOf, type Redemption } from './ledger';

const listed = (origin: string, reward: Reward): RewardProduct => ({
  product_id: reward.id,
  name: reward.name,
  image: origin + pictureOf(reward),
  point: (reward.formerPrice ?? reward.price).toFixed(2),
  sale_point: reward.price.toFixed(2),
  is_sale: reward.formerPrice ? 1 : 0,
  stock_available: reward.stock,
  category: { category_name: CATEGORIES[reward.category] },
});

const termsOf = ({ isDigital }: Reward) => [
  isDigital
    ? 'Kode dikirim ke email yang terdaftar.'
    : 'Dikirim gratis ke seluruh Indonesia, paling lama 20 hari kerja.',
  'Poin yang sudah ditukar tidak dapat dikembalikan.',
  'Hadiah tidak dapat diuangkan.',
];

const redeemRequest = z.discriminatedUnion('address_type', [
  z.strictObject({ address_type: oneOf('domisili'), sku_id: id, trackname: text }),
  z.strictObject({
    address_type: oneOf('manual'),
    sku_id: id,
    address: text,
    zip_code: text,
    province_id: numeric,
    kabupaten_id: numeric,
    kecamatan_id: numeric,
    kelurahan_id: numeric,
    receiver_name: text,
    receiver_mobile_phone: text,
  }),
]);

/** Each region lies in the one before it. */
const isRegionChain = (ids: number[]) =>
  ids.every((region, level) => regionsIn(ids[level - 1] ?? 0).some((one) => one.id === region));

export const products = signedIn({
  'GET /v3/loyalty/category-list': () =>
    Object.entries(CATEGORIES).map(([category_code, category_name]) => ({ category_code, category_name })),

  'GET /v3/loyalty/product-list': accepts(
    { query: { category: text.optional(), filter_title: text.optional() } },
    ({ world, origin, query: { category, filter_title = '' } }) =>
      catalogue(world)
        .filter(
          (reward) =>
            (!category || reward.category === category) &&
            reward.name.toLowerCase().includes(filter_title.trim().toLowerCase()),
        )
        .map((reward) => listed(origin, reward)),
  ),

  'GET /v3/loyalty/product-detail': accepts(
    { query: { product_id: numeric } },
    ({ world, origin, query }): RewardDetail => {
      const reward = catalogue(world).find((one) => one.id === query.product_id);
      refuseUnless(reward, 'Hadiah tidak ditemukan.');
      const terms = termsOf(reward).map((term) => `<li>${term}</li>`);
      return {
        ...listed(origin, reward),
        images: [{ image: origin + pictureOf(reward) }],
        variants: [{ options: { sku_id: skuOf(reward), stock_available: reward.stock } }],
        full_description: `<p>${reward.description}</p><h4>Syarat dan ketentuan</h4><ul>${terms.join('')}</ul>`,
        category_product: reward.isDigital ? 'digital' : 'physical',
      };
    },
  ),

  'POST /v3/loyalty/redeem-submit': accepts({ json: redeemRequest }, ({ world, client, body }) => {
    const reward = catalogue(world).find((one) => skuOf(one) === body.sku_id);
    refuseUnless(reward, 'Hadiah tidak ditemukan.');
    refuseUnless(accountsOf(client, 'live').length > 0, 'Penukaran hanya untuk pemilik Akun Live.');
    refuseUnless(reward.stock > 0, 'Stok hadiah sudah habis.');
    refuseUnless(pointsOf(world, client) >= reward.price, 'Poin Anda tidak mencukupi.');
    refuseUnless(
      body.address_type === 'domisili' ||
        isRegionChain([body.province_id, body.kabupaten_id, body.kecamatan_id, body.kelurahan_id]),
      'Alamat pengiriman tidak valid.',
    );

    const redemption: Redemption = { at: world.now(), reward, status: 'Request' };
    reward.stock -= 1;
    ledgerOf(world, client).redemptions.unshift(redemption);
    world.backOffice.schedule(() => {
      Object.assign(
        redemption,
        reward.isDigital ? { status: 'Done' } : { status: 'Shipped', receipt: `KN00${randomInt(1e7, 1e8)}` },
      );
      notify(world, client, {
        type: 'update',
        subject: 'Hadiah Anda Telah Dikirim',
        message: `<p>${reward.name} telah kami kirim. Lihat rinciannya di Riwayat Tukar.</p>`,
        about: {
          type: 'REDEEM',
          detail: {
            product_name: reward.name,
            total_point: reward.price,
            order_date: jakartaTime(redemption.at),
            shipping_method_name: reward.isDigital ? 'Email' : 'Kurir',
          },
        },
      });
    }, 10);
    return {};
  }),
});
