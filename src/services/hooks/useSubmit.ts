import { useRef, useState } from 'react';
import type { ApiReply } from '@/model/api';
import type { Outcome } from '@/services/request/settle';
import { checkOnline, type SubmitOptions, submitRequest } from '@/services/request/submit';
import { isInFront, usePage } from './front';

interface Options<Reply> extends SubmitOptions<Reply> {
  /** Gets every outcome, wherever the user is; also that of a retry from the offline notice. */
  onSettled?: (outcome: Outcome<Reply>) => void;
  /** For a page's only way out, which the offline notice must not block. */
  skipOnlineCheck?: boolean;
}

/** While the next page slides in, or the notice that a request may have been executed. */
const SUBMIT_COOLDOWN_MS = 1000;

/**
 * Sends a form once for any number of taps, and tells the user how it ended. `submit` resolves with the outcome,
 * or with nothing when nothing was sent: on a repeated tap, and offline.
 */
export const useSubmit = <Args extends unknown[], Reply extends ApiReply>(
  send: (...args: Args) => Promise<Reply | undefined>,
  options: Options<Reply> = {},
) => {
  const page = usePage();
  const isBusy = useRef(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const setBusy = (busy: boolean) => {
    isBusy.current = busy;
    setSubmitting(busy);
  };

  const submit = async (...args: Args): Promise<Outcome<Reply> | undefined> => {
    if (isBusy.current) return undefined;
    setBusy(true);
    if (!options.skipOnlineCheck && !(await checkOnline(() => submit(...args)))) {
      setBusy(false);
      return undefined;
    }
    let cooldown: ReturnType<typeof setTimeout> | undefined;
    const outcome = await submitRequest(
      () => send(...args),
      options,
      () => isInFront(page),
    ).finally(() => (cooldown = setTimeout(() => setBusy(false), SUBMIT_COOLDOWN_MS)));
    if (outcome.end === 'refused' || outcome.end === 'signedOut') {
      clearTimeout(cooldown);
      setBusy(false);
    }
    options.onSettled?.(outcome);
    return outcome;
  };

  return [submit, isSubmitting] as const;
};
