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
import { loadOptions, loader, dependentLoader, type SetList } from './loader';

const namedOption = ({ id, name }: NamedEntry) => ({ value: id, label: name });

// Countries, and the regions of Indonesia, each within the one before
export const retrieveClaCountries = loader(() => liveAttributes({ type: 'country' }), namedOption);
/** The source "register" works before there is an account. No page uses it at present. */
export const retrieveClaProvinces = (
  setList?: SetList<ReturnType<typeof namedOption>>,
  source: 'cla' | 'register' = 'cla',
) =>
  loadOptions(
    source === 'cla' ? liveAttributes({ type: 'province' }) : getRawProvinces(),
    namedOption,
    setList,
  );
export const retrieveClaKabupaten = dependentLoader(
  (id) => liveAttributes({ type: 'city', id }),
  namedOption,
);
export const retrieveClaKecamatan = dependentLoader(
  (id) => liveAttributes({ type: 'district', id }),
  namedOption,
);
export const retrieveClaKelurahan = dependentLoader(
  (id) => liveAttributes({ type: 'SUBDISTRICT', id }),
  ({ kodepos, ...entry }) => ({ ...namedOption(entry), kodepos }),
);

// The client's person and work
export const retrievePersonalHomeType = loader(eKycGetTipeRumahAttribute, namedOption);
export const retrieveMarital = loader(eKycGetMartialsAttribute, namedOption);
export const retrievePurposes = loader(eKycGetPurposeAttribute, namedOption);
export const retrieveWealthSources = loader(eKycGetWealthAttribute, namedOption);
export const retrieveIncomeTypeAttributes = loader(
  () => liveAttributes({ type: 'wealthincometype' }),
  namedOption,
);

// Banks and currencies
const bankOption = (entry: NamedEntry) => ({ ...namedOption(entry), bank_account_type_id: entry.id });
export const retrieveBankAttributes = loader(() => liveAttributes({ type: 'bank' }), namedOption);
export const retrieveBankTypeAttributes = loader(
  () => liveAttributes({ type: 'bankaccounttype' }),
  namedOption,
);
export const retrieveBankType = loader(getBankType, bankOption);
export const retrieveBankAccountType = loader(getBankAccountType, bankOption);
export const retrieveCurrencyList = loader(
  () => liveAttributes({ type: 'currency' }),
  ({ curr_code, ...entry }) => ({ ...namedOption(entry), curr_code }),
);
