import { useState } from 'react';
import { typeRupiah } from '@/pure/amounts';
import { initialNumeralValue } from '@/pure/money';
import { numberWithSeparator } from '@/pure/numbers';
import { digitsOnly } from '@/pure/texts';
import type { Edit } from '@/pure/typing';
import { InputText2, type InputText2Props } from './InputText2';

interface RupiahFieldProps extends Omit<InputText2Props, 'value'> {
  /** As it is stored, which may be a text with decimals. */
  value: unknown;
  /** Gets a number, or "" when there is none. */
  onAmountChange: (amount: number | '') => void;
}

/** A whole number of rupiah, with "." between thousands. */
export const RupiahField = ({ value, onAmountChange, ...field }: RupiahFieldProps) => {
  /** The digits as typed: without its first digit, 1.000 is "000", which a number can't hold. */
  const [typed, setTyped] = useState<{ digits: string; amount: number | '' }>();
  const stored = digitsOnly(initialNumeralValue(String(value)));
  const digits = typed && typed.amount === value ? typed.digits : Number(stored) ? stored : '';

  const type = (edit: Edit) => {
    const { inserted } = edit;
    // The "0" of an empty field isn't a digit that anyone has typed.
    const own = { ...edit, text: inserted, caret: inserted.length };
    const next = typeRupiah(digits ? edit : own);
    const amount = Number(next) || '';
    setTyped({ digits: next, amount });
    onAmountChange(amount);
  };
  return (
    <InputText2
      keyboardType="number-pad"
      // 15 digits and 4 dots: a number can't hold more digits exactly.
      maxLength={19}
      {...field}
      selectTextOnFocus
      value={numberWithSeparator(digits) || '0'}
      onEdit={type}
    />
  );
};
