import type { PromoProgress } from '@/model/campaigns';
import { accepts, id, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import { remember } from '../../memory';
import type { World } from '../../world';
import { ownAccount } from '../accounts/ownAccount';
import { daysBefore, daysLeft, lotsTraded, stepsReached } from './campaigns';

export const PROMO_STEPS = [
  { lots: 0, points: 0 },
  { lots: 1, points: 500 },
  { lots: 3, points: 1000 },
  { lots: 5, points: 1500 },
  { lots: 10, points: 2000 },
];

const TITLE = 'Promo Poin Rewards';

/** When each account entered, by login. */
const entries = remember(
  (world: World) =>
    new Map([
      ['700201', daysBefore(world.now(), 16)],
      ['700301', daysBefore(world.now(), 3)],
    ]),
);

/** The reward points that the promotion has brought an account. */
export const promoPointsOf = (world: World, account: Account) => {
  const since = entries(world).get(account.login);
  return since ? stepsReached(account, since, PROMO_STEPS) : [];
};

/** The steps stand at equal distances on the bar, however many lots lie between them. */
const barPercent = (lots: number) => {
  const next = PROMO_STEPS.findIndex((step) => step.lots > lots);
  if (next < 0) return 100;
  const [from, to] = [PROMO_STEPS[next - 1]!.lots, PROMO_STEPS[next]!.lots];
  return ((next - 1 + (lots - from) / (to - from)) / (PROMO_STEPS.length - 1)) * 100;
};

export const promoPoints = signedIn({
  'GET /v3/campaign-promo/progress': accepts(
    { query: { account_mode: oneOf('LIVE', 'DEMO').optional(), account: id.optional() } },
    ({ world, client, query }): PromoProgress => {
      const account = query.account ? ownAccount(client, query.account) : undefined;
      const since = account && entries(world).get(account.login);
      if (!since) return { has_campaign_promo_journey: false, title: TITLE };
      const lots = lotsTraded(account, since);
      return {
        has_campaign_promo_journey: true,
        title: TITLE,
        participant: {
          remaining_days: daysLeft(since, world.now()),
          total_lot: lots,
          progress_bar_percent: barPercent(lots),
        },
        progress: PROMO_STEPS.map((step) => ({
          step_passed: lots >= step.lots,
          step_lot: step.lots,
          step_title: 'Lot',
          reward_point: step.points,
        })),
      };
    },
  ),
});
