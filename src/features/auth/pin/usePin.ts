import { useState } from 'react';
import { Vibration } from 'react-native';
import { showToast } from '@/store/overlays';

export const PIN_LENGTH = 6;

/** A wrong PIN stays visible for a moment. */
const CLEAR_DELAY_MS = 500;

/** The digits that are typed on a PIN pad. */
export const usePin = () => {
  const [pin, setPin] = useState('');
  const [isWrong, setWrong] = useState(false);

  const change = (next: string) => {
    setPin(next);
    if (next) setWrong(false);
  };

  /** Shows why the PIN was rejected; does nothing for an empty reason. */
  const refuse = (reason: string) => {
    if (!reason) return;
    const isWrongPin = reason.toLowerCase().includes('pin yang anda masukkan salah. silakan coba lagi');
    setWrong(true);
    Vibration.vibrate(150);
    showToast(isWrongPin ? 'PIN yang Anda masukkan salah. Silakan \ncoba lagi.' : reason, 'error');
    // The user may have started a new PIN by then.
    const clearFull = (typed: string) => (typed.length < PIN_LENGTH ? typed : '');
    if (isWrongPin) setTimeout(() => setPin(clearFull), CLEAR_DELAY_MS);
  };

  return {
    pin,
    isWrong,
    refuse,
    /** A seventh digit starts a new PIN. Returns the digits typed so far. */
    add: (digit: string) => {
      const next = pin.length < PIN_LENGTH ? pin + digit : digit;
      change(next);
      return next;
    },
    erase: () => change(pin.slice(0, -1)),
    clear: () => setPin(''),
  };
};
