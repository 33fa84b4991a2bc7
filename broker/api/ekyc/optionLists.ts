import { LISTS } from '../../fixtures/lists';
import { REGIONS } from '../../fixtures/regions';
import { accepts, InvalidRequest, numeric, oneOf, text } from '../../http/fields';
import { open } from '../../http/operations';
import { Refusal } from '../../refusal';
import { accountTypesOf, PRODUCT } from './accountTypes';

export const INDONESIA = 101;

const entries = (type: string) => {
  const names = LISTS[type];
  if (!names) throw new Refusal('Daftar tidak ditemukan.', {}, 404);
  return names.map((name, index) => ({ id: index + (type === 'country' ? INDONESIA : 1), name }));
};

/** A village's value is its postal code. */
type Region = string | { [name: string]: Region };

/** 2 is the second province, 201 the first city in it, and so on. */
const regionOf = (id: number): Region =>
  id < 1 ? REGIONS : (Object.values(regionOf(Math.floor(id / 100)))[(id % 100) - 1] ?? {});

export const regionsIn = (parent: number) =>
  Object.entries(regionOf(parent)).map(([name, region], index) => ({
    id: parent * 100 + index + 1,
    name,
    ...(typeof region === 'string' && { kodepos: region }),
  }));

const currencies = [
  { id: 1, name: 'IDR', curr_code: 'IDR' },
  { id: 148, name: 'USD', curr_code: 'USD' },
];

export const listOf = (type: string) => (type === 'currency' ? currencies : entries(type));

/** The options of select fields. */
export const optionLists = open({
  'GET /v3/live-attributes/live-attributes': accepts(
    {
      query: {
        type: text,
        id: numeric.optional(),
        product_id: numeric.optional(),
        transaction_type_id: numeric.optional(),
      },
    },
    ({ query: { type, id, product_id, transaction_type_id } }) => {
      if (type === 'product') return [PRODUCT];
      if (type === 'transactionType')
        return accountTypesOf(product_id).map(({ id, account_type }) => ({ id, name: account_type }));
      if (type === 'rate')
        return accountTypesOf(product_id).find(({ id }) => id === transaction_type_id) ?? {};
      if (type === 'province') return regionsIn(0);
      if (type === 'city' || type === 'district' || type === 'SUBDISTRICT') {
        if (id === undefined) throw new InvalidRequest('Invalid request: "id" is missing.');
        return regionsIn(id);
      }
      return listOf(type);
    },
  ),

  ...Object.fromEntries(
    Object.keys(LISTS).map((type) => [
      `GET /v3/live/${type}/attributes`,
      accepts({ query: { type: oneOf(type).optional() } }, () => entries(type)),
    ]),
  ),

  'GET /v3/live/bankaccounttolva/attributes': () =>
    currencies.map(({ id, curr_code }) => ({
      id,
      name: 'Bank Nusantara',
      account_number: `70010020${id}`,
      curr_code,
    })),
});

/** The sales service, which the demo registration calls. */
export const sales = open({ 'GET /v1/registration/get-province-list': () => regionsIn(0) });
