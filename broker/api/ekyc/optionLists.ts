import { LISTS } from '../../fixtures/lists';
import { REGIONS } from '../../fixtures/regions';
import { accepts, InvalidRequest, numeric, oneOf, text } from '../../http/fields';
import { open } from '../../http/operations';
import { Refusal } from '../../refusal';

const entries = (type: string) => {
  const names = LISTS[type];
  if (!names) throw new Refusal('Daftar tidak ditemukan.', {}, 404);
  return names.map((name, index) => ({ id: index + 1, name }));
};

/** A village is its postal code. */
type Region = string | { [name: string]: Region };

/** 2 is the second province, 201 the first city in it, and so on. */
const regionOf = (id: number): Region =>
  id < 1 ? REGIONS : (Object.values(regionOf(Math.floor(id / 100)))[(id % 100) - 1] ?? {});

const regionsIn = (parent: number) =>
  Object.entries(regionOf(parent)).map(([name, region], index) => ({
    id: parent * 100 + index + 1,
    name,
    ...(typeof region === 'string' && { kodepos: region }),
  }));

const currencies = [
  { id: 1, name: 'IDR', curr_code: 'IDR' },
  { id: 148, name: 'USD', curr_code: 'USD' },
];

/** What select fields choose from. */
export const optionLists = open({
  'GET /v3/live-attributes/live-attributes': accepts(
    { query: { type: text, id: numeric.optional() } },
    ({ query: { type, id } }) => {
      if (type === 'province') return regionsIn(0);
      if (type === 'city' || type === 'district' || type === 'SUBDISTRICT') {
        if (id === undefined) throw new InvalidRequest('Invalid request: "id" is missing.');
        return regionsIn(id);
      }
      return type === 'currency' ? currencies : entries(type);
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

/** The sales service, which the demo registration asks. */
export const sales = open({ 'GET /v1/registration/get-province-list': () => regionsIn(0) });
