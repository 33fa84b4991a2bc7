import type { PinMode } from '@/config/constants';
import { trackMixpanelPage } from '@/services/analytics';
import { getStatusToken } from '@/services/api/auth';
import { closeBeneath, navigate, pop, replace } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { behindLoader, showToast } from '@/store/overlays';
import { isRefused } from '../parts/changeSecret';
import { trackRecovery } from '../parts/trackRecovery';
import { askForPassword } from './askForPassword';
import {
  changePin,
  checkOldPin,
  createPin,
  isRepeated,
  confirmAndClear,
  confirmIn,
  sendCode,
} from './setPin';
import { authorize, signIn, withCheck } from './verifyPin';
import type { PinStep, PinEntry } from './types';

const track = (page: string) => () => trackMixpanelPage(page);
const trackFor =
  (page: string): PinStep['track'] =>
  (origin) =>
    trackMixpanelPage(`${origin} ${page}`);

const greeting = { hasLogo: true, title: 'Masukkan PIN Anda' } as const;
const create = {
  title: 'Buat PIN Anda',
  text: 'Tingkatkan keamanan akun Anda dan akses yang lebih cepat serta mudah',
};
const confirm = {
  header: '',
  title: 'Konfirmasi PIN Anda',
  text: 'Ketik ulang PIN untuk mengkonfirmasi pembuatan PIN Anda',
};

/** For confirmation steps: clears the digits when they don't match the first entry. */
const ifRepeated = (keep: (entry: PinEntry) => unknown) => (entry: PinEntry) =>
  isRepeated(entry) ? keep(entry) : entry.clear();

/** Goes back to where the new PIN was chosen, since the server doesn't accept it. */
const chooseAgain = (failure: unknown) => isRefused(failure) && pop();

/**
 * The server also refuses a first PIN when the client has one already: an earlier attempt may have set it,
 * and only the reply was lost. The user is then asked for that PIN.
 */
const chooseAgainOrEnter =
  (mode: PinMode): PinStep['onRefused'] =>
  async (failure, params) => {
    if (!isRefused(failure)) return;
    const outcome = await behindLoader(() => settle(getStatusToken));
    if (outcome.end === 'signedOut') return;
    const status = outcome.end === 'done' ? outcome.reply.data : undefined;
    if (!status?.is_pin_already_exist || status.is_force_set_pin) return pop();
    replace('pinRegistration', { ...withCheck(params), mode });
    closeBeneath(['pinRegistration', 'pinConfirmation']);
  };

/** Every mode in which the PIN page can be opened. */
export const steps: Partial<Record<PinMode, PinStep>> = {
  // Authentication
  VERIFY_PIN: { ...greeting, track: track('Login PIN'), ...signIn },
  VERIFICATION: { ...greeting, header: '', onForgotten: signIn.onForgotten },
  REDIRECT_PIN: {
    header: 'PIN',
    title: 'Masukkan PIN Anda',
    track: trackFor('Create PIN Insert PIN'),
    ...authorize,
  },

  // The first PIN
  REGISTRATION: { ...create, track: track('Login PIN Create'), complete: confirmAndClear('CONFIRMATION') },
  CONFIRMATION: {
    ...confirm,
    track: track('Login PIN Create Confirmation PIN'),
    complete: ifRepeated((entry) => createPin(entry, 'REGISTRATION')),
    onRefused: chooseAgainOrEnter('VERIFY_PIN'),
  },
  FORCE_UPDATE_PIN: {
    ...create,
    track: trackFor('Create PIN Insert PIN'),
    complete: confirmAndClear('CONFIRMATION_FORCE_PIN'),
  },
  CONFIRMATION_FORCE_PIN: {
    ...confirm,
    track: trackFor('Create PIN Confirmation PIN'),
    complete: (entry) => isRepeated(entry) && createPin(entry, 'FORCE_UPDATE_PIN'),
    onRefused: chooseAgainOrEnter('REDIRECT_PIN'),
  },

  // Changing the PIN
  CHANGE_PIN: {
    header: 'Ubah PIN',
    title: 'Masukkan PIN Lama Anda',
    track: track('Other Change PIN'),
    complete: checkOldPin,
    onForgotten: () => askForPassword('REQUEST_FORGOT_PASSWORD', backToSettings, 'Other Change PIN'),
  },
  INSERT_NEW_PIN: {
    header: 'Ubah PIN',
    title: 'Buat PIN baru Anda',
    track: track('Other Change PIN Insert New PIN'),
    complete: confirmIn('CONFIRMATION_CHANGE_PIN'),
  },
  CONFIRMATION_CHANGE_PIN: {
    header: 'Ubah PIN',
    title: 'Konfirmasi PIN baru Anda',
    track: track('Other Change PIN Insert Confirmation PIN'),
    complete: ifRepeated(changePin),
    onRefused: chooseAgain,
  },

  // Replacing a forgotten PIN
  CREATE_FORGOT_PIN: {
    header: 'Buat PIN Baru',
    title: 'Buat PIN baru Anda',
    track: (origin) => trackRecovery('Forgot PIN Insert New PIN', origin),
    complete: confirmIn('CONFIRMATION_FORGOT_PIN'),
  },
  CONFIRMATION_FORGOT_PIN: {
    header: 'Buat PIN Baru',
    title: 'Konfirmasi PIN baru Anda',
    track: (origin) => trackRecovery('Forgot PIN Insert Confirmation PIN', origin),
    complete: ifRepeated(sendCode),
  },
};

const backToSettings = {
  navigationCallback: () => {
    navigate('settings');
    showToast('Password telah diperbarui');
  },
};
