import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import type { ApiReply } from '@/model/api';
import * as biometrics from '@/platform/security/biometrics';
import { deviceBrand } from '@/platform/device';
import { toSignInFailure, type SignInFailure, throwIfRefused } from '@/pure/signInFailure';
import { setupBiometric, verifyBiometric } from '@/services/api/auth';
import { onSessionEnd } from '@/services/storedSession/end';
import { getPinFromLocal } from '@/services/storedSession/pin';
import { secureEntry } from '@/services/storedSession/secureEntry';
import { getAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';
import { setCurrentSettings } from '@/store/general';
import { behindLoader } from '@/store/overlays';
import { setHasBiometricSignature } from '@/store/session';

export type { BiometryType } from '@/platform/security/biometricTypes';

const keyPair = secureEntry<{ publicKey: string }>(
  KEYS.BIOMETRICPUBLICKEY,
  SHARED_PREFERENCES.biometricPublicKey,
);

/** The device's biometry type; undefined without a sensor, as in a browser. Never rejects. */
export const getSensor = () => biometrics.getBiometryType().catch(() => undefined);

/** Registers this device's biometric public key. Rejects with "ERROR_BIOMETRIC_SEND". */
export const handleBiometricPublicKey = () =>
  behindLoader(async () => {
    try {
      const { publicKey } = (isSwitchedOn() && (await keyPair.read())) || (await makeKeyPair());
      orCancel(await setupBiometric({ ...(await biometricFields()), public_key: publicKey }));
    } catch (reason) {
      throw { type: 'ERROR_BIOMETRIC_SEND', ...toSignInFailure(reason) } satisfies SignInFailure;
    }
  });

/**
 * Prompts for fingerprint or face and returns the stored PIN. Rejects with "CANCELLED", with
 * "ERROR_BIOMETRIC" when the user wasn't recognised, or with "ERROR_BIOMETRIC_SEND" when no reply came.
 */
export const handleBiometricSignature = async () => {
  try {
    throttleOnHuawei();
    const session = await biometricFields();
    const signature = await sign(session.refresh_token);
    // The loader keeps the user from typing the PIN, or declining biometrics, while the server decides.
    return await behindLoader(async () => {
      const reply = orCancel(await verifyBiometric({ ...session, signature, type: session.biometry_type }));
      if (!reply.data?.is_valid_biometric || reply.data.redirect_to !== 'AUTOFILL_PIN')
        throw { status: 200, data: reply } satisfies SignInFailure;
      const pin = await getPinFromLocal();
      store.dispatch(setHasBiometricSignature(true));
      attempts = 0;
      return pin;
    });
  } catch (reason) {
    const type = typeof reason === 'string' ? 'ERROR_BIOMETRIC_SEND' : 'ERROR_BIOMETRIC';
    throw { type, ...toSignInFailure(reason) } satisfies SignInFailure;
  }
};

const biometricFields = async () => ({
  biometry_type: (await getSensor()) ?? '',
  refresh_token: (await getAccessTokenObj())?.refresh_token ?? '',
});

/**
 * While biometric sign-in is off, a stored key isn't used again: switching it on makes a new one, for the
 * fingers and faces that are enrolled by then.
 */
const isSwitchedOn = () => store.getState().generalReducer.currentSettings.touch_id_auth;

const makeKeyPair = async () => {
  const pair = await biometrics.createKeyPair();
  await keyPair.write(pair);
  return pair;
};

const sign = async (text: string) => {
  const signing = await biometrics.sign(text);
  if (signing.end === 'signed') return signing.signature;
  // The device drops the key when another finger or face is enrolled. A new key would accept that one too, so
  // only a client who has signed in with the PIN or password can make it.
  if (signing.end === 'lost') store.dispatch(setCurrentSettings({ touch_id_auth: false }));
  throw signing.end === 'cancelled' ? CANCELLED : {};
};

/** No reply means that the session has ended and the user was redirected. */
const orCancel = <Reply extends ApiReply>(reply: Reply | undefined) => {
  if (!reply) throw CANCELLED;
  return throwIfRefused(reply)!;
};
const CANCELLED: SignInFailure = { type: 'CANCELLED' };

let attempts = 0;
onSessionEnd(() => {
  attempts = 0;
});

/** Huawei phones can't sign right after a failed attempt, so every second attempt is rejected at once. */
const throttleOnHuawei = () => {
  attempts += 1;
  if (attempts === 1 || deviceBrand.toUpperCase() !== 'HUAWEI') return;
  attempts = 0;
  throw {};
};
