import { useEffect } from 'react';
import { useAppSelector } from '@/store';
import { removeAlertTrade, showToast } from '@/store/overlays';

/** Shows the messages of `tradeAlert` as toasts. */
export const TradeAlertChips = () => {
  const { visible, message, color } = useAppSelector(({ generalReducer }) => generalReducer.TradeAlert);
  useEffect(() => {
    if (!visible) return;
    showToast(message && message.message, 'info', 3000, color);
    removeAlertTrade();
  }, [visible, message, color]);
  return null;
};
