import type { TradingSignal } from '@/model/signals';
import { DatedRow } from '@/ui/lists/DatedRow';
import { SymbolSignalCard } from '@/features/product/SymbolSignalCard';

const pass = () => {};
const signal = {
  product_name: 'EUR/USD',
  image: '/files/uploads/symbol/EURUSD.svg',
  image_chart: '/files/uploads/sentiment/EURUSD.svg',
  period: '2026-03-05 09:30',
  potential: 'BUY',
  target_profit: '1.09120',
  stop_loss: '1.08310',
  source: 'Trading Central',
} as TradingSignal;

const Signals = (changes: Partial<TradingSignal>) => (
  <SymbolSignalCard overview item={{ ...signal, ...changes }} onExecute={pass} />
);

export const examples = {
  buy: () => <Signals />,
  sell: () => <Signals potential="SELL" />,
  expired: () => <Signals is_expired />,
  list: () =>
    [signal, { ...signal, potential: 'SELL' as const }, { ...signal, is_expired: true, image_chart: '' }].map(
      (item, index) => (
        <DatedRow key={index} period={item.period} isLast={index === 2}>
          <SymbolSignalCard item={item} onExecute={pass} />
        </DatedRow>
      ),
    ),
};
