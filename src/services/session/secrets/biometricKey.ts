import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import type { ApiReply } from '@/model/api';
import * as biometrics from '@/platform/biometrics';
import { deviceBrand } from '@/platform/device';
import { setupBiometric, verifyBiometric } from '@/services/api/auth';
import { store } from '@/store';
import { hideLoader, showLoader } from '@/store/overlays';
import { setHasBiometricSignature } from '@/store/session';
import { onSessionEnd } from '../end';
import { toSignInFailure, type SignInFailure, throwIfRefused } from '../failure';
import { getPinFromLocal } from './pin';
import { secureEntry } from './secureEntry';
import { getAccessTokenObj } from './tokens';

export type { BiometryType } from '@/platform/biometricTypes';

const keyPair = secureEntry<{ publicKey: string }>(
  KEYS.BIOMETRICPUBLICKEY,
  SHARED_PREFERENCES.biometricPublicKey,
);

/** What the device recognises its user by. Nothing when it can't, as in a browser. Never fails. */
export const getSensor = () => biometrics.getBiometryType().catch(() => undefined);

/** Tells the server the key by which this device will sign. Rejects with "ERROR_BIOMETRIC_SEND". */
export const handleBiometricPublicKey = async () => {
  showLoader();
  try {
    const { publicKey } = (await keyPair.read()) ?? (await makeKeyPair());
    orCancel(await setupBiometric({ ...(await describe()), public_key: publicKey }));
  } catch (reason) {
    throw { type: 'ERROR_BIOMETRIC_SEND', ...toSignInFailure(reason) } satisfies SignInFailure;
  } finally {
    hideLoader();
  }
};

/**
 * Asks for the fingerprint or face and gives the PIN that the device keeps. Rejects with "CANCELLED" when the user
 * thought better of it, with "ERROR_BIOMETRIC" when they weren't recognised, and as above without an answer.
 */
export const handleBiometricSignature = async () => {
  try {
    holdBack();
    const session = await describe();
    const signature = await sign(session.refresh_token);
    const reply = orCancel(await verifyBiometric({ ...session, signature, type: session.biometry_type }));
    if (!reply.data?.is_valid_biometric || reply.data.redirect_to !== 'AUTOFILL_PIN')
      throw { status: 200, data: reply } satisfies SignInFailure;
    const pin = await getPinFromLocal();
    store.dispatch(setHasBiometricSignature(true));
    attempts = 0;
    return pin;
  } catch (reason) {
    const type = typeof reason === 'string' ? 'ERROR_BIOMETRIC_SEND' : 'ERROR_BIOMETRIC';
    throw { type, ...toSignInFailure(reason) } satisfies SignInFailure;
  }
};

const describe = async () => ({
  biometry_type: (await getSensor()) ?? '',
  refresh_token: (await getAccessTokenObj())?.refresh_token ?? '',
});

const makeKeyPair = async () => {
  const pair = await biometrics.createKeyPair();
  await keyPair.write(pair);
  return pair;
};

const sign = async (text: string) => {
  const signing = await biometrics.sign(text);
  if (signing.end === 'signed') return signing.signature;
  // The next attempt makes a new one.
  if (signing.end === 'lost') await keyPair.remove();
  throw signing.end === 'cancelled' ? CANCELLED : {};
};

/** Without a reply the session has ended, and the user has been led elsewhere. */
const orCancel = <Reply extends ApiReply>(reply: Reply | undefined) => {
  if (!reply) throw CANCELLED;
  return throwIfRefused(reply)!;
};
const CANCELLED: SignInFailure = { type: 'CANCELLED' };

/** Since the last sign-in that succeeded. */
let attempts = 0;
onSessionEnd(() => {
  attempts = 0;
});

/** Phones of this make can't sign right after an attempt that failed: every second one is refused at once. */
const holdBack = () => {
  attempts += 1;
  if (attempts === 1 || deviceBrand.toUpperCase() !== 'HUAWEI') return;
  attempts = 0;
  throw {};
};
