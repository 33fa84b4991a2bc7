import { z } from 'zod';
import type { ChartDrawingRecord } from '@/model/chart';
import { checkJsonString } from '@/pure/texts';
import type { Client } from '../../clients';
import { accepts, id, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import { findInstrument } from '../../market/catalogue';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { ownAccount } from '../accounts/ownAccount';

const owner = { account_mode: oneOf('DEMO', 'LIVE'), account: id, symbol: text };

/** By symbol. */
const saved = remember((_account: Account) => new Map<string, ChartDrawingRecord>());

const savedFor = (client: Client, request: { account_mode: string; account: string; symbol: string }) => {
  const account = ownAccount(client, request.account);
  refuseUnless(account.mode === request.account_mode.toLowerCase(), 'Tipe akun tidak sesuai.');
  refuseUnless(findInstrument(request.symbol), 'Produk tidak ditemukan.');
  return saved(account);
};

export const drawings = signedIn({
  'GET /v3/trading-chart/personalize-drawing': accepts({ query: owner }, ({ client, query }) => {
    const record = savedFor(client, query).get(query.symbol);
    refuseUnless(record, 'Data tidak ditemukan.');
    return record;
  }),

  'POST /v3/trading-chart/personalize-drawing-save': accepts(
    {
      json: {
        ...owner,
        value: text.refine(checkJsonString, 'expected JSON'),
        timestamp: z.number().positive(),
      },
    },
    ({ client, body }) => {
      savedFor(client, body).set(body.symbol, body);
      return {};
    },
  ),
});
