import type { ProductRecord } from '@/model/market';
import { signedIn } from '../http/operations';
import { CATALOGUE, findInstrument, type Instrument, SYMBOL_ENDINGS } from '../market/catalogue';
import { symbolIconPath } from '../pages/symbolIcon';
import { refuseUnless } from '../refusal';
import { accountIn } from './accountIn';

const product = ({ code, name, type }: Instrument, origin: string): ProductRecord => ({
  product: name.replace(/\W/g, ''),
  product_name: name,
  product_symbol: code,
  type,
  symbols: SYMBOL_ENDINGS.map((ending) => code + ending),
  image: `${origin}${symbolIconPath(code)}`,
});

export const products = signedIn({
  'GET /v3/public/product-list': ({ origin }) => CATALOGUE.map((instrument) => product(instrument, origin)),

  'GET /v3/symbol/list': ({ query }) => {
    const symbols = (query.symbol ?? '').split(',').filter((symbol) => findInstrument(symbol));
    const isIndex = (symbol: string) => findInstrument(symbol)?.type === 'INDEX';
    return {
      forex_commodity: symbols.filter((symbol) => !isIndex(symbol)).map((symbol) => ({ symbol })),
      index: symbols.filter(isIndex).map((symbol) => ({ symbol })),
    };
  },

  'GET /v3/client-symbol-favourites/list-favourites-by-account': (call) =>
    accountIn(call).favourites.map((symbol) => ({ symbol })),

  'POST /v3/client-symbol-favourites/set-as-favourites': (call) => {
    const account = accountIn(call);
    const symbol = String(call.body.symbol);
    refuseUnless(findInstrument(symbol), 'Produk tidak ditemukan.');
    account.favourites = [...new Set([...account.favourites, symbol])];
    return {};
  },

  'POST /v3/client-symbol-favourites/unset-as-favourites': (call) => {
    const account = accountIn(call);
    account.favourites = account.favourites.filter((symbol) => symbol !== call.body.symbol);
    return {};
  },
});
