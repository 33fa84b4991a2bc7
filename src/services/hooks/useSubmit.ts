import { useRef, useState } from 'react';
import type { ApiReply } from '@/model/api';
import { uptime } from '@/platform/uptime';
import type { Outcome } from '@/services/request/settle';
import { checkOnline, type SubmitOptions, submitRequest } from '@/services/request/submit';
import { sessionScope } from '@/services/scopes';
import { showToast } from '@/store/overlays';
import { isInFront, usePage } from './front';

interface Options<Args extends unknown[], Reply> extends SubmitOptions<Reply> {
  /** Gets every outcome and what was sent, wherever the user is, even after the offline notice's retry. */
  onSettled?: (outcome: Outcome<Reply>, sent: Args) => void;
  /** For a page's only way out, which the offline notice must not block. */
  skipOnlineCheck?: boolean;
  /** For a list or a menu, whose items don't wait for each other. What is sent tells them apart. */
  perItem?: boolean;
}

/** Taps this close together count as one. Longer than a double tap, since a form sent twice does harm. */
const SAME_TAP_MS = 500;
/** Taps are ignored this long after a success or a lost reply, while the next page or a notice slides in. */
const COOLDOWN_MS = 1000;

const STILL_SENDING = 'Permintaan Anda masih diproses. Mohon tunggu sebentar.';

/** The flows that are being sent. Users can leave their pages meanwhile, and open them anew. */
const flowsSending = new Set<string>();

/**
 * Sends a form once for any number of taps, and tells the user how it ended. `submit` resolves with the
 * outcome, or with undefined when nothing was sent: on a repeated tap, and offline. With `perItem`,
 * `isSending` tells whether one item is being sent.
 */
export const useSubmit = <Args extends unknown[], Reply extends ApiReply>(
  send: (...args: Args) => Promise<Reply | undefined>,
  options: Options<Args, Reply> = {},
) => {
  const page = usePage();
  /** What is being sent, and when it was tapped. */
  const sending = useRef(new Map<string, number>());
  const [shown, setShown] = useState<string[]>([]);
  const itemOf = (args: Args) => (options.perItem ? JSON.stringify(args) : '');

  const submit = async (...args: Args): Promise<Outcome<Reply> | undefined> => {
    const item = itemOf(args);
    const firstTap = sending.current.get(item);
    const tap = uptime();
    if (firstTap !== undefined) {
      // Not every button shows that it is busy, and the return key can't.
      if (tap - firstTap > SAME_TAP_MS) showToast(STILL_SENDING, 'info');
      return undefined;
    }
    const flow = options.flow?.join();
    if (flow && flowsSending.has(flow)) {
      showToast(STILL_SENDING, 'info');
      return undefined;
    }
    const free = () => {
      sending.current.delete(item);
      setShown((items) => items.filter((other) => other !== item));
    };
    sending.current.set(item, tap);
    setShown((items) => [...items, item]);
    const isReady = () => options.skipOnlineCheck || checkOnline(() => submit(...args));
    if (!(await sessionScope.run(isReady))) {
      free();
      return undefined;
    }
    if (flow) flowsSending.add(flow);
    let cooldown: ReturnType<typeof setTimeout>;
    const outcome = await submitRequest(
      () => send(...args),
      options,
      () => isInFront(page),
    ).finally(() => {
      if (flow) flowsSending.delete(flow);
      // From here on a tap is ignored silently: the outcome has just been shown.
      sending.current.set(item, Infinity);
      cooldown = setTimeout(free, COOLDOWN_MS);
    });
    if (outcome.end === 'refused' || outcome.end === 'signedOut') {
      clearTimeout(cooldown!);
      const rest = tap + SAME_TAP_MS - uptime();
      if (rest > 0) setTimeout(free, rest);
      else free();
    }
    options.onSettled?.(outcome, args);
    return outcome;
  };

  const isSending = (...args: Args) => shown.includes(itemOf(args));
  return [submit, shown.length > 0, isSending] as const;
};
