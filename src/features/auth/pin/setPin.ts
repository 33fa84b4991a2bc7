import type { PinMode } from '@/config/constants';
import type { ApiReply } from '@/model/api';
import { DONE } from '@/pure/replies';
import { seal, unseal } from '@/pure/sealed';
import { getStatusToken, storeClientPin, updateClientPin } from '@/services/api/auth';
import { closeBeneath, navigate, type ParamsOf, push } from '@/services/navigation';
import type { PinSecrets } from '@/services/navigation/params';
import { isStoredPin, redirectTarget, storePinToLocal, throwIfRefused } from '@/services/session';
import { behindLoader, showToast } from '@/store/overlays';
import { checkSecret, createSecretChange, isRefused } from '../parts/changeSecret';
import { pinFlowParams } from '../parts/pinFlowParams';
import type { PinEntry } from './types';

const secretsOf = ({ params }: PinEntry): PinSecrets => unseal(params.secrets) ?? {};

/** Pushes the next step, so that the user can go back. */
const pushStep = ({ params, isHere }: PinEntry, mode: PinMode, secrets: PinSecrets) =>
  isHere() && push('pinRegistration', { ...pinFlowParams(params), mode, secrets: seal(secrets) });

/** Asks for the new PIN a second time. */
export const confirmIn = (mode: PinMode) => (entry: PinEntry) =>
  pushStep(entry, mode, { ...secretsOf(entry), previousPin: entry.pin });

/** `confirmIn` that also clears the digits, for when the user comes back. */
export const confirmAndClear = (mode: PinMode) => (entry: PinEntry) => {
  confirmIn(mode)(entry);
  entry.clear();
};

export const isRepeated = (entry: PinEntry) => {
  const isSame = entry.pin === secretsOf(entry).previousPin;
  if (!isSame) entry.refuse('Masukkan PIN yang sama untuk konfirmasi PIN baru Anda.');
  return isSame;
};

/** Saves the new PIN on the server and the device. Stops when the session has ended meanwhile. */
const savePin = <Reply extends ApiReply>(
  { pin, isHere }: PinEntry,
  answer: () => Promise<Reply | undefined>,
  next: ParamsOf<'pinVerifySuccess'>,
) =>
  behindLoader(async () => {
    const reply = throwIfRefused(await answer());
    if (!reply) return undefined;
    await storePinToLocal(pin);
    if (isHere()) push('pinVerifySuccess', next);
    else {
      closeBeneath(['pinRegistration', 'pinConfirmation']);
      showToast('Berhasil Update Pin');
    }
    return reply;
  });

/** The server stores a first PIN only once. If an earlier attempt did that, the PIN is checked instead. */
const storeFirstPin = async (entry: PinEntry) => {
  const { pin } = entry;
  const secrets = secretsOf(entry);
  if (secrets.isSent) {
    const status = await getStatusToken();
    if (!status) return undefined;
    if (status.data?.is_pin_already_exist) return (await checkSecret({ pin })) && DONE;
  }
  secrets.isSent = true;
  return storeClientPin({ pin, pin_confirmation: pin });
};

export const createPin = (entry: PinEntry, mode: PinMode) =>
  savePin(entry, () => storeFirstPin(entry), { ...pinFlowParams(entry.params), mode });

const replacePin = createSecretChange(
  (pin, pin_new) => updateClientPin({ pin, pin_new, pin_confirmation: pin_new }),
  (pin) => checkSecret({ pin }),
);

export const changePin = async (entry: PinEntry) => {
  const { currentPin = '' } = secretsOf(entry);
  const reply = await savePin(entry, () => replacePin(currentPin, entry.pin), {
    mode: 'CHANGE_PIN',
    navigationCallback: () => navigate('settings'),
  });
  const text = reply?.data?.message?.id;
  if (text) showToast(text);
};

/**
 * A PIN that isn't the one stored on this device can still be right: it may have been changed on another
 * phone, or by a request whose reply was lost. So the server checks it.
 */
export const checkOldPin = async (entry: PinEntry) => {
  const { pin } = entry;
  try {
    if ((await isStoredPin(pin)) || (await behindLoader(() => checkSecret({ pin }))))
      pushStep(entry, 'INSERT_NEW_PIN', { currentPin: pin });
  } catch (failure) {
    if (!isRefused(failure) || redirectTarget(failure)) throw failure;
    entry.refuse('Pin lama yang anda masukan salah');
    entry.clear();
  }
};

/** A forgotten PIN is replaced after an OTP check. */
export const sendCode = (entry: PinEntry) =>
  navigate('NewOtp', {
    ...pinFlowParams(entry.params),
    otpMode: 'forgot_pin',
    themeMode: 'dark',
    secrets: seal({ ...secretsOf(entry) }),
  });
