import type { ProductRecord } from '@/model/market';
import { accepts, id, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import {
  CATALOGUE,
  findInstrument,
  type Instrument,
  productCode,
  SYMBOL_SUFFIXES,
} from '../../market/catalogue';
import { GLOW_PATH, symbolIconPath } from '../../pages/symbolIcon';
import { refuseUnless } from '../../refusal';
import { ownAccount } from '../accounts/ownAccount';

const product = ({ code, name, type }: Instrument, origin: string): ProductRecord => ({
  product: productCode(name),
  product_name: name,
  product_symbol: code,
  type,
  symbols: SYMBOL_SUFFIXES.map((suffix) => code + suffix),
  image: `${origin}${symbolIconPath(code)}`,
  background_image: origin + GLOW_PATH,
});

const ofAccount = { account: id, account_mode: oneOf('demo', 'live') };

export const products = signedIn({
  'GET /v3/public/product-list': ({ origin }) => CATALOGUE.map((instrument) => product(instrument, origin)),

  'GET /v3/symbol/list': accepts({ query: { symbol: text } }, ({ query }) => {
    const symbols = query.symbol.split(',').filter((symbol) => findInstrument(symbol));
    const isIndex = (symbol: string) => findInstrument(symbol)?.type === 'INDEX';
    return {
      forex_commodity: symbols.filter((symbol) => !isIndex(symbol)).map((symbol) => ({ symbol })),
      index: symbols.filter(isIndex).map((symbol) => ({ symbol })),
    };
  }),

  'GET /v3/client-symbol-favourites/list-favourites-by-account': accepts(
    { query: { ...ofAccount, 'search[is_favourite]': oneOf('1') } },
    ({ client, query }) => ownAccount(client, query.account).favourites.map((symbol) => ({ symbol })),
  ),

  'POST /v3/client-symbol-favourites/set-as-favourites': accepts(
    { json: { ...ofAccount, symbol: text } },
    ({ client, body }) => {
      const account = ownAccount(client, body.account);
      const { symbol } = body;
      refuseUnless(findInstrument(symbol), 'Produk tidak ditemukan.');
      account.favourites = [...new Set([...account.favourites, symbol])];
      return {};
    },
  ),

  'POST /v3/client-symbol-favourites/unset-as-favourites': accepts(
    { json: { ...ofAccount, symbol: text } },
    ({ client, body }) => {
      const account = ownAccount(client, body.account);
      account.favourites = account.favourites.filter((symbol) => symbol !== body.symbol);
      return {};
    },
  ),
});
