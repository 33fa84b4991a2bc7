import type { ApiReply } from '@/model/api';
import { isOnline } from '@/platform/network';
import { closeBeneath, getCurrentRoute, type RouteName } from '@/services/navigation';
import type { NetworkNotice } from '@/store/general';
import { alertError, behindLoader, openNetworkAlert, showToast } from '@/store/overlays';
import { isHttpFailure, type Outcome, settle } from './settle';

export interface SubmitOptions<Reply> {
  /** Runs after a success, while the page, or another of the `flow`, is in front. It may navigate. */
  onDone?: (reply: Reply) => void;
  /** Runs in place of `onDone` when the user is elsewhere. */
  onDoneUnseen?: (reply: Reply) => void;
  /**
   * For what mustn't be sent twice: the pages that lead to it, the form's own included. After a success the
   * user can't go back to them.
   */
  flow?: readonly RouteName[];
  /** Opens the page that will show the outcome, when no reply came. The user can't return to the `flow`. */
  onUnknown?: () => void;
  /** A toast for the success, shown wherever the user is by then. */
  successText?: string;
  /** A toast for the success when the user is elsewhere, and misses what `onDone` shows. */
  unseenText?: string;
  /** Replaces the alert with the server's text, unless the user has left the page. */
  onRefused?: (text: string, reply: ApiReply | undefined) => void;
  /** Replaces every notice of a failure, wherever the user is. Gets what the request rejected with. */
  onError?: (failure: unknown, isHere: boolean) => unknown;
  /** For orders and money: picks the network notice that says where to check before sending again. */
  screen?: NetworkNotice['screen'];
  /** Covers the screen meanwhile. */
  loader?: boolean;
}

/** Sends a request once, tells the user how it ended, and returns the outcome. Screens use `useSubmit`. */
export const submitRequest = async <Reply extends ApiReply>(
  send: () => Promise<Reply | undefined>,
  options: SubmitOptions<Reply> = {},
  isInFront = () => true,
): Promise<Outcome<Reply>> => {
  const { onDone, flow = [], successText, onRefused = alertError, onError, screen, loader } = options;
  const outcome = await (loader ? behindLoader(() => settle(send, screen)) : settle(send, screen));
  if (outcome.end === 'signedOut') return outcome;

  const isHere = isInFront() || flow.some((name) => name === getCurrentRoute()?.name);
  if (outcome.end === 'done') {
    const text = successText ?? (isHere ? undefined : options.unseenText);
    if (text) showToast(text);
    if (isHere) onDone?.(outcome.reply);
    else options.onDoneUnseen?.(outcome.reply);
    closeBeneath(flow);
    return outcome;
  }
  if (onError) await onError(outcome.failure, isHere);
  else if (outcome.end === 'unknown') {
    // An alert has told of a server error already, but not where to check a transaction.
    const isTold = isHttpFailure(outcome.failure) && outcome.failure.isShown;
    if (screen || !isTold) openNetworkAlert({ screen });
  } else if (isHere) onRefused(outcome.text, outcome.reply);
  else alertError(outcome.text);
  if (outcome.end === 'unknown' && options.onUnknown) {
    if (isHere) options.onUnknown();
    closeBeneath(flow);
  }
  return outcome;
};

/** False when the device is offline: the network notice is open then, and its button calls `retry`. */
export const checkOnline = async (retry: () => unknown) => {
  if (await isOnline()) return true;
  openNetworkAlert({ type: 'no-connection', retryCallback: () => void retry() });
  return false;
};
