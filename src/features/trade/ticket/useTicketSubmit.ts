import { useRef, useState } from 'react';
import type { TradeRequest, TradeScreenParams } from '@/model/trade';
import { submitTrade } from '../shared/submitTrade';

/** The main button: one order for any number of taps. */
export const useTicketSubmit = ({ type, executeCallback }: TradeScreenParams) => {
  const [submitting, setSubmitting] = useState(false);
  const isLocked = useRef(false);
  const setBusy = (isBusy: boolean) => {
    isLocked.current = isBusy;
    setSubmitting(isBusy);
  };

  const submit = (request: TradeRequest) => {
    if (isLocked.current) return;
    if (!type) executeCallback?.();
    submitTrade(request, setBusy);
  };
  return { submit, submitting };
};
