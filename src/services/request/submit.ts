import type { ApiReply } from '@/model/api';
import { isOnline } from '@/platform/network';
import { store } from '@/store';
import type { NetworkNotice } from '@/store/general';
import { alertError, behindLoader, openNetworkAlert, showToast } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { releaseLatch } from './latch';
import { type Outcome, settle } from './settle';

export interface SubmitOptions<Reply> {
  /** The next step after a success. It may navigate: it runs only while the page is in front. */
  onDone?: (reply: Reply) => void;
  /** Runs in place of `onDone` when the page is covered or closed. */
  onDoneUnseen?: () => void;
  /** A toast for the success, shown wherever the user is by then. */
  successText?: string;
  /** Replaces the alert with the server's text. */
  onRefused?: (text: string, reply: ApiReply | undefined) => void;
  /** Replaces both that alert and the network notice, and gets what the request rejected with. */
  onError?: (failure: unknown) => unknown;
  /** For orders and money: picks the network notice that says where to check before sending again. */
  screen?: NetworkNotice['screen'];
  /** Reports a failure also when the page is covered or closed. On by default with `screen`. */
  alwaysReport?: boolean;
  /** Covers the screen meanwhile. */
  loader?: boolean;
}

/** Sends a request once, tells the user how it ended, and returns the outcome. Screens use `useSubmit`. */
export const submitRequest = async <Reply extends ApiReply>(
  send: () => Promise<Reply | undefined>,
  options: SubmitOptions<Reply> = {},
  isInFront = () => true,
): Promise<Outcome<Reply>> => {
  const { onDone, successText, onRefused = alertError, onError, screen, loader } = options;
  if (!userSelector(store.getState())?.personal_info?.user_id) releaseLatch();
  const outcome = await (loader ? behindLoader(() => settle(send, screen)) : settle(send, screen));
  if (outcome.end === 'signedOut') return outcome;

  if (outcome.end === 'done') {
    if (successText) showToast(successText);
    if (isInFront()) onDone?.(outcome.reply);
    else options.onDoneUnseen?.();
  } else if ((options.alwaysReport ?? !!screen) || isInFront()) {
    if (onError) await onError(outcome.failure);
    else if (outcome.end === 'refused') onRefused(outcome.text, outcome.reply);
    else openNetworkAlert({ screen });
  }
  return outcome;
};

/** False when the device is offline: the network notice is open then, and its button calls `retry`. */
export const checkOnline = async (retry: () => unknown) => {
  if (await isOnline()) return true;
  openNetworkAlert({ type: 'no-connection', retryCallback: () => void retry() });
  return false;
};
