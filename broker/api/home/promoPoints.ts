import type { PromoProgress } from '@/model/campaigns';
import { accepts, id, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';
import type { World } from '../../world';
import { ownAccount } from '../accounts/ownAccount';
import { daysLeft, lotsTraded, type Participation } from './campaigns';

export const PROMO_STEPS = [
  { lots: 0, points: 0 },
  { lots: 1, points: 500 },
  { lots: 3, points: 1000 },
  { lots: 5, points: 1500 },
  { lots: 10, points: 2000 },
];

const TITLE = 'Promo Poin Rewards';

/** By login. */
const participants = remember(
  (world: World) =>
    new Map<string, Participation>([
      ['700201', { since: world.now(), days: 18, earlierLots: 4.25 }],
      ['700301', { since: world.now(), days: 26, earlierLots: 0.6 }],
    ]),
);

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
      const participation = account && participants(world).get(account.login);
      if (!account || !participation) return { has_campaign_promo_journey: false, title: TITLE };
      const lots = lotsTraded(account, participation);
      return {
        has_campaign_promo_journey: true,
        title: TITLE,
        participant: {
          remaining_days: Math.max(0, daysLeft(participation, world.now())),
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
