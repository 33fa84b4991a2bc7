import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { DepositAccount } from '@/model/deposit';
import { formAttributeFinder } from '@/pure/forms';
import { serve } from '@/services/testing';
import { store } from '@/store';
import * as options from '.';

/** Answers every call with this body, and tells what was asked. */
const answering = (body: unknown) => {
  const calls = serve(() => [200, { status: 1, ...(body as object) }]);
  return () => decodeURIComponent(calls.at(-1)!.address.replace(/^.*?(?=\/v\d)/, ''));
};

const bank = { id: 7, bank_name: 'BCA', bank_account_no: '0123', bank_account_name: 'Ayu' };

test.each<
  [name: string, load: (set: jest.Mock) => Promise<unknown>, asked: string, entry: object, option: object]
>([
  [
    'countries',
    options.retrieveClaCountries,
    '/v3/live-attributes/live-attributes?type=country',
    { id: 62, name: 'Indonesia' },
    { value: 62, label: 'Indonesia' },
  ],
  [
    'villages with their postal codes',
    (set) => options.retrieveClaKelurahan(31, set),
    '/v3/live-attributes/live-attributes?type=SUBDISTRICT&id=31',
    { id: 9, name: 'Braga', kodepos: '40111' },
    { value: 9, label: 'Braga', kodepos: '40111' },
  ],
  [
    'provinces',
    options.retrieveClaProvinces,
    '/v3/live-attributes/live-attributes?type=province',
    { id: 32, name: 'Jawa Barat' },
    { value: 32, label: 'Jawa Barat' },
  ],
  [
    'provinces before there is an account',
    (set) => options.retrieveClaProvinces(set, 'register'),
    '/v1/registration/get-province-list',
    { id: 32, name: 'Jawa Barat' },
    { value: 32, label: 'Jawa Barat' },
  ],
  [
    'bank accounts to deposit from',
    (set) => options.retriveBankAccountDeposit(set, { page_type: 'deposit', limit: -1, live_id: 5 }),
    '/v3/profile/profile-bank-list?page_type=deposit&limit=-1&live_id=5',
    { ...bank, bank_currency_code: 'USD' },
    { value: 7, label: 'BCA USD - 0123', currency: 'USD' },
  ],
  [
    'bank accounts without a currency',
    options.retriveBankAccountDeposit,
    '/v3/profile/profile-bank-list',
    { ...bank, bank_currency_code: '' },
    { value: 7, label: 'BCA - 0123' },
  ],
])('%s', async (_name, load, asked, entry, option) => {
  const call = answering({ data: [entry] });
  const setList = jest.fn();
  await expect(load(setList)).resolves.toMatchObject({ data: [entry] });
  expect(call()).toBe(asked);
  expect(setList).toHaveBeenCalledWith([expect.objectContaining(option)]);
});

test('a trading account without a bank account can be chosen too', () => {
  const account = {
    live_id: 5,
    account: '700201',
    transaction_type_name: 'Pro',
    currency: 'USD',
    equity: 10,
    rate: 2,
  };
  const accounts = [{ ...account, bank_account: [{ bank_id: 7 }] }, account] as DepositAccount[];
  const option = { value: 5, label: '700201 - Pro (USD)', equity: 20 };
  expect(accounts.map(options.fundedAccount)).toEqual([
    expect.objectContaining({ ...option, bank_id: 7 }),
    expect.objectContaining({ ...option, bank_id: undefined }),
  ]);
});

test('a reply without its list fails and sets nothing', async () => {
  answering({});
  const setList = jest.fn();
  await expect(options.retrieveClaCountries(setList)).rejects.toMatch('no data');
  await expect(options.retrieveFromAccountPage()).rejects.toMatch('no data');
  expect(setList).not.toHaveBeenCalled();
});

test('a field that the server does not name has no attribute', () => {
  const list = [{ attribute: 'city', is_required: true }];
  expect(formAttributeFinder(list, 'city')).toBe(list[0]);
  expect(formAttributeFinder(list, 'City')).toEqual({});
  expect(formAttributeFinder(null, 'city')).toEqual({});
});

test('a field that depends on another is filled once that has its value', async () => {
  const asked = answering({ data: [{ id: 5, name: 'Bandung' }] });
  const { result, rerender } = renderHook(
    ({ province }: { province: number | null }) => options.useOptions(options.retrieveClaKabupaten, province),
    {
      initialProps: { province: null } as { province: number | null },
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  expect(result.current).toEqual({ loading: false });
  rerender({ province: 32 });
  expect(result.current.loading).toBe(true);
  await waitFor(() => expect(result.current.items).toEqual([{ value: 5, label: 'Bandung' }]));
  expect(asked()).toBe('/v3/live-attributes/live-attributes?type=city&id=32');
});
