import { useRef, useState } from 'react';
import type { TradeRequest, TradeScreenParams } from '@/model/trade';
import { checkOnline } from '@/services/request/submit';
import { store } from '@/store';
import { submitTrade } from '../shared/submitTrade';

/** The main button: one order for any number of taps. */
export const useTicketSubmit = ({ type, executeCallback }: TradeScreenParams) => {
  const [submitting, setSubmitting] = useState(false);
  const isLocked = useRef(false);
  const setBusy = (isBusy: boolean) => {
    isLocked.current = isBusy;
    setSubmitting(isBusy);
  };

  /** The request is built when it is sent, so that a retry has the latest quote. */
  const submit = (buildRequest: () => TradeRequest) => {
    const attempt = async (): Promise<void> => {
      if (isLocked.current || isDisclaimerOpen()) return;
      setBusy(true);
      if (!type && !(await checkOnline(attempt))) return setBusy(false);
      if (!type) executeCallback?.();
      submitTrade(buildRequest(), { screen: 'TradeScreen', onResult: () => setBusy(false) });
      // The disclaimer covers the ticket, and gives no result when it is dismissed.
      if (isDisclaimerOpen()) setBusy(false);
    };
    void attempt();
  };
  return { submit, submitting };
};

const isDisclaimerOpen = () => store.getState().generalReducer.disclaimerModal.visible;
