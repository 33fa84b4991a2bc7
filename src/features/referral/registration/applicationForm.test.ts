import type { Fields } from '@/model/api';
import {
  checkApplication,
  commissionChange,
  formAttributesOf,
  initialValues,
  registrationFormOf,
} from './applicationForm';

const attributes = formAttributesOf({
  alias_link: {},
  mobile_phone: { value: '0812', required: false },
  domisili_province_id: { required: true },
  bank_id: { value: 2, required: true },
  bank_branch: { required: true },
});
const initial = initialValues(attributes, 7);

test.each<[Fields, Fields]>([
  [{}, {}],
  [{ alias_link: 'ab' }, { alias_link: 'alias_link_length' }],
  [{ alias_link: 'a-b' }, { alias_link: 'alias_link_rules' }],
  [{ alias_link: 'a_ ^' }, {}],
  [{ mobile_phone: '' }, { mobile_phone: 'mobile_phone_required' }],
  [{ domisili_country_id: 101 }, { domisili_province_id: 'domisili_province_id_required' }],
  [{ bank_id: null }, {}],
  [commissionChange(attributes, 0), { bank_id: 'bank_id_required' }],
])('%j gives the errors %j', (change, expected) => {
  const errors = Object.entries(checkApplication(attributes, { ...initial, ...change }));
  expect(Object.fromEntries(errors.filter(([, error]) => error))).toEqual(expected);
});

test('what was typed for a new account is not sent with a registered one', () => {
  const typed = { ...initial, ...commissionChange(attributes, 0), bank_id: 5, bank_account_no: '123' };
  expect(registrationFormOf(typed, 9)).toMatchObject({
    client_profile_bank_id: null,
    bank_id: 5,
    identity_type_id: 1,
  });
  const registered = { ...typed, ...commissionChange(attributes, 7), nationality_type_id: 2 };
  expect(registrationFormOf(registered, 9)).toMatchObject({
    client_profile_bank_account_list: 7,
    client_profile_bank_id: 7,
    bank_id: 2,
    bank_account_no: null,
    identity_type_id: 3,
    npwp_no: '000000000000000',
    sales_id: 9,
  });
});
