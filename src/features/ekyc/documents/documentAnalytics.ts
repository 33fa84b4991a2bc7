import type { Id } from '@/model/api';
import type { DocumentItem } from '@/model/documents';
import { nationalityMixPanelTrack, trackMixpanelButton, trackMixpanelPage } from '@/services/analytics';

/** What analytics calls a document's camera, its card and its guidance. */
export interface CardNames {
  page: string;
  button?: string;
  guidance?: string;
}

const SUPPORTING_BUTTON = 'Click Foto NPWP atau Kartu Keluarga';

export const CARD_NAMES = {
  ktp: {
    page: 'Create Live Upload Photo Ktp',
    button: 'Click Foto KTP',
    guidance: 'Create Live Upload Photo KTP Guidance',
  },
  selfieKtp: {
    page: 'Create Live Upload Photo Ktp Selfie',
    button: 'Click Foto Diri Memegang KTP',
    guidance: 'Create Live Upload Photo KTP Selfie Guidance',
  },
  npwp: {
    page: 'Create Live Upload Photo Npwp Kk',
    button: SUPPORTING_BUTTON,
    guidance: 'Create Live Upload Photo NPWP KK Guidance',
  },
  upgradeNpwp: {
    page: 'Upgrade Account Upload Photo Npwp Kk',
    button: SUPPORTING_BUTTON,
    guidance: 'Upgrade Account Upload Photo NPWP KK Guidance',
  },
  passport: { page: 'Create Live Upload Photo Passport' },
  selfiePassport: { page: 'Create Live Upload Photo Passport Selfie' },
  kitas: { page: 'Create Live Upload Photo Kitas' },
  upgradeKitas: { page: 'Upgrade Account Upload Photo Kitas' },
} satisfies Record<string, CardNames>;

export const listPageName = (mode: string) => {
  if (mode.includes('upgrade')) return 'Upgrade Account Upload Photo';
  return mode.includes('edit') ? 'Create Live Upload Photo Edit' : 'Create Live Upload Photo';
};

/** The events of a page of document cards. */
export const documentAnalytics = (
  mode: string,
  buttonCddType: string,
  nationality?: Id,
  isUnder21?: boolean,
) => {
  const applicant = () => nationalityMixPanelTrack(mode, nationality, isUnder21);
  return {
    applicant,
    page: (name?: string) => trackMixpanelPage(name, { ...applicant(), 'CDD Type': buttonCddType }),
    card: (buttonPageName: string, { button: buttonName }: CardNames) =>
      trackMixpanelButton({ buttonPageName, buttonName, buttonType: 'Card', buttonCddType }),
    shutter: ({ mixpanelTrack: buttonPageName }: DocumentItem) =>
      trackMixpanelButton({
        buttonPageName,
        buttonName: 'Take a Photo',
        buttonType: 'Shutter',
        buttonCddType,
      }),
  };
};
