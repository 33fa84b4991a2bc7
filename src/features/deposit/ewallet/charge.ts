import type { EwalletChargeInfo } from '@/model/ewallet';
import { numberWithCommas } from '@/pure/numbers';

/** Removes floating-point error, so that comparisons with the balance and rounding of halves are exact. */
const exact = (figure: number) => Number(figure.toFixed(6));

/** What a typed amount costs, and why it can't be sent. A lone "." counts as 0. */
export const chargeFigures = (
  amount: string,
  info: EwalletChargeInfo,
  wallet: { name: string; balance: number },
) => {
  const value = Number(amount) || 0;
  const total = exact(value / (Number(info.fee_percentage) || 1));
  const findError = () => {
    if (wallet.balance === 0 && value > 0)
      return 'Saldo tidak mencukupi, silahkan top-up saldo anda terlebih dahulu';
    if (value < info.minimum_amount)
      return `minimum deposit ${wallet.name} ${numberWithCommas(info.minimum_amount)}`;
    if (value > info.maximum_amount)
      return `maksimum deposit ${wallet.name} per transaksi ${numberWithCommas(info.maximum_amount)}`;
    return total > wallet.balance ? 'Saldo tidak cukup, silakan topup saldo E-Wallet Anda.' : '';
  };
  const error = amount === '' ? '' : findError();
  return {
    value,
    fee: Math.round(exact(total - value)),
    total: Math.round(total),
    error,
    canSend: value > 0 && !error,
  };
};
