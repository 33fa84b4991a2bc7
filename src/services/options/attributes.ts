import type { NamedEntry } from '@/model/forms';
import { getBankAccountType, getBankType } from '@/services/api/funds';
import {
  eKycGetMartialsAttribute,
  eKycGetPurposeAttribute,
  eKycGetTipeRumahAttribute,
  eKycGetWealthAttribute,
  getRawProvinces,
  liveAttributes,
} from '@/services/api/registration';
import { fill, loader, loaderWithin, type SetList } from './loader';

const named = ({ id, name }: NamedEntry) => ({ value: id, label: name });

// Countries, and the regions of Indonesia, each within the one before
export const retrieveClaCountries = loader(() => liveAttributes({ type: 'country' }), named);
/** The demo registration asks as "register". */
export const retrieveClaProvinces = (
  setList?: SetList<ReturnType<typeof named>>,
  source: 'cla' | 'register' = 'cla',
) => fill(source === 'cla' ? liveAttributes({ type: 'province' }) : getRawProvinces(), named, setList);
export const retrieveClaKabupaten = loaderWithin((id) => liveAttributes({ type: 'city', id }), named);
export const retrieveClaKecamatan = loaderWithin((id) => liveAttributes({ type: 'district', id }), named);
export const retrieveClaKelurahan = loaderWithin(
  (id) => liveAttributes({ type: 'SUBDISTRICT', id }),
  ({ kodepos, ...entry }) => ({ ...named(entry), kodepos }),
);

// The client's person and work
export const retrievePersonalHomeType = loader(eKycGetTipeRumahAttribute, named);
export const retrieveMarital = loader(eKycGetMartialsAttribute, named);
export const retrievePurposes = loader(eKycGetPurposeAttribute, named);
export const retrieveWealthSources = loader(eKycGetWealthAttribute, named);
export const retrieveJobTypeAttributes = loader(() => liveAttributes({ type: 'jobtype' }), named);
export const retrieveIncomeTypeAttributes = loader(() => liveAttributes({ type: 'wealthincometype' }), named);

// Banks and currencies
const ofBank = (entry: NamedEntry) => ({ ...named(entry), bank_account_type_id: entry.id });
export const retrieveBankAttributes = loader(() => liveAttributes({ type: 'bank' }), named);
export const retrieveBankTypeAttributes = loader(() => liveAttributes({ type: 'bankaccounttype' }), named);
export const retrieveBankType = loader(getBankType, ofBank);
export const retrieveBankAccountType = loader(getBankAccountType, ofBank);
export const retrieveCurrencyList = loader(
  () => liveAttributes({ type: 'currency' }),
  ({ curr_code, ...entry }) => ({ ...named(entry), curr_code }),
);
