import { useRef, useState } from 'react';
import type { ApiReply } from '@/model/api';
import { isOnline } from '@/platform/network';
import { releaseLatch } from '@/services/request/latch';
import { store } from '@/store';
import type { NetworkNotice } from '@/store/general';
import { hideLoader, openAlert, openNetworkAlert, showLoader } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { isInFront, usePage } from './front';
import { settle } from './settle';

interface Options<Reply> {
  /** What follows a success. Runs only while the page is still in front and the same user signed in. */
  onDone?: (reply: Reply) => void;
  /** In place of the alert with the server's text, under the same conditions. */
  onRefused?: (text: string, reply: ApiReply | undefined) => void;
  /** For orders and money: where the user has to look before sending again when no answer came. */
  screen?: NetworkNotice['screen'];
  /** Covers the screen meanwhile. */
  loader?: boolean;
}

/** So long a button stays busy after its request, while the next page comes in. */
const AFTERMATH = 1000;

/** Sends a form once for any number of taps, and tells the user how it ended. */
export const useSubmit = <Args extends unknown[], Reply extends ApiReply>(
  send: (...args: Args) => Promise<Reply | undefined>,
  { onDone, onRefused = showRefusal, screen, loader }: Options<Reply> = {},
) => {
  const page = usePage();
  const isBusy = useRef(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const setBusy = (busy: boolean) => {
    isBusy.current = busy;
    setSubmitting(busy);
  };

  const submit = async (...args: Args) => {
    if (isBusy.current) return;
    setBusy(true);
    if (!(await isOnline())) {
      setBusy(false);
      openNetworkAlert({ type: 'no-connection', retryCallback: () => void submit(...args) });
      return;
    }

    const user = userId();
    if (!user) releaseLatch();
    if (loader) showLoader();
    const outcome = await settle(() => send(...args));
    if (loader) hideLoader();
    setTimeout(() => setBusy(false), AFTERMATH);

    if (user && user !== userId()) return;
    // Someone whose money may be on its way has to know, wherever they are by now.
    if (outcome.end === 'unknown' && (screen || isInFront(page))) openNetworkAlert({ screen });
    if (!isInFront(page)) return;
    if (outcome.end === 'refused') onRefused(outcome.text, outcome.reply);
    if (outcome.end === 'done') onDone?.(outcome.reply);
  };

  return [submit, isSubmitting] as const;
};

const userId = () => userSelector(store.getState())?.personal_info?.user_id;
const showRefusal = (description: string) => openAlert({ type: 'ERROR_ALERT', description });
