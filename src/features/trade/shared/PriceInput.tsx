import { useState } from 'react';
import type { PriceTick } from '@/model/market';
import { fixFloatingPoint } from '@/pure/numbers';
import { AdjustableInput, type AdjustableInputProps } from '../inputs/AdjustableInput';
import { typePrice } from '../inputs/typePrice';
import { SlTpLoopValue as quoteStep } from './prices';

interface PriceInputProps extends AdjustableInputProps {
  /** Tells how the product's prices are written. */
  quote: PriceTick | undefined;
}

/** An entry, a stop loss or a take profit, in steps of the quote. */
export const PriceInput = ({ quote, ...props }: PriceInputProps) => {
  // The quote may be missing for a while.
  const [last, setLast] = useState(quote);
  if (quote && quote !== last) setLast(quote);
  const increment = last ? quoteStep(last.digit, last.poin_increment) : 0;
  return (
    <AdjustableInput
      {...props}
      editable={!!last}
      digit={last?.digit}
      minimumValue={increment}
      step={(value, direction) => fixFloatingPoint(value + direction * increment)}
      onType={(typed) => last && typePrice(typed, last)}
    />
  );
};
