import type { PinMode } from '@/config/constants';
import type { ApiReply } from '@/model/api';
import { seal, unseal } from '@/pure/sealed';
import { storeClientPin, updateClientPin } from '@/services/api/auth';
import { navigate, push } from '@/services/navigation';
import type { PinSecrets } from '@/services/navigation/params';
import { rethrowAsShown, getPinFromLocal, storePinToLocal, throwIfRefused } from '@/services/session';
import { behindLoader, showToast } from '@/store/overlays';
import { flowOf } from '../parts/flowOf';
import type { Typed } from './step';

const secretsOf = ({ params }: Typed): PinSecrets => unseal(params.secrets) ?? {};

/** The next step stands over this one, so that the user can come back to it. */
const goOn = ({ params }: Typed, mode: PinMode, secrets: PinSecrets) =>
  push('pinRegistration', { ...flowOf(params), mode, secrets: seal(secrets) });

/** Asks for the new PIN a second time. */
export const repeatIn = (mode: PinMode) => (typed: Typed) =>
  goOn(typed, mode, { ...secretsOf(typed), previousPin: typed.pin });

/** Asks anew from the start when the user comes back. */
export const repeatAfreshIn = (mode: PinMode) => (typed: Typed) => {
  repeatIn(mode)(typed);
  typed.clear();
};

export const isRepeated = (typed: Typed) => {
  const isSame = typed.pin === secretsOf(typed).previousPin;
  if (!isSame) typed.refuse('Masukkan PIN yang sama untuk konfirmasi PIN baru Anda.');
  return isSame;
};

/** Has the server take the new PIN. Nothing follows when the session has ended meanwhile. */
const keep = <Reply extends ApiReply>(
  pin: string,
  answer: () => Promise<Reply | undefined>,
  follow: (reply: Reply) => void,
) =>
  behindLoader(async () => {
    const reply = throwIfRefused(await answer());
    if (!reply) return;
    await storePinToLocal(pin);
    follow(reply);
  });

export const createPin = ({ pin, params }: Typed, mode: PinMode) =>
  keep(
    pin,
    () => storeClientPin({ pin, pin_confirmation: pin }).catch(rethrowAsShown),
    () => push('pinVerifySuccess', { ...flowOf(params), mode }),
  );

export const changePin = (typed: Typed) => {
  const { pin } = typed;
  const { currentPin = '' } = secretsOf(typed);
  return keep(
    pin,
    () => updateClientPin({ pin: currentPin, pin_new: pin, pin_confirmation: pin }),
    ({ data }) => {
      push('pinVerifySuccess', { mode: 'CHANGE_PIN', navigationCallback: () => navigate('settings') });
      if (data?.message?.id) showToast(data.message.id);
    },
  );
};

export const checkOldPin = async (typed: Typed) => {
  if (typed.pin === (await getPinFromLocal())) goOn(typed, 'INSERT_NEW_PIN', { currentPin: typed.pin });
  else {
    typed.refuse('Pin lama yang anda masukan salah');
    typed.clear();
  }
};

/** A forgotten PIN is replaced once the user has shown their phone. */
export const sendCode = (typed: Typed) =>
  navigate('NewOtp', {
    ...flowOf(typed.params),
    otpMode: 'forgot_pin',
    themeMode: 'dark',
    secrets: seal({ ...secretsOf(typed) }),
  });
