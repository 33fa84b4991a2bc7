import { useRef, useState } from 'react';
import type { TradeRequest } from '@/model/trade';
import { sendWithResultPage } from '../sending/sendWithResultPage';

/** One order for any number of taps. `sending` is the one under way. */
export const useSingleOrder = () => {
  const [sending, setSending] = useState<TradeRequest>();
  const isLocked = useRef(false);

  const sendOnce = (order: TradeRequest, onStart?: () => void) => {
    if (isLocked.current) return;
    onStart?.();
    sendWithResultPage(order, (isBusy) => {
      isLocked.current = isBusy;
      setSending(isBusy ? order : undefined);
    });
  };
  return { sending, sendOnce };
};
