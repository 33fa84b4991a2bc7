import { z } from 'zod';
import { anyText, id, oneOf, parse, type Parsed, type Shape, text } from '../http/fields';
import type { ClientCall } from '../http/operations';
import type { Account, Order } from '../market/account';
import { findInstrument } from '../market/catalogue';
import { rejectUnless } from '../market/checks';
import type { Market } from '../market/market';

/** A request to the gateway, as the handler of its mode gets it. */
export interface GatewayCall extends ClientCall {
  market: Market;
}

/** What a mode returns is the whole reply. */
export type Mode = (call: GatewayCall) => object;
export type Modes = Record<string, Mode>;

export type AccountCall<Fields> = GatewayCall & { account: Account; fields: Fields };

/** Names come as text, numbers only as numbers: "100" is refused. */
const mode = z.union([z.number(), text.regex(/\D/, 'expected a number')]);
const FORWARD_CALL = { runtime: oneOf(0), server: anyText, login: id, mode };

const DEVICE = {
  'other_info[device_os]': text,
  'other_info[device_type]': oneOf('mobile', 'tablet'),
  'other_info[source]': oneOf('apps', 'Apps'),
  'other_info[client_ip]': anyText,
};

/** What the app's `forwardOrder` and `orderAction` send besides the fields of the order. */
export const ENGINE_CALL = { ...FORWARD_CALL, token: text, metaserverip: text, ...DEVICE };
export const ORDER_ACTION = { runtime: oneOf(0), mode: text, token: text, metaserverip: text, ...DEVICE };

/** Sent with polled prices and by the app's `accountPoller`. The app's other reads leave them out. */
export const IDENTITY = { token: text.optional(), id: text.optional() };

const ownAccount = ({ client }: GatewayCall, login: unknown) => {
  const account = Object.values(client.accounts).find((one) => one.login === String(login));
  rejectUnless(account, 'Invalid parameters');
  return account;
};

/** A mode that reads market data. `shape` declares its fields beyond those of every forward-call. */
export const marketMode =
  <Given extends Shape>(
    shape: Given,
    handle: (call: GatewayCall & { fields: Parsed<Given> }) => object,
  ): Mode =>
  (call) =>
    handle({ ...call, fields: parse({ ...FORWARD_CALL, ...shape }, call.raw.body) as Parsed<Given> });

/** A mode that reads the account of `login`, which has to be the client's own. */
export const accountMode = <Given extends Shape>(
  shape: Given,
  handle: (call: AccountCall<Parsed<Given>>) => object,
) => marketMode(shape, (call) => handle({ ...call, account: ownAccount(call, call.raw.body.login) }));

const recordKey = (name: string) => `data[0][${name}]`;

/** A mode whose fields travel as "data[0][name]". `shape` and `fields` have the bare names; `login` is implied. */
export const orderMode = <Given extends Shape>(
  envelope: Shape,
  shape: Given,
  handle: (call: AccountCall<Parsed<Given>>) => object,
): Mode => {
  const record = Object.entries<z.ZodType>({ login: id, ...shape });
  const whole = { ...envelope, ...Object.fromEntries(record.map(([name, type]) => [recordKey(name), type])) };
  return (call) => {
    const body = parse(whole, call.raw.body);
    const fields = Object.fromEntries(record.map(([name]) => [name, body[recordKey(name)]]));
    return handle({ ...call, account: ownAccount(call, fields.login), fields: fields as Parsed<Given> });
  };
};

export const instrumentIn = ({ symbol }: { symbol: string }) => {
  const instrument = findInstrument(symbol);
  rejectUnless(instrument, 'Invalid parameters');
  return instrument;
};

/** The name under which an account trades an order's instrument. */
export const symbolOf = (order: Pick<Order, 'code'>, account: Account) => order.code + account.suffix;
