import { useEffect, useEffectEvent } from 'react';
import {
  type BiometryType,
  toSignInFailure,
  failureText,
  getSensor,
  handleBiometricPublicKey,
  handleBiometricSignature,
  userAuthorize,
  useSensor,
} from '@/services/session';
import { useAppSelector } from '@/store';
import { behindLoader, openPinDialog, showToast } from '@/store/overlays';

/** Biometric sign-in, prompted when the page opens. Returns the keypad's key for it. */
export const useBiometricSignIn = (isOffered: boolean) => {
  const sensor = useSensor();
  const isOn = useAppSelector(({ generalReducer }) => generalReducer.currentSettings.touch_id_auth);
  const isSetUp = useAppSelector(({ authorizationReducer }) => authorizationReducer.hasBiometricSignature);

  const signIn = async () => {
    try {
      await handleBiometricPublicKey();
      const pin = await handleBiometricSignature();
      await behindLoader(() => userAuthorize({ mode: 'pin', pin }));
    } catch (failure) {
      // `sensor` may still have been unknown when the page opened.
      const reason = reasonOf(failure, await getSensor());
      if (reason) showToast(reason, 'error');
    }
  };
  const begin = useEffectEvent(() => {
    if (isOffered && isOn && isSetUp) void signIn();
  });
  useEffect(() => begin(), []);

  if (!isOffered || !isOn || !sensor) return undefined;
  return {
    ...(sensor === 'FaceID' ? FACE : FINGER),
    onPress: () => (isSetUp ? void signIn() : openPinDialog()),
  };
};

const FACE = { icon: 'scan-face', name: 'Wajah' } as const;
const FINGER = { icon: 'fingerprint-pattern', name: 'Sidik Jari' } as const;

/** A failed key registration isn't shown: the user can still type the PIN. */
const reasonOf = (failure: unknown, sensor?: BiometryType) => {
  const { type, status, isShown } = toSignInFailure(failure);
  if (type === 'ERROR_BIOMETRIC_SEND' && status) return '';
  if (type === 'ERROR_BIOMETRIC' && !isShown)
    return `${(sensor === 'FaceID' ? FACE : FINGER).name} tidak dikenali, silakan masuk menggunakan PIN`;
  return failureText(failure);
};
