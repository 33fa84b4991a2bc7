import type { Fields } from '@/model/api';
import type { ClientCall } from '../http/operations';
import type { Account, Order } from '../market/account';
import { findInstrument } from '../market/catalogue';
import { refuseUnless } from '../market/checks';
import type { Market } from '../market/market';

/** One forward-call, as a mode sees it. */
export interface GatewayCall extends ClientCall {
  market: Market;
  /** The fields of the call; those of an order without their "data[0][...]". */
  fields: Fields;
}

export interface AccountCall extends GatewayCall {
  account: Account;
}

/** By mode. What a mode returns is the whole reply. */
export type Modes<Request = GatewayCall> = Record<string, (call: Request) => object>;

/** Modes about the trading account that the call names, which has to be the client's own. */
export const ofAccount = (modes: Modes<AccountCall>): Modes =>
  Object.fromEntries(
    Object.entries(modes).map(([mode, answer]) => [
      mode,
      (call: GatewayCall) => {
        const account = call.client.accounts[String(call.fields.login)];
        refuseUnless(account, 'Invalid parameters');
        return answer({ ...call, account });
      },
    ]),
  );

export const orderFields = (body: Fields): Fields =>
  Object.fromEntries(
    Object.entries(body).map(([name, value]) => [/^data\[0\]\[(.+)\]$/.exec(name)?.[1] ?? name, value]),
  );

export const instrumentIn = ({ symbol }: Fields) => {
  const instrument = findInstrument(String(symbol));
  refuseUnless(instrument, 'Invalid parameters');
  return instrument;
};

/** The name under which an account trades an order's instrument. */
export const symbolOf = (order: Pick<Order, 'code'>, account: Account) => order.code + account.ending;
