import type { TradingSignal } from '@/model/signals';
import type { ThemeColor } from '@/ui/theme';

interface SignalLook {
  background: ThemeColor;
  /** Of the levels. */
  text: ThemeColor;
  label: string;
  button: ThemeColor;
  buttonText: ThemeColor;
}

const buy = { text: 'dark1', button: 'blue1', buttonText: 'white' } as const;

/** An expired signal looks the same for buy and sell. */
export const signalLook = (
  { is_expired, potential }: Pick<TradingSignal, 'is_expired' | 'potential'>,
  verb: 'Eksekusi' | 'Potensi',
): SignalLook => {
  if (is_expired)
    return {
      background: 'inactive',
      text: 'newsTime',
      label: 'Expired',
      button: 'newsTime',
      buttonText: 'pendingTitle',
    };
  if (potential === 'SELL') return { ...buy, background: 'lossBg', label: `${verb} Sell`, button: 'red1' };
  return { ...buy, label: `${verb} Buy`, background: potential === 'BUY' ? 'profitBg' : 'white' };
};
