import type { ProductRecord } from '@/model/market';
import { INTEREST } from './assets';

export interface Instrument {
  code: string;
  name: string;
  type: ProductRecord['type'];
  /** Base and quote asset: the price is the ratio of their dollar values. */
  base: string;
  quote: string;
  digits: number;
  /** Tick size and spread, in points. */
  increment: number;
  spread: number;
  /** Units in one lot. */
  contract: number;
  /** The margin requirement, in percent of a position's value. */
  margin: number;
  /** Swap rates, in percent a year. */
  swap: { buy: number; sell: number };
}

const BROKER_SHARE = 1;

const forex = (code: string, spread: number): Instrument => {
  const [base, quote] = [code.slice(0, 3), code.slice(3)];
  const difference = (INTEREST[base] ?? 0) - (INTEREST[quote] ?? 0);
  return {
    code,
    name: `${base}/${quote}`,
    type: 'FOREX',
    base,
    quote,
    digits: quote === 'JPY' ? 3 : 5,
    increment: 1,
    spread,
    contract: 100_000,
    margin: 1,
    swap: { buy: difference - BROKER_SHARE, sell: -difference - BROKER_SHARE },
  };
};

const inDollars =
  (type: ProductRecord['type'], margin: number) =>
  (
    code: string,
    name: string,
    digits: number,
    spread: number,
    contract: number,
    base = code,
    increment = 1,
  ): Instrument => ({
    code,
    name,
    type,
    base,
    quote: 'USD',
    digits,
    increment,
    spread,
    contract,
    margin,
    swap: { buy: -4.5, sell: -1.5 },
  });

const commodity = inDollars('COMMODITY', 1);
const index = inDollars('INDEX', 2);

export const CATALOGUE: Instrument[] = [
  ...[forex('EURUSD', 12), forex('GBPUSD', 15), forex('USDJPY', 13), forex('USDCHF', 16)],
  ...[forex('AUDUSD', 14), forex('NZDUSD', 18), forex('USDCAD', 17), forex('EURGBP', 16)],
  ...[forex('EURJPY', 18), forex('EURCHF', 20), forex('EURAUD', 26), forex('EURNZD', 34)],
  ...[forex('EURCAD', 27), forex('GBPJPY', 26), forex('GBPCHF', 28), forex('GBPAUD', 32)],
  ...[forex('GBPNZD', 42), forex('GBPCAD', 34), forex('AUDJPY', 20), forex('AUDCHF', 22)],
  ...[forex('AUDCAD', 23), forex('AUDNZD', 26), forex('NZDJPY', 24), forex('NZDCHF', 26)],
  ...[forex('NZDCAD', 28), forex('CADJPY', 22), forex('CADCHF', 24), forex('CHFJPY', 25)],
  commodity('XAUUSD', 'Gold', 2, 30, 100, 'XAU'),
  commodity('XAGUSD', 'Silver', 3, 28, 5000, 'XAG'),
  commodity('XPTUSD', 'Platinum', 2, 220, 100, 'XPT'),
  commodity('XPDUSD', 'Palladium', 2, 480, 100, 'XPD'),
  commodity('COPPER', 'Copper', 4, 40, 25_000),
  commodity('CLS10', 'Oil', 2, 4, 1000),
  commodity('BRENT', 'Brent Oil', 2, 5, 1000),
  commodity('NGAS', 'Natural Gas', 3, 8, 10_000),
  index('DJ', 'Dow Jones', 0, 5, 5),
  index('SP', 'S&P 500', 2, 60, 50),
  index('NQ', 'Nasdaq', 2, 180, 20),
  index('NK', 'Nikkei', 0, 10, 5, 'NK', 5),
  index('HK', 'Hang Seng', 0, 8, 5),
  index('DAX', 'DAX', 2, 150, 5),
  index('FTSE', 'FTSE 100', 2, 140, 5),
  index('KOSPI', 'KOSPI', 2, 40, 50),
  index('ASX', 'ASX 200', 2, 180, 5),
];

const byCode = new Map(CATALOGUE.map((instrument) => [instrument.code, instrument]));

/** The trading servers list the same instrument under its code, or the code and an account type's suffix. */
export const SYMBOL_SUFFIXES = ['', '.m'];
export const findInstrument = (symbol: string) => byCode.get(symbol.split('.')[0] ?? '');

/** The client API's own code of a product: "Gold" where the trading servers say "XAUUSD". */
export const productCode = (name: string) => name.replace(/\W/g, '');
