import { useRef, useState } from 'react';
import { releaseLatch } from '@/services/request/latch';
import { showFailure } from '@/services/session';
import { removeToastController } from '@/store/overlays';

/** Runs a step of a sign-in once for any number of taps, and tells the user why it failed. */
export const useAttempt = <Args extends unknown[]>(
  step: (...args: Args) => Promise<unknown>,
  onFailure?: (failure: unknown) => unknown,
) => {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const set = (running: boolean) => {
    isRunning.current = running;
    setBusy(running);
  };

  const attempt = async (...args: Args) => {
    if (isRunning.current) return;
    set(true);
    releaseLatch();
    // Why the last attempt failed is no news of this one.
    removeToastController();
    try {
      await step(...args);
    } catch (failure) {
      showFailure(failure);
      await onFailure?.(failure);
    } finally {
      set(false);
    }
  };
  return [attempt, isBusy] as const;
};
