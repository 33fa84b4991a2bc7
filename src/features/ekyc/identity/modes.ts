import type { Applicant } from '@/model/registration';
import { sameId } from '@/pure/ids';
import { trackMixpanelPage } from '@/services/analytics';
import {
  eKycGetSimpleCddAttributes,
  eKycGetStandardAttributes,
  eKycGetUpgradeCddAttribute,
  eKycSimpleCddStore,
  eKycStandardStore,
  eKycUpgradeCddStore,
} from '@/services/api/registration';
import { isEditMode } from '../stepRoute';

const MODES = {
  simple: {
    typeAccount: 'simple',
    load: eKycGetSimpleCddAttributes,
    store: eKycSimpleCddStore,
    next: 'InformasiBank',
  },
  standard: {
    typeAccount: 'full',
    load: eKycGetStandardAttributes,
    store: eKycStandardStore,
    next: 'DataPribadi',
  },
  upgrade: {
    typeAccount: 'upgrade',
    load: eKycGetUpgradeCddAttribute,
    store: eKycUpgradeCddStore,
    next: 'DataPribadi',
  },
} as const;

/** The behaviour that depends on the route's `liveAccountType`. */
export const modeOf = (type: string) => {
  const isUpgrade = type.includes('upgrade');
  const isEdit = isEditMode(type);
  const mode = MODES[type.includes('simple_cdd') ? 'simple' : isUpgrade ? 'upgrade' : 'standard'];
  return {
    ...mode,
    typeAccount: type === 'upgrade2Account' ? type : mode.typeAccount,
    isUpgrade,
    isEdit,
    isBirthDateFixed: isEdit || type.includes('2'),
    asksForDomicile: !isUpgrade && !isEdit && !type.includes('2nd'),
  };
};

export type IdentityMode = ReturnType<typeof modeOf>;

/** An upgrade and an edit have one page name each, whatever `page` says. */
const pageOf = (type: string, page: string) => {
  if (type === 'upgrade' || type === 'upgrade2Account') return ['Upgrade Account Identity Data', 'upgrade'];
  if (isEditMode(type)) return ['Create Live Identity Data Edit', 'standard'];
  return [page, type.includes('simple') ? 'simple' : 'standard'];
};

export const trackIdentityPage = (
  type: string,
  { nationality_type_id, under21Check }: Applicant,
  page = 'Create Live Identity Data',
) => {
  const [name, cddType] = pageOf(type, page);
  trackMixpanelPage(name, {
    'CDD Type': cddType,
    Nationality: sameId(nationality_type_id, 1) ? 'wni' : 'wna',
    ...(under21Check && { 'Form Type': 'u21' }),
  });
};
