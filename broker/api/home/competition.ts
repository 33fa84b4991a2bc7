import type { CompetitionRegisterAttributes, LeaderboardEntry } from '@/model/campaigns';
import { accountsOf, type Client } from '../../clients';
import { accepts, id, numeric } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import type { Market } from '../../market/market';
import { figures } from '../../market/money';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { campaignRefusal, daysBefore } from './campaigns';

const COMPETITION_ID = 12;
const MIN_EQUITY = 500;

/** Profit in percent, by login. */
const RIVALS = {
  704518: 86.42,
  701937: 71.08,
  709264: 58.75,
  703382: 44.1,
  706655: 37.93,
  702841: 25.6,
  708119: 19.27,
  705490: 8.84,
  707723: 4.15,
  700968: 1.32,
  704077: -2.58,
  709901: -7.46,
};

interface Entry {
  since: Date;
  equity: number;
  /** Open profit at the entry, which isn't won in the competition. */
  profit: number;
}

/** By login. */
const entrants = remember(
  (world: World) =>
    new Map<string, Entry>([['700201', { since: daysBefore(world.now(), 14), equity: 25_200, profit: 0 }]]),
);

/** Deposits and withdrawals don't count as profit. */
const profitPercent = (account: Account, market: Market, entry: Entry) => {
  const closed = account.history
    .filter((order) => order.closed >= entry.since)
    .reduce((sum, { gross, commission, swap }) => sum + gross + commission + swap, 0);
  return ((closed + figures(account, market).profit - entry.profit) / entry.equity) * 100;
};

export const enteredAccount = (world: World, client: Client) =>
  accountsOf(client, 'live').find(({ login }) => entrants(world).has(login));

export const standings = (world: World): LeaderboardEntry[] => {
  const clients = world.clients.flatMap((client): [string, number][] => {
    const account = enteredAccount(world, client);
    if (!account) return [];
    return [[account.login, profitPercent(account, world.market, entrants(world).get(account.login)!)]];
  });
  return [...Object.entries(RIVALS), ...clients]
    .toSorted(([, one], [, other]) => other - one)
    .map(([account, profit], index) => ({
      rank_no: index + 1,
      account,
      total_profit_percentage: profit.toFixed(2),
    }));
};

const requireCompetition = (competitionId: string) =>
  refuseUnless(competitionId === String(COMPETITION_ID), 'Kompetisi tidak ditemukan.');

/** Refuses when there is none. */
const eligibleAccounts = (world: World, client: Client) => {
  if (enteredAccount(world, client))
    throw campaignRefusal(
      'already_registered',
      'Anda Sudah Terdaftar',
      'Akun Anda sudah mengikuti QIVA Trading Competition.',
    );
  const live = accountsOf(client, 'live').filter(({ status }) => status === 'active');
  if (!live.length)
    throw campaignRefusal(
      'not_funded',
      'Anda Belum Memiliki Akun Live',
      'Buka Akun Live dan lakukan deposit untuk mengikuti QIVA Trading Competition.',
    );
  const funded = live.filter((account) => figures(account, world.market).equity >= MIN_EQUITY);
  if (!funded.length)
    throw campaignRefusal(
      'insufficient_equity',
      'Equity Belum Mencukupi',
      `Kompetisi ini dapat diikuti dengan equity minimal $${MIN_EQUITY}.`,
    );
  return funded;
};

const ofCompetition = { trading_competition_id: id };

/** The running competition accepts late entries. Registration counts as closed for a client who has entered. */
export const competition = signedIn({
  'GET /v3/trading-competition': ({ world, client }) => {
    const isIn = Boolean(enteredAccount(world, client));
    return { id: COMPETITION_ID, is_allow_register: !isIn, is_already_register: isIn };
  },

  'GET /v3/trading-competition/leaderboard': accepts(
    { query: { ...ofCompetition, limit: numeric } },
    ({ world, client, query }) => {
      requireCompetition(query.trading_competition_id);
      const places = standings(world);
      const own = enteredAccount(world, client)?.login;
      const my_data = places.filter(({ account }) => account === own);
      return new Reply({ status: 1, data: places.slice(0, query.limit), my_data });
    },
  ),

  'GET /v3/trading-competition/register-attributes': accepts(
    { query: ofCompetition },
    ({ world, client, query }): CompetitionRegisterAttributes => {
      requireCompetition(query.trading_competition_id);
      return {
        list_account: eligibleAccounts(world, client).map(({ id, login }) => ({ id, account: login })),
        profile: { name: client.user.personal_info.name },
      };
    },
  ),

  'POST /v3/trading-competition/register-submit': accepts(
    { json: { ...ofCompetition, account: id } },
    ({ world, client, body }) => {
      requireCompetition(body.trading_competition_id);
      const account = eligibleAccounts(world, client).find(({ login }) => login === body.account);
      refuseUnless(account, 'Akun ini tidak dapat mengikuti kompetisi.');
      const { equity, profit } = figures(account, world.market);
      entrants(world).set(account.login, { since: world.now(), equity, profit });
      return {
        title: 'Pendaftaran Berhasil',
        description: `Akun ${account.login} telah terdaftar di QIVA Trading Competition. Selamat bertanding!`,
      };
    },
  ),
});
