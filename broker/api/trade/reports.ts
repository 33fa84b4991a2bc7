import { z } from 'zod';
import { accepts, anyText, id, numeric, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { ownAccount } from '../accounts/ownAccount';

const flag = oneOf(0, 1);

const usage = {
  trading_signal_id: z.union([z.number(), oneOf('')]),
  is_pending_order: flag,
  product_name: text,
  is_signal_trade: flag,
  is_signal_adjust: flag,
  account: text,
  ticket: z.number(),
  account_mode: oneOf('DEMO', 'LIVE'),
  channel: text,
  lot: z.number().positive(),
  meta_server: text,
  open_time: text.regex(/^\d\d \w{3} \d{4} \| \d\d:\d\d:\d\d$/),
  time_frame_used: anyText.optional(),
  trade_via_app_feature: oneOf('One Click Trading', 'Non One Click Trading'),
  active_indicators: text.optional(),
  trade_use_adr: oneOf('Yes', 'No').optional(),
  app_instance_id: text.optional(),
};

/** What the app reports after a new order. Nothing reads it back. */
export const reports = signedIn({
  'POST /v3/trading-signal-usage/create': accepts({ json: usage }, ({ client, body }) => {
    ownAccount(client, body.account);
    return {};
  }),

  'POST /v3/adjust-event/live-trade': accepts(
    { json: { adid: text, lot: numeric, signal_id: z.union([oneOf(''), id]), ticket: z.number() } },
    () => ({}),
  ),
});
