import { useRef, useState } from 'react';
import type { TradeRequest } from '@/model/trade';
import { sendWithResultPage } from '../sending/sendWithResultPage';

/** Sends one order at a time, however often the user taps. `sending` is the order on its way. */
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
